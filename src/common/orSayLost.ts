import { answered, isLost, messageOf, type ApiResponse } from "@/api";
import { showToast } from "./ults/toast";

/**
 * Tells the user of a request that failed. With a `prefix`, that stands before the reason; without
 * one, only a lost line is told, since a refusal shows by itself.
 */
export async function orSayLost<Data>(
  request: Promise<ApiResponse<Data>>,
  prefix?: string,
): Promise<ApiResponse<Data>> {
  const reply = await answered(request);
  if (reply.code === 200) return reply;
  if (prefix !== undefined || isLost(reply)) showToast((prefix ?? "") + messageOf(reply.data));
  return reply;
}
