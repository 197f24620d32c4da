import { phone } from "@/platform/phone";

/** Pixels to one px: sharp on a poster too. */
const SCALE = 3;

/** A local picture file of an SVG, on white. */
export async function pictureOf(svg: string, width: number, height: number): Promise<string> {
  const image = new Image();
  image.src = svg;
  await image.decode();
  const canvas = document.createElement("canvas");
  canvas.width = width * SCALE;
  canvas.height = height * SCALE;
  const pen = canvas.getContext("2d");
  if (pen) {
    pen.fillStyle = "#fff";
    pen.fillRect(0, 0, canvas.width, canvas.height);
    pen.drawImage(image, 0, 0, canvas.width, canvas.height);
  }
  return phone.media.drawnImage(canvas);
}
