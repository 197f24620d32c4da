import { onMounted, readonly, ref, type Ref } from "vue";
import { useClosing } from "@/platform/phone";

/** Height of what stands above an element in its scroll area, in px. */
export function useHeightAbove(
  element: Readonly<Ref<HTMLElement | null>>,
  area: () => HTMLElement | null,
): Readonly<Ref<number>> {
  const height = ref(0);
  const untilClosed = useClosing();

  function measure() {
    const top = element.value?.getBoundingClientRect().top ?? 0;
    const scrolled = area();
    if (!scrolled?.clientHeight) return; // its page isn't shown
    height.value = top - scrolled.getBoundingClientRect().top + scrolled.scrollTop;
  }

  onMounted(() => {
    const observer = new ResizeObserver(measure);
    untilClosed(() => observer.disconnect());
    let around = element.value?.parentElement;
    while (around && around !== area()) {
      observer.observe(around);
      around = around.parentElement;
    }
    // In the area itself, the list moves as what stands beside it there grows.
    for (const part of area()?.children ?? []) observer.observe(part);
  });
  return readonly(height);
}
