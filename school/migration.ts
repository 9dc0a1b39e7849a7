/*
 * Lets a student move from a closed class to one of the classes it leads to. The list offers the
 * targets, the add route checks and records the move in state.moves, and the remaining routes
 * describe the two classes or name the one moved to.
 */
import type {MigrationClassInfo} from '../src/services/classRecords.ts';
import type {MigrationResult} from '../src/services/migrationApi.ts';
import {classOf, migrationClass} from './classes.ts';
import {refuse, signedIn, type Endpoints} from './endpoint.ts';
import {classesOf, movedTo} from './study/owned.ts';

/** The way out of a closed class. */
export const migration: Endpoints = {
  'GET /api/v1/edu/class/:id/migrateList': (asked): MigrationClassInfo[] =>
    (classOf(asked.path.id).movesTo ?? refuse(404, '班级已过期')).map((id) => migrationClass(asked, classOf(id))),
  'POST /api/v1/users/addMigrationCourse'(asked) {
    const {uid} = signedIn(asked).info;
    const [from, to] = [classOf(asked.body.classroomId), classOf(asked.body.migrationId)];
    // The check on ownership compares objects, not ids, so classesOf and classOf have to hand out
    // the same ones. Both refusals must end the request before the move is pushed.
    if (!classesOf(asked).includes(from) || !from.movesTo?.includes(to.id)) refuse(403, '该班级不能迁移');
    if (movedTo(asked, from)) refuse(400, '您已经迁移过班级');
    asked.state.moves.push({uid, from: from.id, to: to.id});
  },
  'POST /api/v1/users/returnMigration': (asked): MigrationResult => ({
    class: migrationClass(asked, classOf(asked.body.classId)),
    migrationClass: migrationClass(asked, classOf(asked.body.migrationId)),
  }),
  'POST /api/v1/users/checkMigrationClassroom': (asked): {title: string} => ({
    title: (movedTo(asked, classOf(asked.body.id)) ?? refuse(404, '该班级没有迁移')).title,
  }),
};
