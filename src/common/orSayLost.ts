import { answered, messageOf, type ApiResponse } from "@/api";
import { showToast } from "./ults/toast";

/**
 * For requests whose failure has no text of its own: a refusal shows by itself, and this tells of a
 * line that was lost.
 */
export async function orSayLost<Data>(
  request: Promise<ApiResponse<Data>>,
): Promise<ApiResponse<Data>> {
  const reply = await answered(request);
  if (reply.code !== 200 && reply.data === undefined) showToast(messageOf(reply.data));
  return reply;
}
