import { randomUUID } from "node:crypto";
import { fileURLToPath } from "node:url";
import type { FastifyInstance } from "fastify";
import { shared } from "../records";
import { uploadedPicture } from "../uploads";
import { drawingOf } from "./named";
import { embedded } from "./poster";
import { type Drawing, landscape, toSvg } from "./shapes";

const kept = shared(() => new Map<string, Drawing>());

/** `process` is the object store's request for a resized copy or for a still of a video. */
export function picture(file: string, process = ""): string {
  const isStill = process.startsWith("video/snapshot");
  const drawing = isStill ? landscape(640, 360, 0) : (kept().get(file) ?? drawingOf(file));
  const size = (side: string) => Number(new RegExp(`[,/]${side}_(\\d+)`).exec(process)?.[1]) || 0;
  const ratio = drawing.width / drawing.height;
  const width = size("w") || size("h") * ratio || drawing.width;
  return toSvg(drawing, { width, height: size("h") || width / ratio });
}

/** Keeps a drawing that was composed for somebody, and gives its path. */
export function keepPicture(drawing: Drawing): string {
  const file = `${randomUUID()}.png`;
  kept().set(file, drawing);
  return `/up/composed/${file}`;
}

/** A picture of this server as a data address. Others are not fetched, a view stands for them. */
export async function pictureData(address: string): Promise<string> {
  const { pathname } = new URL(address, "http://here");
  return (await uploadedPicture(pathname)) ?? embedded(picture(pathname.split("/").at(-1) ?? ""));
}

interface PictureRequest {
  Params: { "*": string };
  Querystring: { "x-oss-process"?: string };
}

const media = fileURLToPath(new URL("../media", import.meta.url));

/** Any name in the picture folders is a picture, or the sample video or sound if it ends so. */
export function servePictures(server: FastifyInstance) {
  for (const folder of ["/up/*", "/app/emoji/*", "/pc/img/wx/*"]) {
    server.get<PictureRequest>(folder, async (request, reply) => {
      const file = request.params["*"].split("/").at(-1) ?? "";
      const process = request.query["x-oss-process"];
      const [ending] = /\.mp[34]$/.exec(file) ?? [];
      if (ending && !process) return reply.sendFile(`sample${ending}`, media);
      reply.type("image/svg+xml").header("Cache-Control", "max-age=3600");
      return picture(file, process);
    });
  }
}
