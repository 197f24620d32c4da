import { thing } from "../art";
import { landscape } from "../shapes";
import type { Pictures } from "../words";

/** Leaves room for the logo at the middle of its foot. */
const invitation = landscape(
  612,
  240,
  0,
  thing("green-salad", 56, 96, 104) + thing("person-running-light", 444, 84, 120),
);

export const pictures: Pictures = [[/^login-model-bg/, () => invitation]];
