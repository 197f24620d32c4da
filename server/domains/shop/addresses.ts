/*
 * Keeps the delivery addresses of each member and lets her list, add, change and delete them. The
 * handlers change her list in place, so its objects must be the stored ones and not copies. New
 * and changed addresses first pass checked, and keepOneDefault runs after they are stored.
 */
import { randomUUID } from "node:crypto";
import { $baseUrl } from "@/api/baseUrl";
import type { AddressForm, AddressVo } from "@/types/address";
import { isMobileNumber } from "@/common/mobileNumber";
import { on } from "../../api";
import { each } from "../../records";
import { refuse } from "../../refusal";
import type { Member } from "../members";

const full = ({ province, city, country, details }: Omit<AddressForm, "id">) =>
  `${province}${city}${country}${details}`;

/**
 * The tag list comes after the spread, so it replaces the empty one in the fields. The country
 * code is there for the type alone; it isn't part of the full address.
 */
const seed = (id: string, tag: string, fields: Omit<AddressForm, "id" | "countryCode">) => ({
  ...fields,
  id,
  fullAddress: full({ ...fields, countryCode: "+86" }),
  tagList: [tag],
});

/**
 * Members with a vipType below 4 begin with no address. For the others the ids come from the
 * member's id, such as 1004-home, so they can be known beforehand.
 */
export const addresses = each((member: Member): AddressVo[] => {
  if (member.vipType < 4) return [];
  const own = { userName: member.nickName, mobile: "13912345678", tagList: [] };
  return [
    seed(`${member.id}-home`, "家", {
      ...own,
      province: "上海市",
      city: "上海市",
      country: "徐汇区",
      details: "漕溪北路88号3号楼1602室",
      isDefault: true,
    }),
    seed(`${member.id}-work`, "公司", {
      ...own,
      province: "浙江省",
      city: "杭州市",
      country: "西湖区",
      details: "文三路 A#座 & B座之间 100%咖啡 5楼",
      isDefault: false,
    }),
  ];
});

/**
 * Searches the member's own list, so another member's id is refused just like an unknown or
 * missing one.
 */
export function addressOf(member: Member, id: string | undefined): AddressVo {
  const address = addresses(member).find((own) => own.id === id);
  if (!address) throw refuse("收货地址不存在，请重新选择");
  return address;
}

/**
 * Picks the fields by name, so an id or labels in the form never reach the stored address. Details
 * may have 150 characters; 151 are refused.
 */
function checked(form: AddressForm) {
  const { userName, mobile, province, city, country, details, isDefault } = form;
  if (!userName || !details || details.length > 150) throw refuse("请填写完整的收货信息");
  if (!isMobileNumber(mobile)) throw refuse("手机号格式不正确");
  return {
    ...{ userName, mobile, province, city, country, details },
    isDefault: Boolean(isDefault),
    fullAddress: full(form),
  };
}

/**
 * Compares objects, not ids: latest must already be in the list, or every address would lose its
 * mark. Saving one that isn't the default changes no other, so a member may have no default at
 * all.
 */
function keepOneDefault(member: Member, latest: AddressVo) {
  if (!latest.isDefault) return;
  for (const own of addresses(member)) own.isDefault = own === latest;
}

export const handlers = [
  on($baseUrl.allAddress).forMember(({ member }) => addresses(member)),

  on($baseUrl.addAddress).forMember(({ member, data }) => {
    const address: AddressVo = { ...checked(data), id: randomUUID(), tagList: [] };
    addresses(member).push(address);
    keepOneDefault(member, address);
    return address.id;
  }),

  /** Its labels stay: the app never sends them. */
  on($baseUrl.updateAddress).forMember(({ member, data }) => {
    const address = addressOf(member, data.id ?? undefined);
    // checked runs before anything is assigned, so a refused form leaves the address as it was.
    Object.assign(address, checked(data));
    keepOneDefault(member, address);
  }),

  on($baseUrl.deleteAddress).forMember(({ member, data }) => {
    const own = addresses(member);
    // addressOf throws on an unknown id before splice is reached. Otherwise indexOf would give -1,
    // and the last address would be removed.
    own.splice(own.indexOf(addressOf(member, data.addressId)), 1);
  }),
];
