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

export const UMUserCustomActionCollection = hostModule<{
  UMUserCustomAction(event: string, label: string): void;
}>('UMUserCustomActionCollection');
