import {navigate} from '../../../navigation';
import {ExamType} from '../../../services/examEnums';
import {openOrOffer} from '../../../shared/study/access';
import {Toast} from '../../../utils/Toast';
import type {Shown} from './shown';
import type {SubjectInfo} from './subjectInfo';

/** A way into the question bank besides the menu. */
export interface Tile {
  name: string;
  title: string;
  picture: {day: number; night: number};
  /** For members. */
  isVip?: boolean;
  /** The student may use it. */
  userIsVip: boolean;
  click: () => void;
}

const pictures = {
  past: {day: require('../image/past.png') as number, night: require('../image/pastDark.png') as number},
  homework: {day: require('../image/homework.png') as number, night: require('../image/homeworkDark.png') as number},
  secret: {day: require('../image/secret.png') as number, night: require('../image/secretDark.png') as number},
  curated: {day: require('../image/curated.png') as number, night: require('../image/curatedDark.png') as number},
  custom: {day: require('../image/custom.png') as number, night: require('../image/customDark.png') as number},
};

/** Papers and homework that members have; `onLocked` answers all others. */
export function memberTiles({subjectID, examID, access, subject}: Shown, onLocked: () => void): Tile[] {
  const isMember = (level: number) => level > 2;
  const tile = (name: string, title: string, picture: Tile['picture'], open: () => void): Tile => ({
    name,
    title,
    picture,
    isVip: true,
    // Nobody is told to join while it is not known whether he has.
    userIsVip: access < 0 || isMember(access),
    click: () => void openOrOffer({subjectID, access, isEnough: isMember, open, offer: onLocked}),
  });
  return [
    tile('真题卷', '练习理念真题', pictures.past, () => navigate('PastExamPaper', {subjectID, type: ExamType.PastPaper})),
    tile('班级作业', '名师精选题目', pictures.homework, () => navigate('ClassHomework', {subjectID, examID})),
    tile('班级押题卷', '考前开放', pictures.secret, () => {
      if (subject?.isSprintOpen) navigate('TopSecretPaper', {subjectID, type: ExamType.SecertPaper});
      else Toast.show({text: '提示：考前开放，以通知为准'});
    }),
  ];
}

/** The chapters and papers that were put together for the student's class. */
export function classTiles({subjectID, categoryID, isFreeTrial}: Shown, {customChaptersList = [], customList = []}: SubjectInfo): Tile[] {
  return [
    ...customChaptersList.map(({name, title, is_vip, nice_chapter_config_id: niceChapterConfigId}) => ({
      name,
      title,
      picture: pictures.curated,
      isVip: is_vip === 1,
      userIsVip: true,
      click: () => navigate('Chapter', {subjectID, categoryID, name, niceChapterConfigId, isFreeTrial}),
    })),
    ...customList.map(({id, name, title, exam}) => ({
      name,
      title,
      picture: pictures.custom,
      userIsVip: true,
      click: () => navigate('CustomTestPaper', {subjectID, examList: exam, name, questionConfigId: id, type: ExamType.PastPaper}),
    })),
  ];
}

/** The shop's category of an exam; 0: what the shop recommends. */
export const goodsCategory = (examID: number): number => ({5617: 2, 216: 3, 7652: 4, 8832: 5, 8190: 6})[examID] ?? 0;
