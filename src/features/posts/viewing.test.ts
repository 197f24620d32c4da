import { expect, test, vi } from "vitest";
import type { Dynamic, MaterialItem } from "@/types/dynamic";
import { usePostViewer } from "./viewing";

const open = vi.hoisted(() => vi.fn());
vi.mock("@/components/kx-preview-media/useMediaViewer", () => ({ useMediaViewer: () => open }));

const medium = (materialType: 0 | 1 | 2, materialUrl: string): MaterialItem => ({
  materialType,
  materialUrl,
});

test("a tapped picture opens itself, though a text and a video stand before it", () => {
  const [text, video, first, second] = [
    medium(2, "早餐"),
    medium(0, "a.mp4"),
    medium(1, "a.png"),
    medium(1, "b.png"),
  ];
  const post = { mediaList: [text, video, first, second] } as Dynamic;
  usePostViewer("viewer")(post, second);
  expect(open).toHaveBeenCalledWith([video, first, second], 2);
});
