import { answered, messageOf, type ApiResponse } from "@/api";
import { $utils } from "@/common/ults";

/** Tells the member what became of a change; true when the server took it. */
export async function isAccepted(
  request: Promise<ApiResponse<null>>,
  success = "",
): Promise<boolean> {
  const reply = await answered(request);
  if (reply.code !== 200) $utils.showToast(messageOf(reply.data));
  else if (success) $utils.showToast(success, "success");
  return reply.code === 200;
}
