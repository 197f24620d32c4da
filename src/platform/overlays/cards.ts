import { markRaw, shallowReactive, type Component } from "vue";

interface Card {
  key: number;
  component: Component;
  props: object;
}

/** What is drawn over all pages, the latest last. */
export const cards = shallowReactive<Card[]>([]);
let lastKey = 0;

/** Draws a component over all pages and returns what takes it away. */
export function drawOverPages(component: Component, props: object = {}) {
  const card = { key: ++lastKey, component: markRaw(component), props };
  cards.push(card);
  return () => {
    const index = cards.indexOf(card);
    if (index >= 0) cards.splice(index, 1);
  };
}
