import {useEffect, useEffectEvent, useRef, useState} from 'react';

import type {SavedApplication} from '../../../services/studyPlanRecords';
import type {ChooseItemResult} from '../enrolRoutes';
import type {Particulars} from './missing';
import {codeOf, labelOf, regionText, type OptionField} from './options';
import {chosenSubjects, storedChoice} from './subjects';
import type {useSaves} from './useSaves';

type Typed = 'name' | 'idCard';
interface Since {
  version: number;
  given: Partial<Particulars>;
  choice?: ChooseItemResult;
}

/** The answers of the first page: what the school holds, under what the student has said since. */
export function useParticulars(saved: SavedApplication | undefined, submitSave: ReturnType<typeof useSaves>, version: number) {
  const {preparationExamInfo: exam = {}, studentInfo: student = {}} = saved ?? {};
  const [since, setSince] = useState<Since>({version, given: {}});
  const {given, choice} = since.version === version ? since : {given: {}, choice: undefined};
  const typed = useRef<Partial<Record<Typed, string>>>({});

  const answers: Particulars = {
    name: student.name ?? '',
    idCard: student.idCard ?? '',
    educationLevelID: labelOf('educationLevelID', student.educationLevelID),
    majorName: student.majorName ?? '',
    preparationNum: labelOf('preparationNum', exam.preparationNum),
    accountWorkYears: labelOf('accountWorkYears', exam.accountWorkYears),
    preparationCity: regionText(exam.preparationCity),
    ...given,
  };
  const stored = storedChoice(exam.preparationExamSubject);
  const selectList: ChooseItemResult | undefined =
    choice ?? (stored.selectItem.length ? {...stored, data: chosenSubjects(stored), target: 'preparationExamSubject', id: 8} : undefined);

  const change = (next: (current: Since) => Partial<Since>) =>
    setSince((before) => {
      const current = before.version === version ? before : {version, given: {}};
      return {...current, ...next(current)};
    });
  const show = (fields: Partial<Particulars>) => change((current) => ({given: {...current.given, ...fields}}));
  /** What was typed goes to the school when its field is left, whichever way. */
  const saveTyped = () => {
    const {name, idCard} = typed.current;
    typed.current = {};
    if (name !== undefined) void submitSave('name', name);
    if (idCard !== undefined) void submitSave('idCard', idCard);
  };
  const onClose = useEffectEvent(saveTyped);
  useEffect(() => () => onClose(), []);

  return {
    answers,
    selectList,
    subjects: selectList ? chosenSubjects(selectList) : [],
    mayType: Boolean(saved) && !student.isLocked,
    saveTyped,
    type(field: Typed, text: string) {
      typed.current[field] = text;
      show({[field]: text});
    },
    pick(field: OptionField, label: string) {
      show({[field]: label});
      void submitSave(field, codeOf(field, label));
    },
    pickCity([province = '', city = '']: string[]) {
      const pair = JSON.stringify([province, city]);
      show({preparationCity: regionText(pair)});
      void submitSave('preparationCity', pair);
    },
    /** The major's own screen has saved it. */
    setMajor: ({majorName}: {majorName: string}) => show({majorName}),
    setSelectList(chosen: ChooseItemResult) {
      change(() => ({choice: chosen}));
      void submitSave('preparationExamSubject', chosen.selectItem);
    },
  };
}
