import { ref } from "vue";
import { wait } from "@/common/wait";
import { onBackKey } from "@/platform/backKey";
import { showToast } from "@/platform/overlays";
import { isOnTop, navigate, onReady, usePage } from "@/platform/pages";
import { phone } from "@/platform/phone";
import { isSignedIn, storage } from "@/settings/storage";
import { useUserStore } from "@/store";
import { afterSignIn, type SignInWay } from "./afterSignIn";
import type { LoginResult } from "./login";

/** Leads the user on from a page that signs in. */
export function useSignInRoad() {
  const page = usePage();
  const user = useUserStore();
  /** True from a success on: the form then takes no more touches. */
  const isLeaving = ref(false);

  /** Gives the text of a refusal, for the page to show. */
  async function follow(way: SignInWay, reply: LoginResult): Promise<string | undefined> {
    const providers = await phone.signIn.providers();
    if (!isOnTop(page)) return undefined;
    const step = afterSignIn(way, reply, providers.includes("weixin"));
    if (step.kind === "refused") return step.text;

    isLeaving.value = true;
    try {
      if (step.kind === "signedIn" && step.toast) void showToast(step.toast);
      await pause();
      if (step.kind === "signedIn") {
        storage.remove("phoneBinding");
        await user.setTokenAndGo(step);
      } else {
        storage.write("phoneBinding", step.binding);
        navigate(step.url);
      }
    } catch (failure) {
      const isFull = failure instanceof DOMException && failure.name === "QuotaExceededError";
      if (!isFull) throw failure;
      return "手机存储空间不足，请清理后重新登录";
    } finally {
      isLeaving.value = false;
    }
    return undefined;
  }

  return { isLeaving, follow };
}

/** A reload can come between the sign-in and the way back. */
export function leaveOnceSignedIn() {
  onReady(() => {
    if (isSignedIn()) void useUserStore().leaveSignIn();
  });
}

/** The sign-in returns to the page beneath this one, so nobody may go back meanwhile. */
async function pause() {
  const release = onBackKey(() => true);
  await wait(500);
  release();
}
