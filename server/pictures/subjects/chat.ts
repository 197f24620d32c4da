import { emoji } from "../emoji";
import { badge, doorSign, type Drawing, icon, object } from "../shapes";
import type { Pictures } from "../words";

function emojiPicture(place: number): Drawing {
  const name = emoji[place - 1] ?? "slightly-smiling-face";
  return /^\p{Script=Han}$/u.test(name) ? doorSign(name) : object(name);
}

/** Sound that leaves a mouth: to the right for others, to the left for the user. */
function sound({ isOwn, isPlaying }: { isOwn: boolean; isPlaying: boolean }): Drawing {
  const beat = (place: number) =>
    isPlaying
      ? `<animate attributeName="opacity" values="0;1;1" keyTimes="0;${place / 3};1" calcMode="discrete" dur="1s" repeatCount="indefinite"/>`
      : "";
  const arcs = [14, 32, 50].map(
    (radius, place) =>
      `<path d="M${22 + radius * 0.7} ${48 - radius * 0.7}a${radius} ${radius} 0 0 1 0 ${radius * 1.4}">${place ? beat(place) : ""}</path>`,
  );
  const turn = isOwn ? ' transform="matrix(-1 0 0 1 96 0)"' : "";
  return {
    width: 96,
    height: 96,
    body: `<g fill="none" stroke="${isOwn ? "#fff" : "#4a5450"}" stroke-width="9" stroke-linecap="round"${turn}>${arcs.join("")}</g>`,
  };
}

const streets: Drawing = {
  width: 402,
  height: 156,
  body: `<path fill="#e9f0ec" d="M0 0h402v156H0z"/><path fill="#cfe9d8" d="M20 14h92v50H20zM270 96h110v60H270z"/><path fill="#cfe4f5" d="M0 118c60-26 110 22 170 38H0z"/><path d="M0 84l402-22M146 0l26 156M260 0l-14 156M0 24l402-30" stroke="#fff" stroke-width="12"/><g transform="translate(201 66)"><path d="M0 30C-22 4-22-26 0-26S22 4 0 30z" fill="#e5484d"/><circle cy="-6" r="8" fill="#fff"/></g>`,
};

export const pictures: Pictures = [
  [/^emoji_\d+$/, (name) => emojiPicture(Number(name.slice(6)))],
  [
    /^audio-(icon|play-icon|rigth-icon|right-play)$/,
    (name) => sound({ isOwn: name.includes("rig"), isPlaying: name.includes("play") }),
  ],
  [/^location-img$/, () => streets],
  [/^chat-video-play-icon$/, () => badge("play", "rgb(0 0 0 / .45)")],
  [/^ChatList_Empty$/, () => object("potted-plant")],
  [/^chat-clear-icon-white$/, () => icon("brush-cleaning", "#fff")],
];
