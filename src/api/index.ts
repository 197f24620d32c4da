export { $baseUrl, type EndpointKey } from "./baseUrl";
export type { ApiEndpoint, ApiResponse, FailureCode, NoFields } from "./endpoint";
