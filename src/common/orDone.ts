import { isLost, quietly, showRefusal, type ApiResponse } from "@/api";
import { useUserStore } from "@/store";

/** What got no answer since the app started, and by whom it was sent. */
const unanswered = new Set<string>();

/**
 * For what can be done only once: a deletion, a claim. Whoever lost the answer would be refused at
 * each further try, so where a request fails, the state of the thing tells whether it is done.
 * @param look see `foundIn`
 * @param sent what that state doesn't tell, such as the words of a rating: it then speaks only for
 * a form whose own answer was lost
 */
export async function orDone<Reply>(
  send: () => Promise<ApiResponse<Reply>>,
  look: () => Promise<ApiResponse<null | undefined>>,
  sent?: object,
): Promise<ApiResponse<Reply | null>> {
  const user = useUserStore();
  const { token } = user;
  const reply = await quietly(send);
  if (reply.code === 200) return reply;
  const key = token + JSON.stringify(sent);
  if (sent && isLost(reply)) unanswered.add(key);
  if (reply.code !== 401 && user.token === token && (!sent || unanswered.has(key))) {
    const state = await quietly(look);
    if (state.code === 200 && state.data === null) return { ...state, data: null };
  }
  showRefusal(reply);
  return reply;
}
