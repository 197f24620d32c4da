import { reactive } from "vue";

/** Places of four options: the third is always picked, and the last never drawn. */
const PICKED = 2;
const drawn = () => Math.floor(3 * Math.random());

/** The sample's answers are drawn anew with each question, and add to the earlier marks. */
export function createDraws() {
  const state = reactive({
    isMultiple: false,
    right: -1,
    rights: [] as number[],
    picks: [] as number[],
  });

  function add(places: number[]) {
    const place = drawn();
    if (!places.includes(place)) places.push(place);
  }
  const missed = () => state.rights.filter((place) => !state.picks.includes(place));

  return {
    state,
    drawType: () => (state.isMultiple = Math.random() > 0.5),
    ramdomAns() {
      state.right = drawn();
      for (let count = 0; count < state.right; count++) add(state.rights);
      for (let count = 0; count < state.right; count++) add(state.picks);
    },
    isRight: () => (state.isMultiple ? missed().length === 0 : state.right === PICKED),
    markOf(place: number): "right" | "wrong" | undefined {
      if (place === state.right || state.rights.includes(place)) return "right";
      return place === PICKED ? "wrong" : undefined;
    },
  };
}
