import type {Question} from '../../src/services/questionRecords.ts';

/*
 * The rest of the school, which the students' results are measured against: each classmate always
 * answers a question in the same way.
 */
const COUNT = 400;
const everyone = Array.from({length: COUNT}, (_, number) => number);

/** Looks random, from 0 to 1, and never changes for the same two numbers. */
function chance(first: number, second: number): number {
  const mixed = Math.imul((first ^ (second * 0x9e3779b1)) >>> 0, 0x85ebca6b);
  return ((Math.imul(mixed ^ (mixed >>> 13), 0xc2b2ae35) ^ (mixed >>> 16)) >>> 0) / 2 ** 32;
}

/** The best know nine of ten easy questions. */
const isRight = (classmate: number, {id}: Question) => chance(id, classmate) < 0.5 + (0.6 * classmate) / COUNT - 0.25 * chance(id, -1);

/** How the classmates did on one question. */
export function siteFigures(question: Question): {answerCount: number; wrongCount: number; errorAnswer: string} {
  const asked = everyone.filter((classmate) => chance(classmate, question.id) < 0.9);
  const wrongOptions = (question.answers ?? []).flatMap(({isTrue}, index) => (isTrue === 0 ? ['ABCDE'.charAt(index)] : []));
  return {
    answerCount: asked.length,
    wrongCount: asked.filter((classmate) => !isRight(classmate, question)).length,
    errorAnswer: wrongOptions[Math.floor(chance(question.id, -2) * wrongOptions.length)] ?? '',
  };
}

/** The classmates' scores on a paper. */
export const classScores = (questions: Question[]): number[] =>
  everyone.map((classmate) => {
    return questions.filter((question) => isRight(classmate, question)).reduce((sum, {score = 0}) => sum + score, 0);
  });
