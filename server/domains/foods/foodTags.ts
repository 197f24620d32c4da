/*
 * Runs a food's nutrients through a table of rules and returns a tag with an explanation for each
 * aim that the food suits or harms.
 */
import type { FoodTag, Nutrients } from "@/types/food";

/**
 * A missing value counts as 0, so it passes an upper limit such as that for heat but fails a lower
 * one.
 */
const known = (value: number | null | undefined) => value ?? 0;

/** An aim, with what speaks for the food and what against it. */
type Rule = [
  aim: string,
  good: (food: Nutrients) => boolean,
  praise: string,
  bad: (food: Nutrients) => boolean,
  warning: string,
];

/**
 * The limits use the stored units: 15000 for protein is 15 g.
 */
const rules: Rule[] = [
  [
    "减重",
    ({ heat }) => known(heat) <= 110,
    "热量低，减重期间可以放心吃。",
    ({ heat }) => known(heat) >= 300,
    "热量高，减重期间少吃或不吃。",
  ],
  [
    "增肌",
    ({ protein }) => known(protein) >= 15000,
    "富含优质蛋白质，运动后吃有助于肌肉恢复。",
    () => false,
    "",
  ],
  [
    "孕期",
    ({ folicAcid }) => known(folicAcid) >= 0.04,
    "叶酸含量较高，适合备孕和孕期的妈妈。",
    () => false,
    "",
  ],
  [
    "三高",
    ({ dietaryFiber, sodium }) => known(dietaryFiber) >= 1200 && known(sodium) < 30,
    "钠含量低，膳食纤维丰富，有助于稳定血压和血脂。",
    ({ cholesterol, sodium }) => known(cholesterol) > 180 || known(sodium) > 200,
    "胆固醇或钠含量较高，血压、血脂偏高的人每天不要超过一份。",
  ],
  [
    "便秘",
    ({ dietaryFiber }) => known(dietaryFiber) >= 1500,
    "膳食纤维丰富，配合足量饮水可以促进肠道蠕动。",
    () => false,
    "",
  ],
];

export const tagsOf = (food: Nutrients): FoodTag[] =>
  rules.flatMap(([labelName, isGood, praise, isBad, warning]) => {
    // Praise is tested first, so a food that meets both tests is only praised; one that meets
    // neither gets no tag for that aim.
    if (isGood(food)) return { labelName, explain: praise };
    return isBad(food) ? { labelName, explain: warning } : [];
  });
