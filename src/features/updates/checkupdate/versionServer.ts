import type { ApiEndpoint, ApiResponse, ReplyOf } from "@/api";
import { readReply } from "@/api/replyRules";
import { versionApi } from "@/api/versionApi";
import { warn } from "@/platform/log";
import { phone } from "@/platform/phone";
import { envConfig } from "@/settings/envConfig";
import type { NewVersionData, VersionQuery } from "@/types/update";

/** What the server offers to this phone; null when it can't be asked. */
export async function inspectVersion(clientId: string): Promise<NewVersionData | null> {
  const reply = await post(versionApi.inspectVersion, clientId, phone.runtime.version());
  return reply?.code === 200 ? reply.data : null;
}

/** Counts a downloaded version. */
export async function updateDownloadCount(version: string) {
  await post(versionApi.updateDownloadCount, await phone.push.clientId(), version);
}

/** A plain request, without the sign-in and its rules. Nobody waits for a failed one. */
async function post<Endpoint extends ApiEndpoint<VersionQuery>>(
  { url, method }: Endpoint,
  unique: string,
  version: string,
): Promise<ApiResponse<ReplyOf<Endpoint>> | undefined> {
  const systemType = phone.system.info().platform === "ios" ? 1 : 0;
  const data: VersionQuery = { platform: 0, systemType, unique, version };
  const header = { "content-type": "application/json" };
  try {
    const answer = await phone.http.request({
      url: envConfig.baseUrl() + url,
      method,
      header,
      data,
    });
    return readReply(answer.data) as ApiResponse<ReplyOf<Endpoint>>;
  } catch (failure) {
    warn("The version server can't be reached:", failure);
    return undefined;
  }
}
