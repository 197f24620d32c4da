import type { AreaList } from "vant";
import { regionNames } from "./regionNames";

/** Stands for the districts of a city of which none is listed. */
const WHOLE_CITY = "全市";

const code = (...places: number[]) =>
  [10, 1, 1]
    .map((first, level) => String((places[level] ?? -first) + first).padStart(2, "0"))
    .join("");

function readRegions(): AreaList {
  const list: AreaList = { province_list: {}, city_list: {}, county_list: {} };
  regionNames
    .trim()
    .split("\n\n")
    .forEach((block, province) => {
      const [name = "", ...cities] = block.split("\n");
      list.province_list[code(province)] = name;
      cities.forEach((line, city) => {
        const [cityName = "", ...counties] = line.split(" ");
        list.city_list[code(province, city)] = cityName;
        (counties.length ? counties : [WHOLE_CITY]).forEach((county, place) => {
          list.county_list[code(province, city, place)] = county;
        });
      });
    });
  return list;
}

/** What Vant's `Area` shows. */
export const areaList = readRegions();

export interface Region {
  province: string;
  city: string;
  country: string;
}

export function regionAt(county: string): Region {
  const country = areaList.county_list[county] ?? "";
  return {
    province: areaList.province_list[`${county.slice(0, 2)}0000`] ?? "",
    city: areaList.city_list[`${county.slice(0, 4)}00`] ?? "",
    country: country === WHOLE_CITY ? "" : country,
  };
}

/** The code of a region's district; empty for one that isn't listed. */
export const codeOf = (region: Region): string =>
  Object.keys(areaList.county_list).find((county) => {
    const { province, city, country } = regionAt(county);
    return province === region.province && city === region.city && country === region.country;
  }) ?? "";
