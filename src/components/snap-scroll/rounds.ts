import { computed, ref, type Ref } from "vue";

/** The cell of a track that shows its items in so many rounds, for an item's place and back. */
export function cellInRounds(index: Ref<number>, length: () => number, rounds: number) {
  const round = ref((rounds - 1) / 2);
  return computed({
    get: () => round.value * length() + index.value,
    set(reached) {
      round.value = Math.floor(reached / (length() || 1));
      index.value = reached % (length() || 1);
    },
  });
}
