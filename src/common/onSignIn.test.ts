import { createPinia, setActivePinia } from "pinia";
import { expect, test } from "vitest";
import { nextTick } from "vue";
import { useUserStore } from "@/store";
import { onSignIn } from "./onSignIn";

test("a page asks again once its visitor has signed in, not when a token is only replaced", async () => {
  setActivePinia(createPinia());
  const user = useUserStore();
  let asked = 0;
  onSignIn(() => asked++);
  const counts: number[] = [];
  for (const token of ["a", "b", "", "c"]) {
    user.SET_TOKEN(token);
    await nextTick();
    counts.push(asked);
  }
  expect(counts).toEqual([1, 1, 1, 2]);
});
