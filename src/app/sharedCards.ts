import { watch } from "vue";
import { $baseUrl, $http, answered, isLost, silent } from "@/api";
import { rmdIdOf } from "@/pages/common/transfer/sharedLink";
import { lineReturns } from "@/platform/line";
import { openPages, parseQuery } from "@/platform/pages";
import { useUserStore } from "@/store";

/**
 * Tells the server who has signed in over a shared card, for the sharer's reward. The card's page
 * can't: a newcomer is led home and not back to it, and after a reload it isn't drawn.
 */
export function followSharedCards() {
  const user = useUserStore();
  let rmdId: string | undefined;

  async function bind() {
    if (!rmdId) return;
    const reply = await answered($http(silent($baseUrl.bindRmdId), { rmdId }));
    if (!isLost(reply)) rmdId = undefined;
  }

  watch(
    () => user.signIns,
    () => {
      rmdId = cardBeneath();
      void bind();
    },
    { flush: "sync" }, // the way on can close the card
  );
  watch(lineReturns, bind);
}

function cardBeneath(): string | undefined {
  const card = openPages().find(({ route }) => route === "pages/common/transfer/transfer");
  return card && rmdIdOf(parseQuery(card.query));
}
