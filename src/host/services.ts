import type {CustomerServiceInfo} from './AppSet';
import {hostModule} from './hostModule';

/** The iPhone's customer-service chat. */
export const PLMQMCustomerServer = hostModule<{
  CustomerServerJump(info: CustomerServiceInfo): void;
}>('PLMQMCustomerServer');

/** The download centre for a file that somebody shared. */
export const SourcesDownloadModule = hostModule<{
  openSourceFileDownload(file: {id: string | number; checkCode: string}): void;
}>('SourcesDownloadModule');

/** Sends the video-watching times that the host has queued for a user. */
export const LearnTimeModule = hostModule<{
  uploadAllWaitUpdateVideoInfos(uid: string): void;
}>('LearnTimeModule');

/** The host's usage statistics. */
export const UMUserCustomActionCollection = hostModule<{
  UMUserCustomAction(event: string, label: string): void;
  studyPageButtonClick(event: string): void;
  tikuQuicklySwitchQuestions(text: string): void;
}>('UMUserCustomActionCollection');

/** The bonus-point mall; "bonusPointMallBack" tells that it has closed. */
export const PLMBonusPointMall = hostModule<{
  BonusPointCenter(): void;
  BonusPointInviteFriend(): void;
}>('PLMBonusPointMall');
