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
