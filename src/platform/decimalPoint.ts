/** Keyboards for decimals have a comma in many regions, and no point. */
export function readCommaAsPoint() {
  const correct = ({ target }: Event) => {
    if (!(target instanceof HTMLInputElement) || target.inputMode !== "decimal") return;
    const place = target.value.search(/[,，。]/);
    if (place < 0) return;
    const caret = target.selectionEnd;
    target.setRangeText(".", place, place + 1);
    target.setSelectionRange(caret, caret);
  };
  document.addEventListener("input", correct, true);
}
