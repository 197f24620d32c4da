import { $baseUrl, $http } from "@/api";
import { sendOnce } from "@/common/sendOnce";
import type { AddressForm } from "@/types/address";

const fields = ["userName", "mobile", "province", "city", "country", "details"] as const;

/** Gives the id of the new address. */
export const addAddress = sendOnce<"address", string>({
  name: "address",
  send: (address) => $http($baseUrl.addAddress, address, true),
  async find(address: AddressForm) {
    const reply = await $http($baseUrl.allAddress, {}, true);
    if (reply.code !== 200) return reply;
    // An equal one that stood there before serves as well, unless the new one is to be the default.
    const arrived = reply.data?.find(
      (one) =>
        fields.every((field) => one[field] === address[field]) &&
        (one.isDefault || !address.isDefault),
    );
    return { ...reply, data: arrived?.id };
  },
});
