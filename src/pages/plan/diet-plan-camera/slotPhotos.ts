import { computed, ref } from "vue";
import { $utils } from "@/common/ults";
import { photoSlots } from "@/features/meals/photos/photoSlots";
import { phone } from "@/platform/phone";

const DELETE_FAILURE = "本地发生错误:清空本地缓存图片失败";

/** The local photos in the four slots of a meal. */
export function createSlotPhotos() {
  const photos = ref(photoSlots.map(() => ""));
  const selected = ref(0);
  let isOver = false;

  const remove = (path: string) =>
    phone.files.remove(path).then(
      () => true,
      () => {
        $utils.showToast(DELETE_FAILURE);
        return false;
      },
    );

  async function put(slot: number, path: string) {
    if (isOver) {
      await remove(path);
      return;
    }
    const former = photos.value[slot];
    photos.value[slot] = path;
    if (former) await remove(former);
  }

  return {
    /** By slot; empty while there is none. */
    photos,
    selected,
    filled: computed(() => photos.value.filter(Boolean)),

    /** Takes photos in from a slot on, and leads to the next one unless another was chosen since. */
    async fill(from: number, paths: string[]) {
      const fitting = paths.slice(0, photoSlots.length - from);
      const next = Math.min(from + fitting.length, photoSlots.length - 1);
      if (selected.value === from) selected.value = next;
      await Promise.all(fitting.map((path, place) => put(from + place, path)));
    },
    async clear(slot: number) {
      const path = photos.value[slot];
      if (path && (await remove(path)) && photos.value[slot] === path) photos.value[slot] = "";
    },
    /** Empties the slots whose photos are gone from the phone, and tells whether there were any. */
    async dropLost(): Promise<boolean> {
      const lost = await Promise.all(
        photos.value.map(async (path) => path !== "" && !(await phone.files.exists(path))),
      );
      photos.value = photos.value.map((path, slot) => (lost[slot] ? "" : path));
      return lost.includes(true);
    },
    /** Leaves nothing on the phone, nor will a photo that comes later. */
    async removeAll() {
      isOver = true;
      await Promise.all(photos.value.filter(Boolean).map(remove));
    },
  };
}
