import {useRef} from 'react';

import type {Failure} from '../../../hooks/useFailure';
import {Toast} from '../../../utils/Toast';

/** The school sends four messages at a time. */
export const pageSize = 4;

/** A pull that has brought a list anew says so; one that failed says why. */
export function useRefreshNote() {
  const hasFailed = useRef(false);
  return {
    onError(failure: Failure) {
      hasFailed.current = true;
      Toast.showError(failure, 'top');
    },
    async after(reload: () => Promise<unknown>) {
      hasFailed.current = false;
      await reload();
      if (!hasFailed.current) Toast.show({text: '刷新成功', position: 'top', type: 'success'});
    },
  };
}
