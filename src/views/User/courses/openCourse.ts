import {enterRecordLesson, navigationHelper} from '../../../navigation';

/** A card without a number opens nothing. */
export function openCourse(id: number | string | undefined, classroomID?: number | string): void {
  const courseID = Number(id);
  if (courseID > 0) void enterRecordLesson(classroomID === undefined ? {courseID} : {courseID, classroomID: Number(classroomID)});
}

/** For who has no course yet. */
export const toShop = {label: '去选课', onPress: () => navigationHelper.goMainTabWithName('Home')};
