import {xhr} from '../utils/request/clients';
import {post, type Ids} from '../utils/request/service';
import type {MigrationClassInfo} from './classRecords';

/** The class that the student left, and the one that he joined. */
export interface MigrationResult {
  class?: MigrationClassInfo;
  migrationClass?: MigrationClassInfo;
}

/** The way of students from a closed class into the one that takes its place. */
export const migrationApi = {
  /** Where the students of a closed class have gone. */
  checkMigrationClassroom: post<{title: string}, Ids<'id'>>(xhr, '/users/checkMigrationClassroom', ['id']),
  checkIsMigration: post<unknown, Ids<'id'>>(xhr, '/users/checkIsMigration', ['id']),
  /** Cannot be undone. */
  addMigrationCourse: post<unknown, Ids<'classroomId' | 'migrationId'>>(xhr, '/users/addMigrationCourse', ['classroomId', 'migrationId']),
  returnMigration: post<MigrationResult, Ids<'classId' | 'migrationId'>>(xhr, '/users/returnMigration', ['classId', 'migrationId']),
};
