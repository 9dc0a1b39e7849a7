/*
 * Shows the settings and passes each action to the hook or dialog that carries it out: theme,
 * password, push messages, updates, articles and leaving the account. The two dialogs stay mounted
 * at the end of the page and are driven through refs. Rows that need an account appear only after
 * login, and the server switch only outside the product build.
 */
import {useEffect, useRef, useState} from 'react';
import {Text} from 'react-native';

import {createStyles} from '../../components/createStyles';
import {Page} from '../../components/Page';
import {Row, Rows} from '../../components/Rows';
import {shades} from '../../components/shades';
import {Toggle} from '../../components/Toggle';
import UpdateDialogModal, {type UpdateDialogHandle} from '../../components/UpdateDialog/UpdateDialogModal';
import {useApp} from '../../hooks/useApp';
import {useOnePress} from '../../hooks/useOnePress';
import {goWebview, navigate} from '../../navigation';
import {deviceFacts} from '../../utils/device/deviceUtils';
import {harmless} from '../../utils/harmless';
import {appConfig} from '../../utils/request/appConfig';
import {Storage} from '../../utils/storage/Storage';
import {Toast} from '../../utils/Toast';
import {useResetPassword, useSignOut} from './settings/account';
import {ServerSwitch} from './settings/ServerSwitch';
import {SignOutButton} from './settings/SignOutButton';
import {ThemeDialog, type ThemeDialogHandle} from './settings/ThemeDialog';
import {usePushSwitch} from './settings/usePushSwitch';
import {shouldShowDarkMode, themes, useTheme} from './settings/useTheme';

const pushNote = '允许Pelimor向您推荐相关度较高且对您有帮助，更适合您的学习内容';

export default function UserSetting() {
  const styles = useStyles();
  const login = useApp((app) => app.login);
  const resetPassword = useResetPassword();
  const push = usePushSwitch();
  // The row shows the title from this hook and the dialog hands its choice to the same hook's
  // change, so both work on one state.
  const theme = useTheme();
  const themeDialog = useRef<ThemeDialogHandle>(null);
  const updateDialog = useRef<UpdateDialogHandle>(null);
  const haveUpdate = useHaveUpdate();
  const signOut = useSignOut();

  // The result is compared with false on purpose. If the dialog is not mounted, the optional call
  // gives undefined, and a loose test would then tell the user that the version is the latest
  // although nothing was checked.
  const {press: checkUpdate} = useOnePress(async () => {
    const isOutdated = await updateDialog.current?.checkUpdate().catch(harmless);
    if (isOutdated === false) Toast.show({text: '提示：当前为最新版本', position: 'bottom'});
  });
  // The number becomes the last part of the address: 12 opens /i/article/12 below BASE_URL.
  const openArticle = (id: number) => void goWebview({url: `${appConfig.BASE_URL}/i/article/${id}`});

  return (
    <Page title="设置">
      {!appConfig.IS_Product && <ServerSwitch />}
      <Rows>
        {shouldShowDarkMode() && <Row label="主题设置" value={theme.title} onPress={() => themeDialog.current?.showOrDismiss(true)} />}
        <Row label="重置密码" onPress={resetPassword} />
        <Row
          label="开启消息提醒"
          note={pushNote}
          value={<Toggle aria-label="开启消息提醒" value={push.isOpenPush} onValueChange={(isOn) => void push.change(isOn)} />}
        />
        <Row
          label={`检查更新：${deviceFacts.appVersion}`}
          value={haveUpdate ? <Text style={styles.update}>点击更新</Text> : '已是最新版本'}
          onPress={checkUpdate}
        />
      </Rows>
      <Rows>
        <Row label="用户服务条款" onPress={() => openArticle(12)} />
        <Row label="隐私政策" onPress={() => openArticle(500)} />
        {login && <Row label="注销账号" note="账号注销后无法恢复，请谨慎操作" onPress={() => navigate('Logout')} />}
      </Rows>
      {login && <SignOutButton onPress={signOut} />}
      <ThemeDialog ref={themeDialog} data={themes} onPress={theme.change} />
      <UpdateDialogModal ref={updateDialog} isNeedShow={false} />
    </Page>
  );
}

/** Whether a newer version was known when the screen opened. */
function useHaveUpdate(): boolean {
  // Starts as false and stays so when nothing is stored or the read fails, so the row then says
  // 已是最新版本. Storage is read once for each mounting: a check made from the row does not change this
  // text while the screen stays open.
  const [haveUpdate, setHaveUpdate] = useState(false);
  useEffect(() => {
    Storage.get<{haveUpdate: boolean}>('haveUpdate').then(
      (stored) => setHaveUpdate(stored?.haveUpdate === true),
      () => undefined,
    );
  }, []);
  return haveUpdate;
}

const useStyles = createStyles({update: {fontSize: 14, color: shades.wrong}});
