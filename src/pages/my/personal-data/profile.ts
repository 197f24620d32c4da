import { ref } from "vue";
import { $baseUrl, $http, answered, messageOf } from "@/api";
import { lastAsked } from "@/common/lastAsked";
import { oneAtATime } from "@/common/oneAtATime";
import { $utils } from "@/common/ults";
import type { ProfileChange } from "@/types/account";
import type { PersonalCenter } from "@/types/personalCenter";

/** The user's record, and its changes, each of which is saved at once. */
export function createProfile() {
  const info = ref<PersonalCenter>();
  const hasFailed = ref(false);
  const ask = lastAsked();
  /** Saved since the record was asked for: its reply may not know of it yet. */
  let saved: PersonalCenter = {};

  async function load() {
    const isLast = ask();
    const savedSince = (saved = {});
    hasFailed.value = false;
    const reply = await answered($http($baseUrl.personalCenter));
    if (!isLast()) return;
    const hasCome = reply.code === 200 && reply.data;
    if (hasCome) info.value = { ...reply.data, ...savedSince };
    hasFailed.value = !hasCome;
  }

  /** Shows what has been saved. */
  function take(change: PersonalCenter) {
    info.value = { ...info.value, ...change };
    Object.assign(saved, change);
  }

  const change = oneAtATime(async (given: ProfileChange, done?: string) => {
    const reply = await answered($http($baseUrl.updateUserInfo, given, true));
    if (reply.code !== 200) return $utils.showToast(messageOf(reply.data));
    take(given);
    if (done) $utils.showToast(done);
  });

  return { info, hasFailed, load, take, change };
}
