import { phone } from "@/platform/phone";
import { envConfig } from "@/settings/envConfig";
import { storage } from "@/settings/storage";
import type { ApiEndpoint, ApiResponse, ReplyOf } from "./endpoint";
import { checkSignIn } from "./http";
import { readReply } from "./replyRules";

export interface UploadForm {
  /** Name of the field that carries the file. */
  inputName?: string;
  /** The fields beside it. The common upload takes its folder as `uploadUrl`. */
  formData?: Record<string, string>;
}

/** Sends a local file to the API. A refusal is a reply too, and is left to the caller to show. */
export async function $upload<Endpoint extends ApiEndpoint>(
  { url }: Endpoint,
  filePath: string,
  { inputName = "file", formData = { filename: inputName } }: UploadForm = {},
): Promise<ApiResponse<ReplyOf<Endpoint>>> {
  const token = storage.read("token") ?? "";
  const { data } = await phone.http.upload({
    url: envConfig.baseUrl() + url,
    filePath,
    name: inputName,
    header: { token },
    formData,
  });
  const reply = readReply(parse(data));
  checkSignIn(reply, token);
  return reply as ApiResponse<ReplyOf<Endpoint>>;
}

function parse(body: string): unknown {
  try {
    return JSON.parse(body);
  } catch {
    return undefined;
  }
}
