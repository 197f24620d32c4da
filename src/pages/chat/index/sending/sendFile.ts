import { $baseUrl, $http, $upload } from "@/api";
import { phone } from "@/platform/phone";
import type { ChatFile, ChatItemType, UnsentMessage } from "@/types/chat";
import type { UploadResult } from "@/types/upload";
import { pictureQuality } from "./compression";

/** Ends a send with a text for the user. */
export class SendFailure extends Error {
  constructor(
    text: string,
    /** There is nothing left to send. */
    readonly isFinal = false,
  ) {
    super(text);
  }
}

const kinds: Partial<Record<ChatItemType, { type: ChatFile["type"]; folder: string }>> = {
  image: { type: 1, folder: "chat/file/" },
  video: { type: 2, folder: "chat/file/" },
  voice: { type: 3, folder: "chat/voice/" },
  file: { type: 4, folder: "chat/file/" },
};

function kindOf({ type }: UnsentMessage) {
  const kind = kinds[type];
  if (!kind) throw new SendFailure("本地发生错误:找不到要发送信息的类型");
  return kind;
}

async function compressed({ type, msg }: UnsentMessage): Promise<string> {
  if (type !== "image") return msg;
  try {
    const quality = pictureQuality(msg, await phone.files.size(msg));
    return quality ? await phone.media.compressImage(msg, quality) : msg;
  } catch {
    return msg;
  }
}

export async function uploadFile(item: UnsentMessage): Promise<UploadResult> {
  const { folder } = kindOf(item);
  if (!(await phone.files.exists(item.msg))) {
    throw new SendFailure("上传文件本地发生错误:上传缓存文件已被清除", true);
  }
  const form = { formData: { uploadUrl: folder } };
  const reply = await $upload($baseUrl.commonUploadFile, await compressed(item), form).catch(
    () => undefined,
  );
  if (reply?.code !== 200) throw new SendFailure("上传图片/视频/文件失败");
  return reply.data;
}

export const sendFile = (item: UnsentMessage, upload: UploadResult) =>
  $http($baseUrl.sendMsgFile, {
    chatTableId: item.chatTableId,
    type: kindOf(item).type,
    fileUrl: upload.fileUrl,
    fileSize: upload.fileSiZe,
    originalFilename: upload.fileName,
    isEmoImage: false,
    playBackTime: item.playBackTime,
    source: 1,
  });
