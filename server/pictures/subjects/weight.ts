/*
 * Draws the pictures about body weight and body measurements: level charts, rows of bodies or
 * signs, card backgrounds and a scale. The exported table pairs patterns for a picture's name with
 * functions, and the function of the first pattern that fits gives the drawing. Charts and rows
 * are described here as data and drawn by the helpers of `../bodies`. The two kinds of background
 * are SVG text put together here, with other drawings set into them; the white card head is built
 * once on loading, a celebration anew on each call.
 */
import { thing } from "../art";
import { body, people, scale, signs } from "../bodies";
import { bodyScale, type Drawing } from "../shapes";
import type { Pictures } from "../words";

/**
 * Sets a whole drawing into another as a nested `svg`, whose `viewBox` lets the inner shapes keep
 * their own coordinates. `x` and `y` are the top left corner, so the middle is half of `size`
 * further: `scaleHead` passes 231, 55 and 150, which gives 306 and 130, the centre of its circle.
 */
const part = (drawing: Drawing, x: number, y: number, size: number) =>
  `<svg x="${x}" y="${y}" width="${size}" height="${size}" viewBox="0 0 ${drawing.width} ${drawing.height}">${drawing.body}</svg>`;

/** The head of a card that goes on in white. */
const scaleHead: Drawing = {
  width: 612,
  height: 240,
  body: `<defs><linearGradient id="h" x2="0" y2="1"><stop stop-color="#c8f1e2"/><stop offset="1" stop-color="#fff"/></linearGradient></defs><path fill="url(#h)" d="M0 0h612v240H0z"/><circle cx="306" cy="130" r="96" fill="#fff" opacity=".7"/>${part(bodyScale, 231, 55, 150)}`,
};

/** For whoever has reached the target weight. A button covers its lower part. */
const celebration = (prize: string): Drawing => ({
  width: 612,
  height: 760,
  body: `<defs><linearGradient id="c" x2="0" y2="1"><stop stop-color="#ffe9b8"/><stop offset=".55" stop-color="#fff8e6"/><stop offset="1" stop-color="#fff"/></linearGradient></defs><path fill="url(#c)" d="M0 0h612v760H0z"/>${[30, 90, 150, 210, 270, 330].map((turn) => `<path d="M306 270L270 -60h72z" fill="#fff" opacity=".5" transform="rotate(${turn} 306 270)"/>`).join("")}${thing(prize, 186, 130, 240)}${thing("party-popper", 60, 330, 100)}${thing("confetti-ball", 452, 330, 100)}<g text-anchor="middle" font-family="sans-serif"><text x="306" y="490" font-size="50" font-weight="700" fill="#b25e00">恭喜达成目标体重</text><text x="306" y="548" font-size="28" fill="#8a6d3b">每一次坚持，都算数</text></g>`,
});

/**
 * Bounds stand between neighbouring levels, so there is one fewer than levels: here 24 parts 正常
 * from 超重. Keep both lists in the same order when a level is added.
 */
const bmi = () =>
  scale("BMI（中国标准）", "bar-chart", [
    {
      levels: [
        ["偏瘦", "low"],
        ["正常", "good"],
        ["超重", "high"],
        ["肥胖", "bad"],
      ],
      bounds: ["18.5", "24", "28"],
    },
  ]);

/**
 * The last pattern must stay last. It also fits `physical-weight`, because of the `-weight` at the
 * end, and would show a plain scale there in place of the BMI chart. It takes `weight-icon2` and
 * any name with `scale` in it, but not `confirm-origin-weight-bg`, which ends otherwise. The
 * patterns with `^` and `$` fit whole names, so that a short word like `body` doesn't catch the
 * pictures of other subjects.
 */
export const pictures: Pictures = [
  [/^(physical-report|human-body)$/, () => body("#8fdcc0")],
  [/^eight-levels$/, () => body("#d5fbe9")],
  [
    /^physical-age-pic$/,
    () =>
      people("同样的年龄，不同的身体", [
        { name: "身体年龄 28岁", says: "肌肉多，代谢旺", tone: "good", girth: 1 },
        { name: "身体年龄 45岁", says: "脂肪多，代谢慢", tone: "high", girth: 1.5 },
      ]),
  ],
  [
    /^body$/,
    () =>
      people("五种体型", [
        { name: "偏瘦型", says: "BMI低", tone: "low", girth: 0.75 },
        { name: "标准型", says: "都正常", tone: "good", girth: 1 },
        { name: "肌肉型", says: "脂肪少", tone: "good", girth: 1.2 },
        { name: "隐性肥胖", says: "脂肪多", tone: "high", girth: 1.15 },
        { name: "肥胖型", says: "都偏高", tone: "bad", girth: 1.55 },
      ]),
  ],
  [
    /^physical-visceralFat$/,
    () =>
      people("脂肪藏在哪里", [
        { name: "皮下脂肪多", says: "看得见，捏得着", tone: "high", girth: 1.5 },
        { name: "内脏脂肪多", says: "看不见，更危险", tone: "bad", girth: 1.2 },
      ]),
  ],
  [/^physical-(weight|bmi)$/, bmi],
  [
    /^physical-BodyFatRatio$/,
    () =>
      scale("体脂率（%）", "bar-chart", [
        {
          of: "女",
          levels: [
            ["偏低", "low"],
            ["标准", "good"],
            ["偏高", "high"],
            ["肥胖", "bad"],
          ],
          bounds: ["21", "28", "33"],
        },
        {
          of: "男",
          levels: [
            ["偏低", "low"],
            ["标准", "good"],
            ["偏高", "high"],
            ["肥胖", "bad"],
          ],
          bounds: ["11", "21", "26"],
        },
      ]),
  ],
  [
    /^physical-obesityDegree$/,
    () =>
      scale("肥胖度", "bar-chart", [
        {
          levels: [
            ["偏瘦", "low"],
            ["正常", "good"],
            ["超重", "high"],
            ["肥胖", "bad"],
          ],
          bounds: ["-10%", "10%", "20%"],
        },
      ]),
  ],
  [
    /^physical-water$/,
    () =>
      signs("水在身体里做什么", [
        { sign: "droplet", name: "运送营养" },
        { sign: "thermometer", name: "调节体温" },
        { sign: "recycling-symbol", name: "带走废物" },
      ]),
  ],
  [
    /^physical-metabolism$/,
    () =>
      signs("一天的热量用在哪里", [
        { sign: "anatomical-heart", name: "基础代谢 约65%" },
        { sign: "running-shoe", name: "活动 约25%" },
        { sign: "pot-of-food", name: "消化食物 约10%" },
      ]),
  ],
  [
    /^physical-boneWeight$/,
    () =>
      signs("让骨骼更结实", [
        { sign: "glass-of-milk", name: "一杯奶" },
        { sign: "sun", name: "晒太阳" },
        { sign: "footprints", name: "多走路" },
      ]),
  ],
  [/^confirm-origin-weight-bg$/, () => scaleHead],
  [/^reach-target-weight-bg$/, () => celebration("trophy")],
  [/^first-reach-target-bg$/, () => celebration("sports-medal")],
  [/(^|-)(weight|balance)(-?icon\d?)?$|vip-clock|scale/, () => bodyScale],
];
