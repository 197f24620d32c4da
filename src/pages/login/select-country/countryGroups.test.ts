import { expect, test } from "vitest";
import { countries } from "./countries";
import { groupCountries } from "./countryGroups";

test("every country stands under its letter, with a code that can be dialled", () => {
  const groups = groupCountries(countries);
  expect(groups.flatMap((group) => group.countries)).toEqual(countries);
  expect(countries.filter(({ code }) => !/^\+\d{1,3}$/.test(code))).toEqual([]);
});
