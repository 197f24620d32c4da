import { $baseUrl, $http } from "@/api";
import { phone } from "@/platform/phone";
import type { ConsultDecision } from "@/types/chat";
import { pathRouter } from "./routing";
import { showToast } from "./toast";

/** Opens the chat that the server chooses for this user; the list of chats if it doesn't say. */
export async function uniConsultNow() {
  void $http($baseUrl.rewardRecommendConsultAndBoundAgent);
  const decision = await askServer();
  switch (decision?.redirectChatType) {
    case "QYWXCustomerService":
      return intoQYWXCustomerService(decision.qywxCorpId, decision.qywxUrl);
    case "AppChatUI":
      return pathRouter({ url: "/pages/chat/index/index" }, true, "reLaunch");
    default:
      return pathRouter({ url: "/pages/example/chat" });
  }
}

async function askServer(): Promise<ConsultDecision | undefined> {
  try {
    const reply = await $http($baseUrl.getQYWXCustomerServiceInfo);
    return reply.code === 200 ? reply.data : undefined;
  } catch {
    return undefined;
  }
}

/** Opens the customer service in the phone's chat app. */
export async function intoQYWXCustomerService(corpid: string, url: string) {
  let providers: string[];
  try {
    providers = await phone.chatProvider.providers();
  } catch (failure) {
    showToast(`获取服务失败，不支持该操作。${JSON.stringify(failure)}`, "error");
    return;
  }
  if (providers.includes("weixin")) await phone.chatProvider.openCustomerService({ corpid, url });
  else showToast("当前环境不支持微信操作", "error");
}
