/*
 * Warns what is lost, asks once more in a dialog and then deletes the account. The button at the
 * foot only opens the dialog; the deletion hangs on the dialog's submit. It runs in a fixed order:
 * delete at the school, sign out, drop the student's outbox, close the dialog, and at last leave
 * for the main tab. The busy flag of that press also controls what the dialog lets the student do.
 */
import {useState} from 'react';
import {ScrollView, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {Card} from '../../components/Card';
import ConfirmModal from '../../components/ConfirmModal';
import {createStyles, shade} from '../../components/createStyles';
import {shades} from '../../components/shades';
import {WideButton} from '../../components/WideButton';
import {useApp, useAppDispatch} from '../../hooks/useApp';
import useHeaderOptions from '../../hooks/useHeaderOptions';
import {useOnePress} from '../../hooks/useOnePress';
import {goWebview} from '../../navigation';
import {fromHere} from '../../navigation/fromHere';
import {userInfoApi} from '../../services/userInfoApi';
import {outbox} from '../../shared/study/outbox';
import {harmless} from '../../utils/harmless';
import {appConfig} from '../../utils/request/appConfig';
import {Toast} from '../../utils/Toast';

/**
 * The order gives the printed numbers, starting at 1. Each text is also its own React key, so no
 * two may be alike.
 */
const losses = [
  '您将无法再次使用该账号登录Pelimor网页及客户端',
  '您将无法继续获取账号内的课程服务',
  '该账号内所有历史记录将被清除，无法再次找回',
  '该账号内的优惠权益将无法继续使用',
  '该账号内尚未使用的zu将无法使用',
];
/**
 * The fixed part of the dialog; the submit label is added at render time because it changes while
 * the deletion runs.
 */
const question = {title: '确定注销', tip: '确定要注销账号？，注销以后\n账号无法恢复', btnCancelTxt: '点错了'};

/** Deletes the account, after a word on what is lost with it. */
export default function Logout() {
  const styles = useStyles();
  // The foot adds this to its own 16, so an inset of 34 gives a padding of 50 and keeps the button
  // clear of the screen's edge.
  const {bottom} = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  // The deletion holds on to this value, so the right student's outbox can still be named after
  // the sign-out.
  const uid = useApp((app) => app.user.uid);
  const [isAsking, setAsking] = useState(false);
  useHeaderOptions();

  // Serves both the cancel button and the backdrop; the backdrop loses it while the deletion is
  // under way.
  const close = () => setAsking(false);
  const {isBusy, press: deleteAccount} = useOnePress(async () => {
    const here = fromHere();
    try {
      await userInfoApi.delete();
    } catch {
      // Returns before the sign-out, so after a failure the student stays signed in and the dialog
      // stays open for another try.
      return Toast.show({text: '注销失败'});
    }
    // The account is gone: whatever the school says to the sign-out, nobody is signed in any more.
    await dispatch({type: 'app/logout'}).catch(harmless);
    // Comes only after the school has deleted the account; a failed attempt must leave the outbox
    // as it was.
    outbox.forgetStudent(uid);
    close();
    // The toast and the change of screen wait for a later task, so the closing of the dialog is
    // requested before the page is left.
    setTimeout(() => {
      Toast.show({text: '注销成功'});
      here.goMainTabWithName('User');
    }, 0);
  });

  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.body}>
        <Card style={styles.card}>
          <Text role="heading" style={styles.title}>
            注销后您将放弃以下权益
          </Text>
          {losses.map((loss, index) => (
            <Text key={loss} style={styles.text}>{`${index + 1}. ${loss}`}</Text>
          ))}
        </Card>
        <Card style={styles.card}>
          <Text role="heading" style={styles.title}>
            注销后您将放弃以下权益
          </Text>
          <Text style={styles.text}>如果您已清楚上述情况，请点击下方“已清楚风险， 申请注销”按钮，进行在线注销</Text>
        </Card>
      </ScrollView>
      <View style={[styles.foot, {paddingBottom: 16 + bottom}]}>
        <Text style={styles.note}>
          申请注销即表示您已阅读并同意{' '}
          <Text role="link" style={styles.link} onPress={() => void goWebview({url: `${appConfig.BASE_URL}/i/article/501`})}>
            《账号注销重要提醒》
          </Text>
        </Text>
        <WideButton label="已清楚风险，申请注销" style={styles.button} onPress={() => setAsking(true)} />
      </View>
      <ConfirmModal
        visible={isAsking}
        configText={{...question, btnSubmitText: isBusy ? '正在注销…' : '我要注销'}}
        // Once it is under way, nothing may look as if it stopped it.
        hideBtn={isBusy}
        handleCancel={close}
        handleOnBackdropPress={isBusy ? undefined : close}
        handleSubmit={deleteAccount}
      />
    </View>
  );
}

/**
 * The button's own colour pair sets it apart from the accent used elsewhere on the page.
 */
const useStyles = createStyles({
  page: {flex: 1, backgroundColor: shades.page},
  body: {gap: 12, padding: 16},
  card: {gap: 10},
  title: {fontSize: 16, lineHeight: 24, fontWeight: '600', color: shades.text},
  text: {fontSize: 14, lineHeight: 22, color: shades.softText},
  foot: {gap: 12, paddingHorizontal: 16, paddingTop: 12},
  note: {fontSize: 12, lineHeight: 18, textAlign: 'center', color: shades.quietText},
  link: {textDecorationLine: 'underline', color: shades.accentText},
  button: {backgroundColor: shade('#C23B30', '#B8483F')},
});
