import {
  $upload,
  messageOf,
  RequestFailure,
  type ApiEndpoint,
  type ReplyOf,
  type UploadForm,
} from "@/api";
import { hideLoading, showLoading } from "@/platform/overlays";
import { phone, type MediaService } from "@/platform/phone";
import { showToast } from "./toast";

type PictureChoice = Parameters<MediaService["pickImages"]>[0];

/**
 * Lets the user pick pictures and uploads them. Gives what the server answers to each, the first
 * to arrive first; null when nothing was picked or not all of them arrived.
 */
export async function uploadFile<Endpoint extends ApiEndpoint>(
  endpoint: Endpoint,
  {
    count = 1,
    sizeType = ["compressed"],
    sourceType = ["album", "camera"],
    ...form
  }: Partial<PictureChoice> & UploadForm = {},
): Promise<ReplyOf<Endpoint>[] | null> {
  const picked = await phone.media.pickImages({ count, sizeType, sourceType }).catch(() => null);
  if (!picked?.length) return null;
  showLoading({ title: "图片上传中", mask: true, outlivesToasts: true });
  const arrived: ReplyOf<Endpoint>[] = [];
  await Promise.all(
    picked.map(async (path) => {
      const answer = await upload(endpoint, path, form);
      if (answer !== null) arrived.push(answer);
    }),
  );
  hideLoading();
  return arrived.length === picked.length ? arrived : null;
}

/** Null when the file didn't arrive, which the user is told. */
async function upload<Endpoint extends ApiEndpoint>(
  endpoint: Endpoint,
  path: string,
  form?: UploadForm,
): Promise<ReplyOf<Endpoint> | null> {
  const reply = await send(endpoint, path, form, "上传图片/视频失败").catch(() => null);
  if (reply?.code === 200) return reply.data;
  if (reply) showToast(messageOf(reply.data));
  return null;
}

/** Uploads a local file; rejects when it didn't arrive, with the server's words if it has any. */
export async function uniUpload<Endpoint extends ApiEndpoint>(
  endpoint: Endpoint,
  path: string,
  form?: UploadForm,
): Promise<ReplyOf<Endpoint>> {
  const reply = await send(endpoint, path, form, "上传图片/视频/文件失败");
  if (reply.code !== 200) throw new RequestFailure(messageOf(reply.data));
  return reply.data;
}

async function send<Endpoint extends ApiEndpoint>(
  endpoint: Endpoint,
  path: string,
  form: UploadForm | undefined,
  failureText: string,
) {
  try {
    return await $upload(endpoint, path, form);
  } catch (failure) {
    showToast(failureText);
    throw failure;
  }
}
