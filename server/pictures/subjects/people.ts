import { badge, portrait, seedOf } from "../shapes";
import type { Pictures } from "../words";

const women = ["woman-light", "woman-office-worker-light", "woman-curly-hair-light", "girl-light"];
const men = ["man-light", "man-office-worker-light", "man-curly-hair-light"];
const person = (people: string[], name: string) =>
  portrait(people[seedOf(name) % people.length] ?? "person-light", seedOf(name));

const dietitians = ["woman-health-worker-light", "man-health-worker-light"];

export const pictures: Pictures = [
  [/dietitian-cert-kx/, () => badge("award", "#f0a020")],
  [/head-dietitian-d/, (name) => person(dietitians, name)],
  [/dietitian-head|head-dietitian|^chief/, () => portrait("woman-health-worker-light", 0)],
  [/head-woman/, (name) => person(women, name)],
  [/head-man/, (name) => person(men, name)],
  [/body-picture/, () => portrait("woman-standing-light", 1)],
];
