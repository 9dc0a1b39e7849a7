import {AppSet} from '../../../host/AppSet';
import {navigationHelper} from '../../../navigation';
import type {StudyClassEntry} from '../../../services/classRecords';
import {courseApi} from '../../../services/courseApi';
import {harmless} from '../../../utils/harmless';
import {Toast} from '../../../utils/Toast';
import {open} from './menu';
import type {SubjectTab} from './SubjectTab';

/** Handouts and lives belong to a class, and a subject may have several: then the student says which. */
async function withClass(tab: SubjectTab, choice: {origin: 1 | 2; tabActive?: number}, act: (only: StudyClassEntry) => void): Promise<void> {
  const {selectedCategory, selectedSubject} = tab.state;
  const [exam_type, subject_id] = [selectedCategory?.examID ?? 0, selectedSubject?.subjectID ?? 0];
  // Until the answer nothing else can be chosen, which it would not fit.
  navigationHelper.showLoading();
  const classes: unknown = await courseApi
    .postAllStudyClass(exam_type, subject_id)
    .catch(harmless)
    .finally(navigationHelper.hideLoading);
  const [only, ...others] = Array.isArray(classes) ? (classes as StudyClassEntry[]) : [];
  if (!only) Toast.showNote({text: '请求班级列表失败！'});
  else if (others.length) open('HandoutMaterialsSelectTheClass', {...choice, exam_type, subject_id});
  else act(only);
}

export const handleClickHandoutMaterials = (tab: SubjectTab): Promise<void> =>
  withClass(tab, {origin: 1}, ({group_id: groupId, service_class_id: classroomId}) => {
    if (classroomId && groupId) void AppSet.goGroupFilesPage?.({groupId, classroomId, classroomType: 2});
    else Toast.showNote({text: '当前班级暂无讲义资料哦～'});
  });

/** `tabActive`: 0 lives, 1 replays. */
export const goLatelyLive = (tab: SubjectTab, tabActive = 0): Promise<void> =>
  withClass(tab, {origin: 2, tabActive}, ({id: classId}) => open('LiveAndBackList', {classId, tabActive}));
