import { readFile } from "node:fs/promises";
import { fileURLToPath } from "node:url";
import fileServer from "@fastify/static";
import type { FastifyInstance } from "fastify";

/** Short films, each with its first frame beside it. */
const root = fileURLToPath(new URL("./media/clips", import.meta.url));
const path = /^\/up\/clip\/([a-z]+)\.(mp4|jpg)$/;

/** The first frame of a film of ours, as a file of the folder. */
const frameOf = (address: string): string | undefined => {
  const [, name] = path.exec(address) ?? [];
  return name && `${name}.jpg`;
};

/** The same as a data address. */
export async function framePicture(address: string): Promise<string | undefined> {
  const frame = frameOf(address);
  const content = frame && (await readFile(`${root}/${frame}`).catch(() => undefined));
  return content && `data:image/jpeg;base64,${content.toString("base64")}`;
}

export async function serveClips(server: FastifyInstance) {
  server.addHook<{ Querystring: { "x-oss-process"?: string } }>(
    "onRequest",
    async (request, reply) => {
      const frame = frameOf(request.url.split("?")[0] ?? "");
      if (frame && request.query["x-oss-process"]?.startsWith("video/")) {
        return reply.sendFile(frame, root);
      }
    },
  );
  await server.register(fileServer, { root, prefix: "/up/clip/", decorateReply: false });
}
