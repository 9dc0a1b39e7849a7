import type {Question, QuestionOption} from '../../src/services/questionRecords.ts';

/** The question types by the names that stand in the texts. */
export const TYPE = {单选题: 1, 多选题: 2, 简答题: 3, 判断题: 4, 综合题: 7, 分录题: 8, 填空题: 9, 实务操作: 10} as const;
type TypeName = keyof typeof TYPE;
export const typeNames: Record<number, string> = Object.fromEntries(Object.entries(TYPE).map(([name, id]) => [id, name]));

export interface Remark {
  /** Picked by the teachers. */
  isPicked: boolean;
  nickname: string;
  content: string;
  replies: {nickname: string; content: string}[];
}
interface ReadQuestion {
  question: Question;
  /** The place of its knowledge point among the subject's, from 1. */
  point: number;
  remarks: Remark[];
}
interface SubjectText {
  points: {name: string; importance: number}[];
  chapters: {name: string; sections: {name: string; questions: ReadQuestion[]}[]}[];
}

/** A question as it stands in the text. */
interface Written {
  type: TypeName;
  stem: string[];
  options: string[];
  answer: string[];
  analysis: string[];
  videoID?: number;
  parts: Written[];
}

/** Lines become paragraphs; lines of "| a | b |" a table, and HTML stays as it is. */
export function html(lines: string[]): string {
  const cell = (text: string) => text.trim() || '&nbsp;';
  const row = (line: string, tag: string) => {
    const cells = line.split('|').slice(1, -1);
    return `<tr>${cells.map((text) => `<${tag}>${cell(text)}</${tag}>`).join('')}</tr>`;
  };
  return lines
    .filter(Boolean)
    .map((line, index, all) => {
      if (!line.startsWith('|')) return line.startsWith('<') ? line : `<p>${line}</p>`;
      const isFirst = !all[index - 1]?.startsWith('|');
      return `${isFirst ? '<table>' : ''}${row(line, isFirst ? 'th' : 'td')}${all[index + 1]?.startsWith('|') ? '' : '</table>'}`;
    })
    .join('');
}

/** "借：银行存款 100" as the app writes it: 借,银行存款,100. The account's own division stays in the analysis. */
const journalRow = (line: string) => {
  const [, side, account, amount] = /^(借|贷)：(.+) ([\d.]+)$/.exec(line.trim()) ?? [];
  if (!side) throw new Error(`No journal row: ${line}`);
  return [side, account?.split('——')[0], amount].join(',');
};

function optionsOf({type, options, answer}: Written): QuestionOption[] {
  const key = answer.join('');
  switch (type) {
    case '单选题':
    case '多选题':
      return options.map((content, index) => ({id: index + 1, content, isTrue: key.includes('ABCDE'.charAt(index)) ? 1 : 0}));
    case '判断题':
      return ['正确', '错误'].map((content, index) => ({id: index + 1, content, isTrue: (key === '√') === (index === 0) ? 1 : 0}));
    case '分录题':
      return [{id: 1, content: answer.map(journalRow).join(';')}];
    case '简答题':
    case '填空题':
      return [{id: 1, content: answer.join('\n')}];
    default:
      return [];
  }
}

function questionOf(written: Written, id: number): Question {
  const {type, stem, answer, analysis, videoID, parts} = written;
  // The app has no place of its own for these answers.
  const reference = type === '分录题' || type === '简答题' ? answer : [];
  return {
    id,
    questTypeID: TYPE[type],
    content: html(stem),
    answers: optionsOf(written),
    ...(parts.length > 0 && {subQuests: parts.map((part, index) => questionOf(part, id * 10 + index + 1))}),
    describe: {content: html([...reference, ...analysis]), videoID: videoID ?? 0},
  };
}

/**
 * Reads a subject's questions. They are written as a book of exercises prints them:
 * # chapter, ## section, ### knowledge point ★★★, then 【单选题】 stem, options, 答案：, 解析：, and 讨论：name：text.
 */
export function readSubject(text: string, subjectID: number): SubjectText {
  const subject: SubjectText = {points: [], chapters: []};
  const entries: {written: Written; place: ReadQuestion[]; point: number; remarks: Remark[]}[] = [];
  let written: Written | undefined;
  let lines: string[] = [];

  // A number is not broken at its thousands.
  const unbroken = text.replace(/(\d) (?=\d{3}(?!\d))/g, '$1\u00a0');
  for (const line of unbroken.split('\n').map((raw) => raw.trim())) {
    const [, mark, rest = ''] = /^(#{1,3} |【.+?】|（\d）【.+?】|[A-E]\. |答案：|解析：|视频：|精选：|讨论：|回复：)?(.*)$/.exec(line) ?? [];
    const entry = entries.at(-1);
    if (mark === undefined) lines.push(rest);
    else if (mark === '# ') subject.chapters.push({name: rest, sections: []});
    else if (mark === '## ') subject.chapters.at(-1)?.sections.push({name: rest, questions: []});
    else if (mark === '### ') subject.points.push({name: rest.replace(/ ?★+$/, ''), importance: rest.split('★').length - 1});
    else if (mark.endsWith('】')) {
      written = {type: mark.replace(/.*【|】/g, '') as TypeName, stem: [rest], options: [], answer: [], analysis: [], parts: []};
      lines = written.stem;
      if (mark.startsWith('（')) entry?.written.parts.push(written);
      else {
        const place = subject.chapters.at(-1)?.sections.at(-1)?.questions ?? [];
        entries.push({written, place, point: subject.points.length, remarks: []});
      }
    } else if (mark === '答案：' || mark === '解析：') {
      lines = (mark === '答案：' ? written?.answer : written?.analysis) ?? [];
      if (rest) lines.push(rest);
    } else if (mark === '视频：') {
      if (written) written.videoID = Number(rest);
    } else if (mark.endsWith('：')) {
      const [nickname = '', content = ''] = rest.split(/：(.*)/);
      if (mark === '回复：') entry?.remarks.at(-1)?.replies.push({nickname, content});
      else entry?.remarks.push({isPicked: mark === '精选：', nickname, content, replies: []});
    } else written?.options.push(rest);
  }

  entries.forEach(({written: read, place, point, remarks}, index) => {
    place.push({question: questionOf(read, subjectID * 1000 + index + 1), point, remarks});
  });
  return subject;
}
