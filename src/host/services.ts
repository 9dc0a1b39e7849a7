import type {CustomerServiceInfo} from './AppSet';
import {hostModule} from './hostModule';

/** iOS: the customer-service chat. Without it the chat doesn't open. */
export const PLMQMCustomerServer = hostModule<{
  CustomerServerJump(info: CustomerServiceInfo): void;
}>('PLMQMCustomerServer');

/** The download centre for a file that somebody shared. Without it the link to one opens nothing. */
export const SourcesDownloadModule = hostModule<{
  openSourceFileDownload(file: {id: string | number; checkCode: string}): void;
}>('SourcesDownloadModule');

/** Sends the video-watching times that the host has queued for a user. Without it the school doesn't get them. */
export const LearnTimeModule = hostModule<{
  uploadAllWaitUpdateVideoInfos(uid: string): void;
}>('LearnTimeModule');

/** The usage statistics. Without it nothing is counted. */
export const UMUserCustomActionCollection = hostModule<{
  UMUserCustomAction(event: string, label: string): void;
  studyPageButtonClick(event: string): void;
  tikuQuicklySwitchQuestions(text: string): void;
}>('UMUserCustomActionCollection');

/** The bonus-point mall. Without it the mall doesn't open. */
export const PLMBonusPointMall = hostModule<{
  BonusPointCenter(): void;
  BonusPointInviteFriend(): void;
}>('PLMBonusPointMall');

/** The player of recorded lessons, which also opens by its name in links. Without it no recorded lesson plays. */
export const NativeRecordLesson = hostModule<{
  /** The ids of the course, the lesson and the class, as far as they are known. */
  enterRecordLesson(lesson: {
    courseID?: number;
    lessonID?: number;
    classroomID?: number;
    fromStudyPlan?: boolean;
    fromContinueLearning?: boolean;
  }): void;
}>('NativeRecordLesson');
