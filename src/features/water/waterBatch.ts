import { watch } from "vue";
import { $baseUrl, $http, answered, messageOf } from "@/api";
import { $utils } from "@/common/ults";
import { onHide, onShow, onUnload } from "@/platform/pages";
import { isSignedIn } from "@/settings/storage";
import { ownStorage, usePlanStore, useSystemStore, useUserStore } from "@/store";

/** Taps that follow each other within this time travel together. */
const BATCH_MS = 5000;

/** ml that went to the server since the app started, without those that failed. */
let sent = 0;

let arrival: Promise<unknown> = Promise.resolve();
/** Until the server has answered to all that left: what it is asked for then holds that water. */
export const waterArrival = () => arrival;

const today = () => $utils.formatTime(true);
const read = () => ownStorage.read("drinkUploadAmount");
const pending = () => read()?.amount ?? 0;
const setPending = (amount: number, refused = read()?.refused ?? 0) =>
  ownStorage.write("drinkUploadAmount", { day: today(), amount, refused });

/**
 * Sends the water that is tapped on a page: a run of taps at once, and what failed along with the
 * next. `failureText` stands before the server's reason when the user is told.
 */
export function useWaterBatch(failureText: string) {
  const plan = usePlanStore();
  const system = useSystemStore();
  const user = useUserStore();

  function sendSoon() {
    if (plan.drinkTimeout) clearTimeout(plan.drinkTimeout);
    plan.SetDrinkTimeout(setTimeout(send, BATCH_MS));
  }

  async function send() {
    if (!plan.drinkTimeout) return;
    clearTimeout(plan.drinkTimeout);
    plan.SetDrinkTimeout(null);
    const drinkAmount = pending();
    if (drinkAmount === 0) return;

    setPending(0, 0);
    sent += drinkAmount;
    const { token } = user;
    const answer = answered($http($baseUrl.drink, { drinkAmount }));
    arrival = Promise.all([arrival, answer]);
    const reply = await answer;
    if (reply.code === 200) return;
    sent -= drinkAmount;
    if (user.token !== token) return;
    setPending(pending() + drinkAmount, reply.code === 501 ? drinkAmount : 0);
    $utils.showToast(failureText + messageOf(reply.data));
  }

  /** The server books water on the day when it arrives: yesterday's is too late. */
  function retry() {
    if (read()?.day !== today()) ownStorage.remove("drinkUploadAmount");
    if (pending() > 0 && isSignedIn()) sendSoon();
  }

  /** What the server refuses would keep all later water from being booked. */
  function retryWithoutRefused() {
    const kept = read();
    if (kept?.refused && kept.day === today()) setPending(kept.amount - kept.refused, 0);
    retry();
  }

  onShow(() => {
    if (user.userInfo) retryWithoutRefused();
    else void user.known().then(retryWithoutRefused);
  });
  onHide(send);
  onUnload(send);
  watch(
    () => system.netWorkStatus.isConnected,
    (isConnected) => isConnected && retry(),
  );

  return {
    addWater(amount: number) {
      setPending(pending() + amount);
      sendSoon();
    },
    /**
     * Call it when you ask the server for the day's total, and its result when the answer is
     * there: it gives the ml that the total doesn't hold yet.
     */
    followTotal() {
      const sentBefore = sent;
      return () => pending() + Math.max(sent - sentBefore, 0);
    },
  };
}
