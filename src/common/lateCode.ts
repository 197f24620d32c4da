import { showModal } from "@/platform/overlays";
import { findNewRelease } from "@/platform/serverCheck";

/** Code that is needed only now. The user can ask for it again; undefined when he gives up. */
export async function lateCode<Code>(
  load: () => Promise<Code>,
  isAgain = false,
): Promise<Code | undefined> {
  try {
    return await load();
  } catch {
    if (isAgain) await findNewRelease();
  }
  const question = { content: "页面加载失败，请检查网络后重试", confirmText: "重新加载" };
  return (await showModal(question)) ? lateCode(load, true) : undefined;
}
