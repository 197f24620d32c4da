import { expect, test } from "vitest";
import { countries } from "./countries";
import { groupCountries } from "./countryGroups";

const found = (search: string) =>
  groupCountries(countries, search).map(
    ({ letter, countries }) => `${letter}: ${countries.map(({ cn }) => cn).join(" ")}`,
  );

test("every country stands under its letter, with a code that can be dialled", () => {
  const groups = groupCountries(countries);
  expect(groups.flatMap((group) => group.countries)).toEqual(countries);
  expect(countries.filter(({ code }) => !/^\+\d{1,3}$/.test(code))).toEqual([]);
});

test.each([
  [" 中国", ["C: 中国", "H: 中国香港", "M: 中国澳门", "T: 中国台湾"]],
  ["united k", ["U: 英国"]],
  ["+86", ["C: 中国"]],
  ["火星", []],
])("%s finds %o", (search, names) => {
  expect(found(search)).toEqual(names);
});
