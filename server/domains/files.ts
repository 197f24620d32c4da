/*
 * Answers uploads with the file's path; the common upload adds its name and a readable size.
 */
import { $baseUrl } from "@/api/baseUrl";
import { on } from "../api";

/**
 * Kilobytes round up, so 1 byte reads "1KB"; 1572864 bytes read "1.5MB".
 */
const sizeText = (bytes: number) =>
  bytes < 1024 * 1024 ? `${Math.ceil(bytes / 1024)}KB` : `${(bytes / 1024 / 1024).toFixed(1)}MB`;

export const handlers = [
  on($baseUrl.commonUploadFile).forUpload(({ file }) => ({
    code: 200,
    fileUrl: file.path,
    fileName: file.name,
    fileSiZe: sizeText(file.size),
  })),
  on($baseUrl.headPortrait).forUpload(({ file }) => file.path),
  on($baseUrl.getImage).forUpload(({ file }) => file.path),
  on($baseUrl.addPhotoBeforeImg).forUpload(({ file }) => file.path),
  on($baseUrl.upReplyFile).forUpload(({ file }) => file.path),
  on($baseUrl.sharePosterUpGraph).forUpload(({ file }) => file.path),
];
