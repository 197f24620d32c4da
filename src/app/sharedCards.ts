import { watch } from "vue";
import { $baseUrl, $http, answered, isLost, silent } from "@/api";
import { rmdIdOf } from "@/pages/common/transfer/sharedLink";
import { lineReturns } from "@/platform/line";
import { openPages, parseQuery } from "@/platform/pages";
import { ownStorage, useUserStore } from "@/store";

/**
 * Tells the server who has signed in over a shared card, for the sharer's reward. The card's page
 * can't: a newcomer is led home and not back to it, and after a reload it isn't drawn.
 */
export function followSharedCards() {
  const user = useUserStore();

  async function bind() {
    const rmdId = ownStorage.read("sharedCard");
    if (!rmdId) return;
    const reply = await answered($http(silent($baseUrl.bindRmdId), { rmdId }));
    // Somebody else may have signed in over another card meanwhile.
    if (!isLost(reply) && ownStorage.read("sharedCard") === rmdId) ownStorage.remove("sharedCard");
  }

  watch(
    () => user.signIns,
    () => {
      const rmdId = cardBeneath();
      if (rmdId) ownStorage.write("sharedCard", rmdId);
    },
    { flush: "sync" }, // the way on can close the card
  );
  watch([() => user.userInfo?.id, lineReturns], bind);
}

function cardBeneath(): string | undefined {
  const card = openPages()
    .filter(({ route }) => route === "pages/common/transfer/transfer")
    .at(-1);
  return card && rmdIdOf(parseQuery(card.query));
}
