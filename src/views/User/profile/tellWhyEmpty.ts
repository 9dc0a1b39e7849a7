import {Toast} from '../../../utils/Toast';

/** A list of the school has nothing to choose from yet. One that got lost is asked for again: the next tap finds it. */
export function tellWhyEmpty({fetching, error, reload}: {fetching: boolean; error: unknown; reload: () => Promise<unknown>}): void {
  if (fetching) Toast.show({text: '正在请求,请稍后'});
  else if (error) {
    Toast.show({text: '数据返回失败，请稍后'});
    void reload();
  }
}
