export { $baseUrl, type EndpointKey } from "./baseUrl";
export {
  silent,
  unprompted,
  type ApiEndpoint,
  type ApiResponse,
  type FailureCode,
  type NoFields,
  type ReplyOf,
} from "./endpoint";
export { $http, quietly, showRefusal, useSignInKeeper, type SignInKeeper } from "./http";
export { reportLacks, type Lack } from "./lacks";
export { answered, isLost, messageOf } from "./replyRules";
export { RequestFailure } from "./request";
export { serverTime } from "./serverClock";
export { $upload, type UploadForm } from "./upload";
