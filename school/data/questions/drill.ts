/*
 * Generates single-choice calculation questions without any randomness, so the same count and
 * first id give the same questions. `drill` rotates through the builders in `tasks` and turns each
 * result into a `Question`.
 */
import type {Question} from '../../../src/services/questionRecords.ts';

interface Task {
  stem: string;
  right: number;
  wrong: [number, number, number];
  why: string;
}

/** The same three calculations with ever new figures, as a student drills them. */
const tasks: ((turn: number) => Task)[] = [
  (turn) => {
    const price = 20 + turn;
    // At turn 0: 20 × 0.95 ÷ 5 = 3.8.
    const yearly = (price * 0.95) / 5;
    return {
      stem: `一台设备原价 ${price} 万元，预计净残值率 5%，预计使用 5 年，采用年限平均法计提折旧。年折旧额为（　　）万元。`,
      right: yearly,
      wrong: [price / 5, yearly * 2, price * 0.95],
      why: `${price} × (1 − 5%) ÷ 5 = ${round(yearly)}（万元）。`,
    };
  },
  (turn) => {
    // `kept` cycles from 12 to 20 while `loss` grows from 40, so the right answer stays positive,
    // at least 28.
    const [loss, kept] = [40 + turn, 12 + (turn % 9)];
    return {
      stem: `年末应收账款的预期信用损失为 ${loss} 万元，计提前“坏账准备”科目有贷方余额 ${kept} 万元。应补提（　　）万元。`,
      right: loss - kept,
      wrong: [loss, loss + kept, kept],
      why: `应有 ${loss} 万元，已有 ${kept} 万元，补提 ${loss - kept} 万元。`,
    };
  },
  (turn) => {
    const sales = 100 + turn;
    return {
      stem: `某一般纳税人销售货物，不含税价款 ${sales} 万元，适用的增值税税率为 13%。应收取的价税合计为（　　）万元。`,
      right: sales * 1.13,
      wrong: [sales, sales * 0.13, sales * 1.17],
      why: `${sales} × (1 + 13%) = ${round(sales * 1.13)}（万元）。`,
    };
  },
];

/**
 * Removes floating-point tails, and trailing zeros through `Number`: "3.8000" becomes 3.8.
 */
const round = (value: number) => Number(value.toFixed(4));

/** Single-choice questions with ids from `firstID` on. */
export const drill = (count: number, firstID: number): Question[] =>
  Array.from({length: count}, (_, index) => {
    // The figures grow after a full round: index 7 uses the second builder with turn 2.
    const task = tasks[index % tasks.length]!(Math.floor(index / tasks.length));
    // Moves the right answer through the four places; index 7 puts it last. It is recognised later
    // by its value, so no wrong value may equal it.
    const values = task.wrong.toSpliced(index % 4, 0, task.right);
    return {
      id: firstID + index,
      questTypeID: 1,
      content: `<p>${task.stem}</p>`,
      answers: values.map((value, place) => ({id: place + 1, content: String(round(value)), isTrue: value === task.right ? 1 : 0})),
      describe: {content: `<p>${task.why}</p>`, videoID: 0},
    };
  });
