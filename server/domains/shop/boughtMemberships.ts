/*
 * Lets a member activate a membership that somebody else has paid for. A code goes to the mobile
 * kept with the purchase, and the member who hands it back is noted as the one who activated it,
 * gets an order in their own name and has it settled at once. No state is stored as such: waiting,
 * activated, expired and stopped follow from `activated`, `deadline` and `stoppedAt`. The server
 * route at the end fills the shared map that the handlers read.
 */
import { randomUUID } from "node:crypto";
import dayjs, { type Dayjs } from "dayjs";
import type { FastifyInstance } from "fastify";
import { $baseUrl } from "@/api/baseUrl";
import type { ProxyOrder } from "@/types/boughtMembership";
import { on } from "../../api";
import { timeText } from "../../history";
import { shared } from "../../records";
import { refuse } from "../../refusal";
import { redeemCode, sendCode } from "../../smsCodes";
import { type Member, memberWith } from "../members";
import { addresses } from "./addresses";
import { specName } from "./catalogue";
import { settle } from "./paid";
import { place, type Wanted, wanted } from "./placing";

/** Paid by somebody else. Whoever has its id can see it, and with the code activate it. */
interface BoughtMembership {
  readonly id: string;
  readonly goods: Wanted;
  /**
   * The activation code goes to this number, which also serves as the address's mobile when the
   * owner has no address.
   */
  readonly mobile: string;
  /** For whom it was bought. */
  readonly owner: Member;
  readonly deadline: Dayjs;
  stoppedAt?: Dayjs;
  activated?: { by: Member; at: Dayjs };
}

const DAYS_TO_ACTIVATE = 30;

/**
 * Keyed by id. Entries are changed in place, so an activation shows at the next lookup.
 */
const bought = shared(() => new Map<string, BoughtMembership>());

function find(id: string): BoughtMembership {
  const found = bought().get(id);
  if (!found) throw refuse("没有找到该会员订单");
  return found;
}

/**
 * Once activated, a membership no longer expires, however old its deadline.
 */
const isExpired = ({ activated, deadline }: BoughtMembership) =>
  !activated && deadline.isBefore(dayjs());

function waiting(id: string): BoughtMembership {
  const membership = find(id);
  // The first reason that holds is the one told: a membership both stopped and activated is
  // refused as stopped.
  if (membership.stoppedAt) throw refuse("该会员已停用");
  if (membership.activated) throw refuse("该会员已激活");
  if (isExpired(membership)) throw refuse("该会员已过期");
  return membership;
}

/**
 * Sending and redeeming a code must name the same number, so both take it from here.
 */
const numberOf = ({ mobile }: BoughtMembership) => ({ mobile, countryCode: "86" });

function shown(membership: BoughtMembership): ProxyOrder {
  const { id, goods, mobile, owner, deadline, stoppedAt, activated } = membership;
  const address = goods.ware.expressType === 1 ? addressFor(owner, mobile) : undefined;
  return {
    id,
    productName: goods.ware.name,
    productImagePath: goods.ware.pictures[0] ?? "",
    specName: specName(goods.unit),
    userName: address?.userName,
    mobile: address?.mobile,
    fullAddress: address?.fullAddress,
    activeMobile: mobile,
    status: stoppedAt ? 0 : 1,
    activeState: activated ? 1 : isExpired(membership) ? 2 : 0,
    activationTime: activated && timeText(activated.at),
    userNickName: activated?.by.nickName,
    userImagePath: activated?.by.imagePath,
    updateTime: stoppedAt && timeText(stoppedAt),
    deadlineTime: timeText(deadline),
  };
}

const addressFor = (owner: Member, mobile: string) =>
  addresses(owner)[0] ?? {
    id: "",
    userName: owner.nickName,
    mobile,
    province: "上海市",
    city: "上海市",
    country: "徐汇区",
    details: "漕溪北路88号",
    fullAddress: "上海市上海市徐汇区漕溪北路88号",
    isDefault: true,
    countryCode: "+86",
    tagList: [],
  };

export const handlers = [
  on($baseUrl.order_proxyOrder_getById).forMember(({ data }) => shown(find(data.id))),

  on($baseUrl.order_proxyOrder_getPhoneCode).forMember(({ data }) => {
    const membership = waiting(data.id);
    // The text with the id ties the code to this one membership; redeeming must build exactly the
    // same text.
    sendCode(`activation ${membership.id}`, numberOf(membership));
  }),

  on($baseUrl.order_proxyOrder_activateByCode).forMember(({ member, data }) => {
    const membership = waiting(data.id);
    // Stands before every change, so if it throws the membership still waits.
    redeemCode(`activation ${membership.id}`, numberOf(membership), data.code);
    membership.activated = { by: member, at: dayjs() };
    const { goods, owner, mobile } = membership;
    // The discount is the whole unit price, such as 2980 off the 2980 of unit 2001-0, because the
    // purchase is already paid. The address is that of the owner, not of the member who activates.
    const order = place(member, goods, undefined, {
      address: goods.ware.expressType === 1 ? addressFor(owner, mobile) : undefined,
      discount: goods.unit.price,
    });
    settle(order, member);
    return { orderId: order.id };
  }),
];

const states: Record<string, Partial<BoughtMembership>> = {
  expired: { deadline: dayjs().subtract(2, "day") },
  stopped: { stoppedAt: dayjs() },
};

interface Purchase {
  /** Of the user for whom it is bought. */
  phone: string;
  /** "activated" and those of `states`, also several with a space between; else it waits. */
  state?: string;
}

export function standIn(server: FastifyInstance) {
  server.post<{ Body: Purchase }>(
    "/stand-in/buy-membership",
    async ({ body: { phone, state = "" } }) => {
      const owner = memberWith(phone);
      // Names without an entry, "activated" among them, give undefined, which Object.assign skips.
      const marks = state.split(" ").map((name) => states[name]);
      // The marks are merged last, so the past deadline of "expired" replaces the one 30 days
      // ahead.
      const membership: BoughtMembership = Object.assign(
        {
          id: randomUUID(),
          goods: wanted({ productId: "2001", specsId: "2001-0" }),
          mobile: phone,
          owner,
          deadline: dayjs().add(DAYS_TO_ACTIVATE, "day"),
          activated: state.includes("activated") ? { by: owner, at: dayjs() } : undefined,
        },
        ...marks,
      );
      bought().set(membership.id, membership);
      const { id } = membership;
      return { id, page: `/#/pages/home/activate-vip/activate-vip?id=${id}` };
    },
  );
}
