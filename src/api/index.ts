export { $baseUrl, type EndpointKey } from "./baseUrl";
export type { ApiEndpoint, ApiResponse, FailureCode, NoFields } from "./endpoint";
export { $http, useSignInKeeper, type SignInKeeper } from "./http";
export { messageOf } from "./replyRules";
export { RequestFailure } from "./request";
