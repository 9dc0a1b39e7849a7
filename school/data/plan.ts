/** Files that the head teacher adds to a plan. */
export const materials = [
  {id: 71, name: '分录速查表：存货与固定资产', info: 'PDF · 12 页'},
  {id: 72, name: '经济法基础 时间数字一页记', info: 'PDF · 6 页'},
  {id: 73, name: '坏账准备三步法 课堂笔记', info: 'PDF · 8 页'},
  {id: 74, name: '增值税税率对照表', info: 'PDF · 3 页'},
];

/** What the card of a finished day says. */
export const encouragements = [
  '把今天的知识点放进口袋，明天的你会更从容。',
  '坚持很难，但你今天又做到了一次。',
  '每一道弄懂的题，都是考场上的一份底气。',
  '慢一点没关系，你一直在往前走。',
  '下班后的这两个小时，正在悄悄改变你。',
];
