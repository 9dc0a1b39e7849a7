/** What can be said of a plan and its head teacher. Each tag travels as its number. */
export interface EvaluationTag {
  tagIndex: number;
  tagTitle: string;
}
const numbered = (...titles: string[]): EvaluationTag[] => titles.map((tagTitle, place) => ({tagIndex: place + 1, tagTitle}));

export const evaluateTags = numbered('很好', '一般', '非常差');
const reasons: Record<number, EvaluationTag[]> = {
  1: numbered('时间合适', '课程/题目难度适中', '完全满足要求'),
  2: numbered('跟不上计划', '课程/题目难度不适合我', '计划太多/太少'),
  3: numbered('计划更新不及时', '课程重复或遗漏', '重难点课程无法衔接'),
};
/** Why the plan is judged so. */
export const reasonTags = (judgement: number): EvaluationTag[] => reasons[judgement] ?? [];

export const wishTags = numbered('修改每日学习时长', '修改学习科目', '增加题目/作业练习', '无');
/** Excludes all others. */
export const NO_WISH = 4;

const byStars = [
  [],
  numbered('完全没服务', '不回消息', '态度很差', '完全没督学'),
  numbered('消息回复不及时', '督学不到位', '态度一般'),
  numbered('消息及时回复', '督学很到位', '态度非常好'),
];
/** One and two stars share their tags, and three and four do. */
export const starGroup = (stars: number): number => Math.min(3, Math.max(0, Math.ceil(stars / 2)));
export const teacherTags = (stars: number): EvaluationTag[] => byStars[starGroup(stars)] ?? [];

/** The tags that a stored text such as "3,1" names, in the order of their table. */
export const storedTags = (tags: readonly EvaluationTag[], stored = ''): EvaluationTag[] => {
  const numbers = stored.split(',');
  return tags.filter(({tagIndex}) => numbers.includes(String(tagIndex)));
};
