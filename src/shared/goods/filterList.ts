/** The kinds of products: how each is called, what the school calls it, and the colours of its tag. */
export const filterList = [
  {title: '系统班', productType: 1, colors: ['#388CFF', '#2770FF']},
  {title: '题库与教材', productType: 2, colors: ['#EB6637', '#FF4E43']},
  {title: '学习套餐', productType: 3, colors: ['#FF9708', '#FF8014']},
] as const;

/** The place of the study packages. */
export const PACKAGES = 2;
