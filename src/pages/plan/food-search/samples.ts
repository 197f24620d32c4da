export const popularWords = ["大豆", "牛奶", "苹果", "猪肉", "牛肉", "坚果", "荔枝"];

export const sortTabs = ["常见", "热量", "蛋白质"];
export const sortRows = Array.from({ length: 4 }, () => ["脂肪", "膳食纤维", "碳水化合物"]);

export const foundFoods = Array.from({ length: 6 }, () => ({ name: "牛肉包子", heat: 123 }));
