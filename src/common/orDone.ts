import { answered, type ApiResponse } from "@/api";

/**
 * For what can be done only once: a deletion, a claim. Whoever lost the answer would be refused at
 * each further try, so where a request fails, the state of the thing tells whether it is done.
 * @param look see `foundIn`
 */
export async function orDone<Reply>(
  request: Promise<ApiResponse<Reply>>,
  look: () => Promise<ApiResponse<null | undefined>>,
): Promise<ApiResponse<Reply | null>> {
  const reply = await answered(request);
  if (reply.code === 200 || reply.code === 401) return reply;
  const state = await answered(look());
  return state.code === 200 && state.data === null ? { ...state, data: null } : reply;
}
