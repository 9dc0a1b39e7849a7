/*
 * Loads the papers of one subject and type and hands them to PaperList, which shows and refreshes
 * them. `doneFirst` calls the loader once for each half, so a load costs two requests. A press
 * passes the gate before `openPaper` picks the screen.
 */
import type {ComponentProps} from 'react';

import {useParams} from '../../../hooks/useParams';
import {useRequest} from '../../../hooks/useRequest';
import type {ExamType} from '../../../services/examEnums';
import {Entry} from '../../../services/questionEnums';
import {tikuApi} from '../../../services/tikuApi';
import {doneFirst} from './doneFirst';
import {openPaper} from './openPaper';
import {PaperList} from './PaperList';

interface Props extends Pick<ComponentProps<typeof PaperList>, 'title' | 'empty'> {
  examType: ExamType;
  /** Decides whether a paper opens. */
  gate?: (open: () => void) => void;
}

/** A subject's papers of one type, with those that the student has done in front. */
export function SubjectPapers({examType, gate = (open) => open(), ...texts}: Props) {
  // Also the key of the list below: another subject remounts it, which drops the clean-up mode and
  // its ticks.
  const {subjectID = 0} = useParams<'ModelTestPaper'>();
  const papers = useRequest(
    () => doneFirst(async (hasDone) => (await tikuApi.mockExamList({subjectID, examType, hasDone})).examMockList),
    [subjectID, examType],
    {quietLater: true},
  );
  return (
    <PaperList
      {...texts}
      key={subjectID}
      papers={papers}
      handleOpen={(paper) => gate(() => openPaper(paper, {entry: Entry.ExamMock, type: examType, subjectID}))}
    />
  );
}
