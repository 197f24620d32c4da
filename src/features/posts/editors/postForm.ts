import type { DynamicForm, MaterialItem } from "@/types/dynamic";

/** 0 the simple editor, 1 the mixed one. */
export type EditType = DynamicForm["editType"];

export const publicStatusList = ["所有人可见", "仅自己可见"] as const;

const common = {
  title: null,
  columnList: [],
  isApplyEssence: false,
  isApplyEssenceIndex: 0,
  publicStatus: 0,
  publicStatusIndex: 0,
  userIdentityType: null,
  userIdentityIndex: 0,
} as const;

/** What an editor begins with, and has again once it is cleared. */
export const emptyForm = (editType: EditType): DynamicForm => ({
  ...common,
  columnList: [],
  mediaList: [],
  editType,
  ...(editType === 0 ? { content: null } : { materialUrl: null, imagePath: null }),
});

export const hasBlocks = ({ mediaList }: DynamicForm): boolean =>
  mediaList.some(({ materialUrl }) => materialUrl);

const isFile = ({ materialType }: MaterialItem) => materialType !== 2;

/** The files of a post in a fixed order: its cover, then its pictures and videos. */
export const filesOf = ({ imagePath, mediaList }: DynamicForm): string[] =>
  [imagePath ?? "", ...mediaList.filter(isFile).map(({ materialUrl }) => materialUrl)].filter(
    Boolean,
  );

/** The post with other addresses for its files, in the order of `filesOf`. */
export function withFiles(form: DynamicForm, addresses: string[]): DynamicForm {
  const rest = [...addresses];
  const next = (old: string) => (old ? (rest.shift() ?? old) : old);
  return {
    ...form,
    ...(form.imagePath && { imagePath: next(form.imagePath) }),
    mediaList: form.mediaList.map((medium) =>
      isFile(medium) ? { ...medium, materialUrl: next(medium.materialUrl) } : medium,
    ),
  };
}

/** What is the same in two forms that say the same, whoever is to see it. */
export const wordingOf = ({ editType, title, content, imagePath, mediaList }: DynamicForm) =>
  JSON.stringify([
    editType,
    title || "",
    content || "",
    imagePath || "",
    mediaList.map(({ materialType, materialUrl }) => [materialType, materialUrl]),
  ]);

/** A draft that comes late gives way to what has been written meanwhile. */
export function withDraft(form: DynamicForm, draft: DynamicForm): DynamicForm {
  const untouched = new Map(Object.entries(emptyForm(form.editType)));
  const written = Object.entries(form).filter(
    ([field, value]) => JSON.stringify(value) !== JSON.stringify(untouched.get(field)),
  );
  return { ...draft, ...Object.fromEntries(written) };
}
