import { $baseUrl, $http } from "@/api";
import { isSince } from "@/api/serverClock";
import { foundIn, sendOnce } from "@/common/sendOnce";

export const sendFeedback = sendOnce({
  name: "feedback",
  send: (ticket) => $http($baseUrl.saveFeedBack, ticket),
  find: ({ desc }, since) =>
    foundIn($http($baseUrl.getFeedBack, { desc: "" }), (tickets) =>
      tickets?.some((ticket) => ticket.desc === desc && isSince(ticket.createTime, since)),
    ),
  // Pictures that are picked anew have new addresses; one more or less is another wish.
  wishOf: ({ descType, desc, contactWay, mediaList }) => [
    descType,
    desc,
    contactWay,
    mediaList.length,
  ],
});

/** Adds words to a ticket, and gives the id of their entry. */
export const addToFeedback = sendOnce<"feedbackEntry", string>({
  name: "feedbackEntry",
  send: (entry) => $http($baseUrl.saveFeedBackLogItem, entry),
  async find({ feedbackId, desc }, since) {
    const reply = await $http($baseUrl.getFeedBack, { desc: "" });
    if (reply.code !== 200) return reply;
    const entries = reply.data?.find(({ id }) => id === feedbackId)?.logItems;
    const arrived = entries?.find(
      (entry) => entry.desc === desc && isSince(entry.createTime, since),
    );
    return { ...reply, data: arrived?.id };
  },
});
