import { answered, messageOf, type ApiResponse } from "@/api";
import { showToast } from "./ults/toast";

/**
 * For what a tap sends and no text of the page's own speaks of: refusals show the server's words by
 * themselves, and this adds the toast for a line that is down.
 */
export async function told<Data>(request: Promise<ApiResponse<Data>>): Promise<ApiResponse<Data>> {
  const reply = await answered(request);
  if (reply.code !== 200 && reply.data === undefined) showToast(messageOf(undefined));
  return reply;
}
