import {QuestionTypeEnum} from '../../../../services/questionEnums';
import {Storage} from '../../../../utils/storage/Storage';
import {Toast} from '../../../../utils/Toast';
import type {Question} from '../types';
import {getUserAnswerCorrect, isChoice} from './questionUtils';

/* Hints for new students: each shows a few times on a phone, and then never. */

const MISTAKES_TOLD = 'NumberOfErrors';
const POINTED_AT = 'ShowSubmitPromptBox';

const read = (key: string) => Storage.getStorageValue(key).catch(() => null);

/** Tells after the first four mistakes where they are collected. */
export async function tellMistake(question: Question): Promise<void> {
  if (!isChoice(question.questTypeID) || getUserAnswerCorrect(question) !== 'wrong') return;
  const told = Number.parseInt((await read(MISTAKES_TOLD)) ?? '0', 10);
  if (told > 3) return;
  await Storage.setStorageValue(MISTAKES_TOLD, String(told + 1));
  Toast.showNote({text: '啊哦~答错咯，错题将收录在’题库’-‘错题\n本’。抽空去做专项练习吧~'});
}

/** Whether to point at the button that hands in a multiple choice: for three questions, at the first option of each. */
export async function needsPointer({id, questTypeID, answers = []}: Question): Promise<boolean> {
  if (questTypeID !== QuestionTypeEnum.MultiChoice || answers.filter(({checked}) => checked).length !== 1) return false;
  const text = await read(POINTED_AT);
  const known = text ? text.split(',') : [];
  if (known.length >= 3 || known.includes(String(id))) return false;
  await Storage.setStorageValue(POINTED_AT, [...known, id].join(','));
  return true;
}
