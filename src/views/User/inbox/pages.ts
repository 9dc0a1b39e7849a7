import type {Failure} from '../../../hooks/useFailure';
import type {PagedList} from '../../../hooks/usePagedList';
import {Toast} from '../../../utils/Toast';

/** The school sends four messages at a time. */
export const pageSize = 4;

export const onError = (failure: Failure): void => Toast.showError(failure, 'top');

/** A pull that has brought a list anew says so; one that failed says why by itself. */
export async function reloadAloud({reload}: Pick<PagedList<unknown>, 'reload'>): Promise<Failure | undefined> {
  const failure = await reload();
  if (!failure) Toast.show({text: '刷新成功', position: 'top', type: 'success'});
  return failure;
}
