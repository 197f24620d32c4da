import { randomUUID } from "node:crypto";
import { mkdir, readFile, rm, writeFile } from "node:fs/promises";
import { tmpdir } from "node:os";
import { extname, join } from "node:path";
import fileServer from "@fastify/static";
import type { FastifyInstance, FastifyRequest } from "fastify";
import { refuse } from "./refusal";

/** Folders that the app may name for a file. */
const folders = [
  "chat/file/",
  "chat/voice/",
  "lossWeight/frontImage/",
  "lossWeight/laterImage/",
  "up/dynamic/",
  "up/match/",
  "up/reply/",
  "up/ridicule/",
  "up/weight/poster/",
];

/** What a browser may show in the app's own origin. */
const shown = "png jpg jpeg bmp gif webp mp4 m2v mkv webm mp3 wav m4a pdf txt".split(" ");
/** Everything else is only handed out to be kept, above all HTML and SVG, which could run scripts. */
const kept = "xls xlsx doc docx wps ppt pptx wmv zip rar html htm svg".split(" ");

export interface StoredFile {
  /** As the records name it. */
  path: string;
  /** The name that the file had on the phone. */
  name: string;
  size: number;
}

/** Made with the first file, and gone with the server. */
const root = join(tmpdir(), `tarvina-uploads-${randomUUID()}`);

/** Keeps the file of an upload under a name of our own. */
export async function storeUpload(request: FastifyRequest): Promise<StoredFile> {
  let folder = "";
  let file: { name: string; content: Buffer } | undefined;
  for await (const part of request.isMultipart() ? request.parts() : []) {
    if (part.type === "file") file = { name: part.filename, content: await part.toBuffer() };
    else if (part.fieldname === "uploadUrl") folder = String(part.value);
  }
  if (!file) throw refuse("没有收到文件");
  if (folder && !folders.includes(folder)) throw refuse("上传目录不存在");

  const ending = extname(file.name).slice(1).toLowerCase();
  const isKnown = shown.includes(ending) || kept.includes(ending);
  const name = `${folder}${randomUUID()}.${isKnown ? ending : "bin"}`;
  await mkdir(join(root, folder), { recursive: true });
  await writeFile(join(root, name), file.content);
  return { path: `/uploads/${name}`, name: file.name, size: file.content.length };
}

/** The path of an upload in this folder. An address from elsewhere would load on other phones. */
export function uploadedPath(address: string, folder = ""): string {
  const path = URL.canParse(address) ? new URL(address).pathname : address;
  const [, name = ""] = path.split(`/uploads/${folder}`);
  if (!/^[\w-]+\.\w+$/.test(name)) throw refuse("文件不存在");
  return `/uploads/${folder}${name}`;
}

const picturePath = /^\/uploads\/([\w/-]+\.(png|jpe?g|gif|webp|bmp))$/;

/** An uploaded picture as a data address, if the path is one's. */
export async function uploadedPicture(path: string): Promise<string | undefined> {
  const [, name, ending] = picturePath.exec(path) ?? [];
  if (!name) return undefined;
  const content = await readFile(join(root, name)).catch(() => undefined);
  return content && `data:image/${ending};base64,${content.toString("base64")}`;
}

export async function serveUploads(server: FastifyInstance) {
  server.addHook("onClose", () => rm(root, { recursive: true, force: true }));
  await server.register(fileServer, {
    root,
    prefix: "/uploads/",
    setHeaders(reply, path) {
      reply.header("X-Content-Type-Options", "nosniff");
      if (!shown.includes(extname(path).slice(1))) {
        reply.header("Content-Disposition", "attachment");
      }
    },
  });
}
