import type {DayHours} from '../../../services/studyPlanRecords';

type Table = Readonly<Record<number, string>>;

const studyTime = {1: '3小时以下', 2: '3到6小时', 3: '6小时以上'};

/** The codes of the application with their words. */
export const options = {
  sex: {1: '男', 2: '女'},
  preparationStatus: {1: '学生备考', 2: '在职备考', 3: '全职备考', 4: '宝妈备考'},
  preparationNum: {1: '第1次', 2: '第2次', 3: '第3次', 4: '第4次', 5: '第5次'},
  participateYearExam: {1: '是', 2: '否'},
  workdayStudyTime: studyTime,
  dayOffStudyTime: studyTime,
  educationLevelID: {1: '博士', 2: '硕士', 3: '本科', 4: '大专', 5: '高中', 6: '中专/中技', 7: '初中及以下'},
  obtainedCertificate: {100: '会计从业资格证书', 101: '初级会计资格证书'},
  /** The one table where 0 is an answer. */
  accountWorkYears: {1: '3年以内', 2: '3到6年', 3: '6年以上', 0: '未从事会计相关工作'},
} satisfies Record<string, Table>;
export type OptionField = keyof typeof options;

/** As the wheels offer them: by their codes, but education from below, and who has never worked last. */
export function optionList(field: OptionField): string[] {
  const words = Object.values(options[field]);
  if (field === 'educationLevelID') return words.reverse();
  return field === 'accountWorkYears' ? [...words.slice(1), ...words.slice(0, 1)] : words;
}

/** "" for a code that stands for no answer. */
export const labelOf = (field: OptionField, code: number | string | null | undefined): string =>
  code === '' || code == null ? '' : ((options[field] as Table)[Number(code)] ?? '');
export const codeOf = (field: OptionField, label: string): number =>
  Number(Object.entries(options[field]).find(([, word]) => word === label)?.[0]);

/** "浙江省 杭州市" of the stored pair; a city that is a province stands once. */
export function regionText(stored?: string): string {
  if (!stored || stored === '0') return '';
  try {
    return [...new Set(JSON.parse(stored) as string[])].join(' ');
  } catch {
    return '';
  }
}

const weekdays = [
  ['周一', 'monday'],
  ['周二', 'tuesday'],
  ['周三', 'wednesday'],
  ['周四', 'thursday'],
  ['周五', 'friday'],
  ['周六', 'saturday'],
  ['周日', 'sunday'],
] as const;
type Stored = Partial<Record<DayHours[number]['key'], number | string>>;

/** Whole hours from Monday to Sunday. */
export const dayHoursOf = (stored: Stored): DayHours =>
  weekdays.map(([title, key]) => ({title, key, value: parseInt(String(stored[key]), 10) || 0}));
export const hasHours = (days: DayHours): boolean => days.some(({value}) => value > 0);
export const hoursText = ({title, value}: DayHours[number]): string => `${title}·${value}小时`;
