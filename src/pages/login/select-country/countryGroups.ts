import type { Country } from "./countries";

export interface CountryGroup {
  letter: string;
  countries: Country[];
}

const letters = [..."ABCDEFGHIJKLMNOPQRSTUVWXYZ"];

/** The countries that a text names, by the first letter of their English names. */
export function groupCountries(countries: Country[], search = ""): CountryGroup[] {
  const wanted = search.trim().toLowerCase();
  const found = countries.filter(({ en, cn, code }) =>
    [en.toLowerCase(), cn, code].some((text) => text.includes(wanted)),
  );
  return letters
    .map((letter) => ({ letter, countries: found.filter(({ en }) => en.startsWith(letter)) }))
    .filter((group) => group.countries.length > 0);
}
