import EmptyTip from './EmptyTip';

/** Takes the place of what only a signed-in student has. */
export const UnLogin = ({gotoLogin}: {gotoLogin: () => unknown}) => (
  <EmptyTip text="登录后可享受更多服务~" button={{label: '立即登录', onPress: gotoLogin}} />
);
