import { watch } from "vue";
import {
  $baseUrl,
  $http,
  answered,
  isLost,
  messageOf,
  quietly,
  serverTime,
  unprompted,
} from "@/api";
import { $utils } from "@/common/ults";
import { lineReturns } from "@/platform/line";
import { noteLateArrival, onHide, onShow, onUnload } from "@/platform/pages";
import { isSignedIn, type OwnValues } from "@/settings/storage";
import { ownStorage, usePlanStore, useSystemStore, useUserStore } from "@/store";
import type { SentWater } from "@/types/water";
import { missingWater } from "./missingWater";

/** Taps that follow each other within this time travel together. */
const BATCH_MS = 5000;

/** How late water can arrive that another tab has sent, or this one before a reload. */
const LATE_MS = 60_000;

/** ml that went to the server since the app started, without those that failed. */
let sentMl = 0;
/** Ids of the water that this tab has sent. */
const own = new Set<number>();
/** Ids of the water whose answer can still come. */
const onTheWay = new Set<number>();

let arrival: Promise<unknown> = Promise.resolve();
/** Until the server has answered to all that left: what it is asked for then holds that water. */
export const waterArrival = () => arrival;
/** What the last look for lost water has missed; undefined when it got no answer. */
let look: Promise<SentWater[] | undefined> = Promise.resolve([]);

const today = () => $utils.serverDay();
/** Water that waited now might reach the server after midnight, and be booked on the next day. */
const endsDay = () => !serverTime(2 * BATCH_MS).startsWith(today());
const read = () => ownStorage.read("drinkUploadAmount");
const pending = () => read()?.amount ?? 0;
/** Today's, for the server lists no other: yesterday's would seem lost. */
const sent = () => (read()?.sent ?? []).filter(({ since }) => since >= today());
const sentBesides = (water: SentWater[]) =>
  sent().filter(({ id }) => !water.some((one) => one.id === id));
const isUnsure = ({ id, until }: SentWater) => !until && !onTheWay.has(id);
const mayStillArrive = ({ id }: SentWater) => !own.has(id) && Date.now() - id < LATE_MS;
const sumOf = (water: SentWater[]) => water.reduce((sum, { ml }) => sum + ml, 0);

/** A total that the server gives now may lack some. */
export const isWaterOnItsWay = () => sent().some(({ id }) => onTheWay.has(id));

const keep = (change: Partial<OwnValues["drinkUploadAmount"]>) =>
  ownStorage.write("drinkUploadAmount", {
    amount: 0,
    refused: 0,
    sent: [],
    ...read(),
    ...change,
    day: today(),
  });

/**
 * Sends the water that is tapped on a page: a run of taps at once, and what failed along with the
 * next. `failureText` stands before the server's reason when the user is told.
 */
export function useWaterBatch(failureText: string) {
  const plan = usePlanStore();
  const system = useSystemStore();
  const user = useUserStore();

  /** How often the user has left the page. */
  let leaves = 0;

  function sendSoon() {
    if (plan.drinkTimeout) clearTimeout(plan.drinkTimeout);
    plan.SetDrinkTimeout(setTimeout(send, endsDay() ? 0 : BATCH_MS));
  }

  function send() {
    if (!plan.drinkTimeout) return;
    clearTimeout(plan.drinkTimeout);
    plan.SetDrinkTimeout(null);
    if (pending() > 0) arrival = Promise.all([arrival, deliver(pending())]);
  }

  async function deliver(ml: number) {
    const water: SentWater = { id: Date.now(), ml, since: serverTime() };
    keep({ amount: 0, refused: 0, sent: [...sent(), water] });
    own.add(water.id);
    onTheWay.add(water.id);
    sentMl += ml;
    const { token } = user;
    const leavesBefore = leaves;
    const reply = await quietly(() => $http($baseUrl.drink, { drinkAmount: ml }));
    onTheWay.delete(water.id);
    if (reply.code !== 200) sentMl -= ml;
    if (user.token !== token) return;

    if (isLost(reply)) {
      const missing = await settle();
      if (missing && !missing.some(({ id }) => id === water.id)) return;
    } else {
      const others = sentBesides([water]);
      const isBooked = reply.code === 200;
      keep({ sent: isBooked ? [...others, { ...water, until: serverTime() }] : others });
      void settle();
      if (isBooked && leaves > leavesBefore) noteLateArrival();
      if (isBooked) return;
      keep({ amount: pending() + ml, refused: reply.code === 501 ? ml : 0 });
    }
    $utils.showToast(failureText + messageOf(reply.data));
  }

  /** Looks for the water whose answer was lost; what hasn't arrived goes out again. */
  const settle = () => (look = look.then(lookForSent));

  async function lookForSent() {
    const asked = sent().filter((water) => water.until || isUnsure(water));
    if (asked.every(({ until }) => until)) return [];
    const { token } = user;
    const reply = await answered($http(unprompted($baseUrl.getTodayDrinkRecord)));
    if (reply.code !== 200 || user.token !== token) return undefined;
    // Equal water that was on its way meanwhile may be listed or not: the look after its answer tells.
    const onTheirWay = sentBesides(asked);
    // Another tab may have settled some of it meanwhile.
    const left = sent().filter(({ id }) => asked.some((water) => water.id === id));
    const known = left.filter(
      ({ ml, until }) => until || !onTheirWay.some((water) => water.ml === ml),
    );
    const absent = missingWater(known, reply.data ?? []);
    const late = absent.filter(mayStillArrive);
    const missing = absent.filter((water) => !late.includes(water));
    const looked = known.filter(({ until }) => !until);
    const arrived = looked
      .filter((water) => !absent.includes(water))
      .map((water) => ({ ...water, until: serverTime() }));
    keep({ sent: [...sentBesides(looked), ...late, ...arrived] });
    if (late.length > 0) setTimeout(settle, LATE_MS);
    if (missing.length > 0) {
      keep({ amount: pending() + sumOf(missing) });
      sendSoon();
    }
    return missing;
  }

  /** The server books water on the day when it arrives: yesterday's is too late. */
  function retry() {
    // Just after midnight, a late answer can put the server's clock back to the day before.
    const kept = read();
    if (kept && kept.day < today()) ownStorage.remove("drinkUploadAmount");
    if (!isSignedIn()) return;
    if (pending() > 0) sendSoon();
    void settle();
  }

  /** What the server refuses would keep all later water from being booked. */
  function retryWithoutRefused() {
    const kept = read();
    if (kept?.refused && kept.day === today()) {
      keep({ amount: kept.amount - kept.refused, refused: 0 });
    }
    retry();
  }

  onShow(() => {
    if (user.userInfo) retryWithoutRefused();
    else void user.known().then(retryWithoutRefused);
  });
  function leave() {
    send();
    leaves++;
  }
  onHide(leave);
  onUnload(leave);
  watch(lineReturns, retry);
  watch(
    () => system.netWorkStatus.isConnected,
    (isConnected) => isConnected && retry(),
  );

  return {
    addWater(amount: number) {
      keep({ amount: pending() + amount });
      sendSoon();
    },
    /**
     * Call it when you ask the server for the day's total, and its result when the answer is
     * there: it gives the ml that the total doesn't hold yet.
     */
    followTotal() {
      const sentBefore = sentMl;
      return async () => {
        await look;
        return pending() + sumOf(sent().filter(isUnsure)) + Math.max(sentMl - sentBefore, 0);
      };
    },
  };
}
