import type {PaperListItem} from '../../src/services/tikuRecords.ts';
import type {Asked} from '../endpoint.ts';
import {notebook} from './asked.ts';
import type {Paper} from './catalog.ts';

/** A paper counts as done once it has been handed in, or practised and not cleared since. */
export function hasDone(asked: Asked, {id}: Paper): boolean {
  const isHandedIn = asked.state.bank.handedIn.some(({uid, paperID}) => uid === asked.student?.info.uid && paperID === id);
  return isHandedIn || notebook(asked).practisedPapers.has(id);
}

export const paperItem = (asked: Asked, paper: Paper): PaperListItem => {
  const {id, name, examType, answerType} = paper;
  return {id, name, examType, answerType, hasDone: hasDone(asked, paper) ? 1 : 0};
};
