/*
 * Keeps the answers of the first page in two layers: what the school has saved and, over it, what
 * was given since. A new answer shows at once and goes to `submitSave` with a function that lifts
 * it off again, so a refusal uncovers the school's value. Picked answers are sent straight away;
 * typed ones wait until the field is left, the app loses the foreground or the form closes. The
 * subjects have an upper layer of their own in `choice`.
 */
import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {AppState} from 'react-native';

import type {SavedApplication} from '../../../services/studyPlanRecords';
import type {ChooseItemResult} from '../enrolRoutes';
import type {Particulars} from './missing';
import {codeOf, labelOf, regionText, type OptionField} from './options';
import {chosenSubjects, storedChoice} from './subjects';
import type {useSaves} from './useSaves';

type Typed = 'name' | 'idCard';

/** The answers of the first page: what the school holds, under what the student has said since. */
export function useParticulars(saved: SavedApplication | undefined, submitSave: ReturnType<typeof useSaves>['submitSave']) {
  const {preparationExamInfo: exam = {}, studentInfo: student = {}} = saved ?? {};
  const [given, setGiven] = useState<Partial<Particulars>>({});
  const [choice, setChoice] = useState<ChooseItemResult>();
  // Holds only text not yet handed to `submitSave`. As a ref it is up to date even when the form
  // closes before another render.
  const typed = useRef<Partial<Record<Typed, string>>>({});

  // `given` is spread last and wins even with "", so a name the student has emptied stays empty
  // instead of falling back to the saved one.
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
  // Without a stored subject this is undefined rather than an empty choice, and `subjects` becomes
  // [].
  const selectList: ChooseItemResult | undefined =
    choice ?? (stored.selectItem.length ? {...stored, data: chosenSubjects(stored), target: 'preparationExamSubject', id: 8} : undefined);

  const show = (fields: Partial<Particulars>) => setGiven((current) => ({...current, ...fields}));
  // Removes the key altogether; a key left with undefined would still cover the school's value.
  const takeOff = (field: keyof Particulars) => setGiven(({[field]: _, ...others}) => others);
  /** What was typed goes to the school when its field is left, whichever way. */
  const saveTyped = () => {
    const fields = Object.entries(typed.current) as [Typed, string][];
    // Emptied before sending, so a blur followed by the form's closing doesn't send the same text
    // twice.
    typed.current = {};
    for (const [field, text] of fields) void submitSave(field, text, () => takeOff(field));
  };
  // The effect below runs once, yet through this it calls the `saveTyped` of the latest render.
  const onLeave = useEffectEvent(saveTyped);
  useEffect(() => {
    // The phone may end an app that the student has left for another.
    const states = AppState.addEventListener('change', (state) => state !== 'active' && onLeave());
    // Closing the form need not blur the field first, so the clean-up sends what is left.
    return () => {
      states.remove();
      onLeave();
    };
  }, []);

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
    pick(field: OptionField & keyof Particulars, label: string) {
      show({[field]: label});
      // The form keeps the word and the school gets the code: "第2次" goes out as 2.
      void submitSave(field, codeOf(field, label), () => takeOff(field));
    },
    pickCity([province = '', city = '']: string[]) {
      // The school gets both names even where they are equal: ["北京市","北京市"] is sent as a pair and
      // shows as "北京市".
      const pair = JSON.stringify([province, city]);
      show({preparationCity: regionText(pair)});
      void submitSave('preparationCity', pair, () => takeOff('preparationCity'));
    },
    /** The major's own screen has saved it. */
    setMajor: ({majorName}: {majorName: string}) => show({majorName}),
    setSelectList(chosen: ChooseItemResult) {
      setChoice(chosen);
      // Only the subjects' ids are sent. On a refusal the whole choice goes, and the stored
      // subjects show again.
      void submitSave('preparationExamSubject', chosen.selectItem, () => setChoice(undefined));
    },
  };
}
