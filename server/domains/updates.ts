import { generateKeyPairSync, sign } from "node:crypto";
import type { FastifyInstance } from "fastify";
import { versionApi } from "@/api/versionApi";
import { serverLines, SIGNATURE_LENGTH, signedHead } from "@/platform/phone/standIn/serverLines";
import { appConfig } from "@/settings/appConfig";
import type { NewVersionData } from "@/types/update";
import { on } from "../api";
import { journal } from "../journal";
import { shared } from "../records";
import { refuse } from "../refusal";

const version = "9.9.9";
const url = "/stand-in/package";

/** What phones can be offered. The variable UPDATE names the offer to start with. */
const offers = {
  none: { updateType: 2 },
  hot: { updateType: 0, items: [{ url, version }] },
  forged: { updateType: 0, items: [{ url: `${url}?forged`, version }] },
  package: {
    updateType: 1,
    installApk: { url, version, skipType: 0 },
    text: "新版本来啦：喝水打卡更顺手了",
  },
  forced: { updateType: 1, installApk: { url, version, skipType: 0 }, isCoerceUpdate: true },
} satisfies Record<string, NewVersionData>;

type Offer = keyof typeof offers;

const isOffer = (name: unknown): name is Offer =>
  typeof name === "string" && Object.hasOwn(offers, name);

const update = shared((): { offer: Offer } => {
  const { UPDATE } = process.env;
  return { offer: isOffer(UPDATE) ? UPDATE : "none" };
});

/** Publishes the offered packages, for as long as this process lives. */
const publisher = generateKeyPairSync("ec", { namedCurve: "P-256" });

function newPackage(isForged: boolean): Buffer {
  const content = Buffer.from(`${appConfig.appname} ${version}`);
  const head = Buffer.from(signedHead(appConfig.appname, version));
  const signature = isForged
    ? Buffer.alloc(SIGNATURE_LENGTH, 1)
    : sign("sha256", Buffer.concat([head, content]), {
        key: publisher.privateKey,
        dsaEncoding: "ieee-p1363",
      });
  return Buffer.concat([content, signature]);
}

export const handlers = [
  on(versionApi.inspectVersion).forAnyone(({ data }) =>
    data.version === version ? offers.none : offers[update().offer],
  ),

  on(versionApi.updateDownloadCount).forAnyone(({ data }) => {
    journal().push({ kind: "download", version: data.version });
  }),
];

export function standIn(server: FastifyInstance) {
  server.get(serverLines.publisherKey, async () => publisher.publicKey.export({ format: "jwk" }));

  server.get<{ Querystring: { forged?: string } }>(url, async (request, reply) => {
    reply.type("application/octet-stream");
    return newPackage(request.query.forged !== undefined);
  });

  server.post<{ Body: { offer: string } }>("/stand-in/update", async ({ body }) => {
    if (!isOffer(body.offer)) throw refuse("没有这种更新");
    update().offer = body.offer;
    return {};
  });
}
