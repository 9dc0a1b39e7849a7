/*
 * Shows homework as month cards under year headings, from one of two requests. With a `classID`
 * the class's list is fetched across all subjects, otherwise the list of one subject. If the
 * student may choose, useSubjectChoice has to yield a subject before homework is requested, and
 * each new choice requests it again. A pressed paper goes to openPaper with the subject in force
 * at that moment.
 */
import {SectionList, Text} from 'react-native';

import {Boundary} from '../../../components/Boundary';
import {createStyles} from '../../../components/createStyles';
import Linkage from '../../../components/linkage';
import {LoadState} from '../../../components/LoadState';
import {Page} from '../../../components/Page';
import {shades} from '../../../components/shades';
import {useFresh} from '../../../hooks/useFresh';
import {useParams} from '../../../hooks/useParams';
import {useRequest} from '../../../hooks/useRequest';
import {examApi} from '../../../services/examApi';
import {ExamType, HomeworkType} from '../../../services/examEnums';
import {Entry} from '../../../services/questionEnums';
import {TikuEmpty} from '../components/tikuComponents';
import {doneFirst} from '../papers/doneFirst';
import {openPaper} from '../papers/openPaper';
import {HomeworkCard} from './HomeworkCard';
import {getMonthData} from './months';
import {useSubjectChoice} from './useSubjectChoice';

const ALL_SUBJECTS = -1;

/** The homework that teachers have set for a class, or for a subject that the student may choose here. */
export default function ClassHomework() {
  const styles = useStyles();
  const {subjectID: given = 0, examID, classID, ...asked} = useParams<'ClassHomework'>();
  // A link may say 1 or 0.
  const canSelected = Boolean(Number(asked.canSelected));
  // `given` is only a wish: if its id isn't among the loaded subjects, the first subject of the
  // first edition takes its place.
  const {subjects, subject, menus} = useSubjectChoice(examID, given, canSelected);
  // True while the subjects load, and also if the exam turns out to have none. Homework then stays
  // unrequested, so no list is fetched for a subject that is about to be replaced.
  const isChoosing = canSelected && !subject;
  // Without a choice the subjects are never requested, so `subject` is undefined and the given id
  // counts.
  const subjectID = subject?.id ?? given;

  const homework = useRequest(
    () =>
      doneFirst(async (hasDone) => {
        const half = {hasDone, homeworkType: HomeworkType.All};
        // Both requests share `half`, yet name the subject differently: `subjectId` for a class,
        // `subjectID` otherwise.
        const {list} = await (classID
          ? examApi.getClassHomeWorkList({...half, id: classID, subjectId: ALL_SUBJECTS})
          : examApi.getHomeWorkList({...half, subjectID}));
        return list;
      }),
    [classID, subjectID],
    {enabled: !isChoosing, quiet: true},
  );
  // Refreshes the request that the page is waiting for, the same one whose LoadState fills the
  // empty list below.
  useFresh(isChoosing ? subjects.reload : homework.reload);

  // Without data getMonthData gets an empty array and returns no sections, so the list falls to
  // its empty component, which covers loading as well as a list that is really empty.
  return (
    <Page isFixed title="班级作业">
      {canSelected && subject && <Linkage {...menus} />}
      <SectionList
        sections={getMonthData(homework.data ?? [])}
        keyExtractor={({month}) => String(month)}
        stickySectionHeadersEnabled
        contentContainerStyle={styles.list}
        renderSectionHeader={({section}) => <Text style={styles.year}>{`${section.title}年`}</Text>}
        ListEmptyComponent={
          <LoadState {...(isChoosing ? subjects : homework)}>
            <TikuEmpty title="暂无班级作业" subTitle="暂无新的班级作业，等待老师给你添加吧.." background="transparent" />
          </LoadState>
        }
        renderItem={({item}) => (
          <Boundary of={item}>
            <HomeworkCard
              data={item}
              handleRedirect={(paper) => openPaper(paper, {entry: Entry.ClassHomework, type: ExamType.Homework, subjectID})}
            />
          </Boundary>
        )}
      />
    </Page>
  );
}

/**
 * `flexGrow` lets the empty state fill the screen. The year has the page's colour behind it
 * because it sticks while cards scroll beneath.
 */
const useStyles = createStyles({
  list: {flexGrow: 1, gap: 10, paddingHorizontal: 15, paddingBottom: 40},
  year: {paddingTop: 14, paddingBottom: 6, fontSize: 16, lineHeight: 22, fontWeight: '600', color: shades.text, backgroundColor: shades.page},
});
