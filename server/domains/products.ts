import { $baseUrl } from "@/api/baseUrl";
import type { Product } from "@/types/product";
import { on } from "../api";
import { shared } from "../records";

const service = (id: string, name: string, picture: string, hasBanner = true): Product => ({
  id,
  name,
  imagePath: `/up/product/product-${picture}.png`,
  homeImagePath: hasBanner ? `/up/product/service-${picture}.png` : "",
});

/** The services that the home tab offers, in its order. */
export const products = shared((): Product[] => [
  service("2001", "90天营养减脂服务", "full"),
  service("2002", "30天体验营", "trial"),
  service("2003", "一对一营养咨询", "talk", false),
]);

/** What other places of the app lead to. */
const byScene: Record<string, Product[]> = {
  DietitianCertTrain: [service("2011", "家庭营养师认证课", "certificate", false)],
};

export const handlers = [
  on($baseUrl.home_getHomeListByType).forAnyone(() => products()),
  on($baseUrl.getProductByScene).forAnyone(({ data }) => byScene[data.scene] ?? []),
];
