const classes = [
  { from: 28, label: "肥胖", title: "#E5484D", background: "#FDECEC" },
  { from: 24, label: "超重", title: "#D97706", background: "#FFF4DE" },
  { from: 18.5, label: "正常", title: "#00A368", background: "#E0F8EE" },
  { from: 0, label: "偏瘦", title: "#2F7FD8", background: "#E5F1FD" },
] as const;

/** By the Chinese standard. `status` counts from 0, underweight, to 3, obese. */
export function bodyMassIndex(weight: number, height: number) {
  const value = height ? Math.round((weight / (height / 100) ** 2) * 10) / 10 : 0;
  const index = classes.findIndex(({ from }) => value >= from);
  const { label, title, background } = classes[index] ?? classes[3];
  return { value, status: 3 - index, label: value ? label : "", title, background };
}
