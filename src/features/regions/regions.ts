import { areaList } from "@vant/area-data";

export interface Region {
  province: string;
  city: string;
  country: string;
}

export const regionAt = (county: string): Region => ({
  province: areaList.province_list[`${county.slice(0, 2)}0000`] ?? "",
  city: areaList.city_list[`${county.slice(0, 4)}00`] ?? "",
  country: areaList.county_list[county] ?? "",
});

/** The code of a region's district; empty for one that isn't listed. */
export const codeOf = (region: Region): string =>
  Object.keys(areaList.county_list).find((county) => {
    const { province, city, country } = regionAt(county);
    return province === region.province && city === region.city && country === region.country;
  }) ?? "";

/** A district's code begins with that of its province, two digits, and that of its city, four. */
const wheels = [
  { part: "province", label: "省份", digits: 2 },
  { part: "city", label: "城市", digits: 4 },
  { part: "country", label: "区县", digits: 6 },
] as const;
const counties = Object.keys(areaList.county_list);

/** A wheel for each part of a district's region. It offers others by the first district of each. */
export const wheelsAt = (county: string) =>
  wheels.map(({ part, label, digits }) => {
    const own = (code = "") => code.slice(0, digits);
    const offers = counties.filter(
      (code, place) =>
        code.startsWith(county.slice(0, digits - 2)) && own(code) !== own(counties[place - 1]),
    );
    return {
      label,
      offers,
      names: offers.map((code) => regionAt(code)[part]),
      place: offers.findIndex((code) => own(code) === own(county)),
    };
  });
