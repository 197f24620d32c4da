import type { PermissionKey } from "@/components/kx-check-authorize/missingPermissions";
import { phone } from "@/platform/phone";

/** A file that the user has picked for a form. */
export interface PickedFile {
  /** Its local path. */
  url: string;
  type: "image" | "video";
  /** The first frame of a video, once it has been read. */
  poster?: string;
}

export interface Way {
  needs: PermissionKey[];
  pick: (count: number) => Promise<PickedFile[]>;
}

const images = (sourceType: ("album" | "camera")[]) => async (count: number) => {
  const sizeType = ["original" as const, "compressed" as const];
  const paths = await phone.media.pickImages({ count, sizeType, sourceType });
  return (paths ?? []).map((url) => ({ url, type: "image" as const }));
};

async function video(): Promise<PickedFile[]> {
  const picked = await phone.media.pickVideo({ sourceType: ["album"] });
  return picked ? [{ url: picked.path, type: "video" }] : [];
}

export const wayNames = ["图片", "视频", "拍摄"] as const;
export const ways: Record<(typeof wayNames)[number], Way> = {
  图片: { needs: ["photoLibrary"], pick: images(["album"]) },
  视频: { needs: ["photoLibrary"], pick: video },
  拍摄: { needs: ["camera"], pick: images(["camera"]) },
};

/** Where a form takes pictures alone, the phone's own picker asks where from. */
export const picturesAlone: Way = {
  needs: ["camera", "photoLibrary"],
  pick: images(["album", "camera"]),
};
