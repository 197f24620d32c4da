import { $baseUrl, $upload, messageOf } from "@/api";
import { endsSignIn, neverSent } from "@/api/replyRules";
import { phone } from "@/platform/phone";
import { showToast } from "./ults/toast";

interface UploadRules {
  /** Where the object store keeps the files, such as "up/match/". */
  folder: string;
  /** What the toast of a failure begins with. */
  failure: string;
  /** What stands before the server's words for a file that it refuses. */
  refusal?: string;
}

/**
 * For a form whose files are sent before it. Gives their addresses in the order of the paths; null,
 * and a toast, when one of them fails. The next try sends only what is still missing.
 *
 *     const files = ref<PickedFile[]>([]); // <PickedMedia v-model="files" :max="9" />
 *     const upload = createUploads({ folder: "up/reply/", failure: "上传文件时发生错误:" });
 *
 *     const urls = await upload(files.value.map(({ url }) => url));
 *     if (!urls) return;
 */
export function createUploads({ folder, failure, refusal = "promise发生错误:" }: UploadRules) {
  const sent = new Map<string, Promise<string>>();

  async function send(path: string): Promise<string> {
    const form = { formData: { uploadUrl: folder } };
    const reply = await $upload($baseUrl.commonUploadFile, path, form);
    if (endsSignIn(reply)) throw neverSent();
    if (reply.code !== 200) throw new Error(refusal + messageOf(reply.data));
    return reply.data.fileUrl;
  }

  function addressOf(path: string): Promise<string> {
    if (!phone.files.isLocal(path)) return Promise.resolve(path);
    const upload = sent.get(path) ?? send(path);
    sent.set(path, upload);
    upload.catch(() => sent.delete(path));
    return upload;
  }

  return (paths: string[]): Promise<string[] | null> =>
    Promise.all(paths.map(addressOf)).catch((reason) => {
      showToast(failure + (reason instanceof Error ? reason.message : String(reason)));
      return null;
    });
}
