import type {Failure} from '../../../hooks/useFailure';
import type {PagedList} from '../../../hooks/usePagedList';
import {Toast} from '../../../utils/Toast';

/** The school sends four messages at a time. */
export const pageSize = 4;

export const onError = (failure: Failure): void => Toast.showError(failure, 'top');

/** The same list, which says so when the student has read it anew. A failure says why by itself. */
export function aloud<Row>(list: PagedList<Row>, readBeside?: () => unknown): PagedList<Row> {
  const reload = async () => {
    const beside = readBeside?.();
    const failure = await list.reload();
    if (!failure) Toast.show({text: '刷新成功', position: 'top', type: 'success'});
    await beside;
    return failure;
  };
  return {...list, reload, pull: reload};
}
