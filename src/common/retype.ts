/** Corrects a field while the user types in it. What stands behind the caret stays behind it. */
export function retype(field: HTMLInputElement, text: string) {
  if (field.value === text) return;
  const behind = field.value.length - (field.selectionEnd ?? field.value.length);
  field.value = text;
  const caret = Math.max(0, text.length - behind);
  field.setSelectionRange(caret, caret);
}
