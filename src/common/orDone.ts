import { quietly, showRefusal, type ApiResponse } from "@/api";
import { useUserStore } from "@/store";

/**
 * For what can be done only once: a deletion, a claim. Whoever lost the answer would be refused at
 * each further try, so where a request fails, the state of the thing tells whether it is done. Where
 * that state doesn't tell what was sent, such as the words of a rating, see `sendOnce`.
 * @param look see `foundIn`
 */
export async function orDone<Reply>(
  send: () => Promise<ApiResponse<Reply>>,
  look: () => Promise<ApiResponse<null | undefined>>,
): Promise<ApiResponse<Reply | null>> {
  const user = useUserStore();
  const { token } = user;
  const reply = await quietly(send);
  if (reply.code === 200) return reply;
  if (reply.code !== 401 && user.token === token) {
    const state = await quietly(look);
    if (state.code === 200 && state.data === null) return { ...state, data: null };
  }
  showRefusal(reply);
  return reply;
}
