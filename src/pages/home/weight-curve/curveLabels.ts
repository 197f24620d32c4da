/** Leaves out so many labels that about seven stand. */
export function spacedLabels(labels: string[]): string[] {
  const step = Math.floor(labels.length / 7) + 1;
  return labels.map((label, place) => (place % step === 0 ? label : ""));
}
