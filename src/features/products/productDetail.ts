import { computed, ref, shallowRef } from "vue";
import { $baseUrl, $http, answered, messageOf, unprompted } from "@/api";
import { lastAsked } from "@/common/lastAsked";
import { $utils } from "@/common/ults";
import type { Query } from "@/platform/pages";
import type { ProductDetail } from "@/types/product";
import { idInQuery } from "./idInQuery";

/** The product that a page was opened for. What it costs its viewer changes with his coupons. */
export function createProductDetail(query: Query) {
  const productId = ref(idInQuery(query));
  const info = shallowRef<ProductDetail>();
  const hasFailed = ref(false);
  const product = computed(() => info.value?.productInfo);
  const pictures = computed(() =>
    [product.value?.imagePath ?? "", ...(product.value?.mediaList ?? [])].filter(Boolean),
  );

  const begin = lastAsked();
  let newest: Promise<boolean>;
  const load = () => (newest = ask());

  async function ask(): Promise<boolean> {
    const isLast = begin();
    hasFailed.value = false;
    const wanted = productId.value ? { productId: productId.value } : {};
    const reply = await answered($http(unprompted($baseUrl.productDetail), wanted));
    if (!isLast()) return newest;
    if (reply.code !== 200 || !reply.data?.productInfo) {
      hasFailed.value = !info.value;
      $utils.showToast(messageOf(reply.data));
      return false;
    }
    info.value = reply.data;
    productId.value ||= reply.data.productInfo.id;
    return true;
  }

  return {
    ...{ productId, info, hasFailed, product, pictures, load },
    /** Waits for the product as it is now, and asks again if that didn't come. */
    isUpToDate: async () => (await newest) || load(),
  };
}
