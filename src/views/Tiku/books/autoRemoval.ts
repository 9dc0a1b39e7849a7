const NEVER = 99_999;

/** After how many right answers a question leaves the wrong-question book. */
export const autoRemoveOptions = [
  {title: '不移除', rightNum: NEVER},
  {title: '做对1次', rightNum: 1},
  {title: '做对2次', rightNum: 2},
  {title: '做对3次', rightNum: 3},
  {title: '做对4次', rightNum: 4},
  {title: '做对5次', rightNum: 5},
] as const;

const [never, usual] = autoRemoveOptions;

/** Where the wheel starts. Older settings say "never" by 0. */
export const chosenTitle = (rightNum?: number): string =>
  rightNum === 0 ? never.title : (autoRemoveOptions.find((option) => option.rightNum === rightNum) ?? usual).title;

export const rightNumOf = (title?: string): number => (autoRemoveOptions.find((option) => option.title === title) ?? usual).rightNum;
