import type { Country } from "./countries";

export interface CountryGroup {
  letter: string;
  countries: Country[];
}

const letters = [..."ABCDEFGHIJKLMNOPQRSTUVWXYZ"];

/** By the first letter of their English names. */
export const groupCountries = (countries: Country[]): CountryGroup[] =>
  letters
    .map((letter) => ({ letter, countries: countries.filter(({ en }) => en.startsWith(letter)) }))
    .filter((group) => group.countries.length > 0);
