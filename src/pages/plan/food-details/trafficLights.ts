/** By the code that the server gives a food. */
export const trafficLights = [
  {
    name: "绿灯食物",
    label: "推荐",
    colour: "#22bfa3",
    description:
      "代表在膳食指南推荐的范围内可以每天足量吃的食物，绝大部分的蔬菜水果、粗细粮、奶制品以及低脂肪的肉类都是绿灯食物。",
  },
  {
    name: "黄灯食物",
    label: "适量",
    colour: "#ffc520",
    description: "代表食物营养质量良好，可以每天适量吃，部分热量不高的饮料、点心属于黄灯食物。",
  },
  {
    name: "红灯食物",
    label: "少吃",
    colour: "#ff2f2f",
    description:
      "代表要限量吃、食物可能对人体健康有不利的因素（如高油、高盐、高糖食物），过高摄入会增加发生疾病的风险的食物，主要包括各类高热量的零食、甜点。",
  },
] as const;

const [green, yellow, red] = trafficLights;
export const explainedLights = [green, red, yellow];
