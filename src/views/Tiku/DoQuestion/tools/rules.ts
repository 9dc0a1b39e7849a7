import {Entry} from '../../../../services/questionEnums';
import type {DoQuestionParams} from '../../params';
import {isSat} from '../engine/entries';

interface Shown {
  /** The whole list is a review. */
  allAnalysisMode: boolean;
  isAnalysisMode: boolean;
  startMemorizationMode: boolean;
}

/** The bar's middle button: it hands a paper in, or shows what is behind a question. */
export function mainTool(params: DoQuestionParams, {allAnalysisMode, isAnalysisMode, startMemorizationMode}: Shown) {
  if (params.entry === Entry.QuestionDayRecord) return undefined;
  if (isSat(params)) return '交卷';
  if (startMemorizationMode) return undefined;
  if (allAnalysisMode) return '重做';
  return isAnalysisMode ? '隐藏解析' : '查看解析';
}

/** What a button at the end of a list does. */
type EndAction = 'card' | 'home' | 'stay' | 'next' | 'report';
type EndButton = readonly [label: string, action: EndAction];

const senders: Record<string, string> = {StudyPlan: '学习计划', StudyPlayer: '录播课'};

/** The ways on after the last question: the quiet one, then the main one. */
export function endButtons({entry, chapterID, extra}: DoQuestionParams, isAllDone: boolean, hasNext: boolean): [EndButton?, EndButton?] {
  const card = ['查看答题卡', 'card'] as const;
  const home = ['返回题库', 'home'] as const;
  const next = (label: string) => (hasNext ? ([label, 'next'] as const) : undefined);
  switch (entry) {
    case Entry.Chapter:
    case Entry.AllErrorQuestion:
      return [isAllDone && chapterID !== 0 ? card : home, next('继续下一章')];
    case Entry.Section:
      return [isAllDone ? card : home, next('继续下一节')];
    case Entry.Knowledge:
      return [isAllDone ? card : ['继续答题', 'stay'], extra ? [`返回${senders[extra] ?? ''}`, 'next'] : next('下个知识点')];
    case Entry.EasyWrong:
      return [['回到题库首页', 'home']];
    case Entry.WrongRecord:
      return [['回到成绩单', 'report'], isAllDone ? card : ['继续练习', 'stay']];
    default:
      return [];
  }
}
