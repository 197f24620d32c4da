import { randomUUID } from "node:crypto";
import { fileURLToPath } from "node:url";
import type { FastifyInstance } from "fastify";
import { framePicture } from "../clips";
import { shared } from "../records";
import { uploadedPicture } from "../uploads";
import { drawingOf, loadSubjects } from "./named";
import { embedded } from "./poster";
import { type Drawing, landscape, toSvg } from "./shapes";

const kept = shared(() => new Map<string, Drawing>());

/** At the size that `process`, a request to the object store, asks for. */
function sized(drawing: Drawing, process = ""): string {
  const size = (side: string) => Number(new RegExp(`[,/]${side}_(\\d+)`).exec(process)?.[1]) || 0;
  const ratio = drawing.width / drawing.height;
  const width = size("w") || size("h") * ratio || drawing.width;
  return toSvg(drawing, { width, height: size("h") || width / ratio });
}

const picture = (file: string, process?: string) =>
  sized(kept().get(file) ?? drawingOf(file), process);

/** Keeps a drawing that was composed for somebody, and gives its path. */
export function keepPicture(drawing: Drawing): string {
  const file = `${randomUUID()}.png`;
  kept().set(file, drawing);
  return `/up/composed/${file}`;
}

/** A picture of this server as a data address. Others are not fetched, a view stands for them. */
export async function pictureData(address: string): Promise<string> {
  const { pathname } = new URL(address, "http://here");
  const photo = (await uploadedPicture(pathname)) ?? (await framePicture(pathname));
  return photo ?? embedded(picture(pathname.split("/").at(-1) ?? ""));
}

interface PictureRequest {
  Params: { "*": string };
  Querystring: { "x-oss-process"?: string };
}

/** A still stands for any video, wherever that is kept. */
export function serveStills(server: FastifyInstance) {
  server.addHook<PictureRequest>("onRequest", async (request, reply) => {
    const process = request.query["x-oss-process"];
    if (process?.startsWith("video/")) {
      return reply.type("image/svg+xml").send(sized(landscape(640, 360, 0), process));
    }
  });
}

const media = fileURLToPath(new URL("../media", import.meta.url));

/** Any name in the picture folders is a picture, or the sample video or sound if it ends so. */
export async function servePictures(server: FastifyInstance) {
  await loadSubjects();
  for (const folder of ["/up/*", "/app/emoji/*", "/pc/img/wx/*"]) {
    server.get<PictureRequest>(folder, async (request, reply) => {
      const file = request.params["*"].split("/").at(-1) ?? "";
      const [ending] = /\.mp[34]$/.exec(file) ?? [];
      if (ending) return reply.sendFile(`sample${ending}`, media);
      reply.type("image/svg+xml").header("Cache-Control", "max-age=3600");
      return picture(file, request.query["x-oss-process"]);
    });
  }
}
