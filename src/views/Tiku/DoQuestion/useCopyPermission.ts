import dayjs, {type Dayjs} from 'dayjs';

import {useRequest} from '../../../hooks/useRequest';
import {copyConfig, type CopyConfig} from '../../../services/copyConfig';
import {readTime} from '../../../utils/dates/serverTime';

/** Copying is open from the minute after the start to the minute before the end. */
const canCopyAt = (now: Dayjs, {copyTimeStart, copyTimeEnd}: CopyConfig): boolean =>
  now.isAfter(readTime(copyTimeStart), 'minute') && now.isBefore(readTime(copyTimeEnd), 'minute');

/** Whether questions of a subject may be copied, and of which types. Without an answer none may. */
export function useCopyPermission(subjectId: number): {canCopy: boolean; questionTypeIds: number[]} {
  const {data} = useRequest(() => copyConfig.copyConfig({subjectId}), [subjectId], {quiet: true});
  return {canCopy: Boolean(data && canCopyAt(dayjs(), data)), questionTypeIds: data?.questionTypeIds ?? []};
}
