import { $baseUrl, $http, silent } from "@/api";
import { topPage } from "@/platform/pages";
import { phone } from "@/platform/phone";
import type { ConsultDecision } from "@/types/chat";
import { oneAtATime } from "../oneAtATime";
import { pathRouter } from "./routing";
import { showToast } from "./toast";

/**
 * Opens the chat that the server chooses for this user; the list of chats if it doesn't say. Whoever
 * has moved on meanwhile stays where he is.
 */
export const uniConsultNow = oneAtATime(async () => {
  const page = topPage();
  void $http(silent($baseUrl.rewardRecommendConsultAndBoundAgent));
  const decision = await askServer();
  if (page !== topPage()) return;
  switch (decision?.redirectChatType) {
    case "QYWXCustomerService":
      // Nothing waits for it: the other app may never answer.
      void intoQYWXCustomerService(decision.qywxCorpId, decision.qywxUrl);
      break;
    case "AppChatUI":
      pathRouter({ url: "/pages/chat/index/index" }, true, "reLaunch");
      break;
    default:
      pathRouter({ url: "/pages/example/chat" });
  }
});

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
  try {
    if (!providers.includes("weixin")) throw new Error("no chat app");
    await phone.chatProvider.openCustomerService({ corpid, url });
  } catch {
    showToast("当前环境不支持微信操作", "error");
  }
}
