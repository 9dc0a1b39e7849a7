/*
 * Shows one of several small dialogs about plan reminders and the WeChat account, chosen by
 * `dialogTyp`. Texts, icon and buttons come from the `kinds` table, whose button functions get the
 * props and the state of the checkbox on each render. The component holds nothing but that
 * checkbox; every other outcome goes to the caller through callbacks, and the caller decides when
 * the dialog disappears.
 */
import {useState} from 'react';
import {Text, View} from 'react-native';

import {createStyles, shade} from '../../../components/createStyles';
import Icon, {type IconProps} from '../../../components/Icon';
import {Dialog} from '../../../components/Overlay/Dialog';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';

/**
 * Each value is a key of `kinds`, and the compiler asks for an entry there when one is added. Of
 * these, the `Reminders` store uses the two for an unbound WeChat.
 */
export enum SubscribeDialogType {
  PlanSubscriptionHint = 'planSubscriptionHint',
  SubscriptionSuccess = 'subscriptionSuccess',
  SubscriptionFailed = 'subscriptionFailed',
  CheckServiceNotification = 'checkServiceNotification',
  UnboundWeChat = 'unboundWeChat',
  UnboundWeChatFailed = 'unboundWeChatFailed',
  Unsubscribe = 'unsubscribe',
}

interface Props {
  dialogTyp: SubscribeDialogType;
  /**
   * Also called for a press on the backdrop and for the back button, so it must close the dialog
   * whatever its kind.
   */
  dismiss: () => void;
  /** Gets 0 when the student takes the subscription back; the caller closes the dialog. */
  cancelSubscriptionPlan?: (isSubscribed: 0) => void;
  /** Gets 1 when the student wants no more hints, after `dismiss`. */
  cancelSubscriptionPlanBox?: (noMore: 0 | 1) => void;
  /**
   * Like the callbacks below it, needed only for the kinds that offer it; without it the button is
   * still drawn, but a press does nothing.
   */
  subscriptionPlan?: () => void;
  boundWeChat?: () => void;
  openWechat?: () => void;
  toSubscribeTutorials?: () => void;
}

interface Button {
  text: string;
  onPress?: () => void;
}
/**
 * What differs from one dialog to the next. `buttons` is a function because the handlers depend on
 * the props and on whether the checkbox is ticked.
 */
interface Kind {
  icon?: IconProps;
  title: string;
  text: string;
  buttons: (props: Props, noReminder: boolean) => Button[];
}

/**
 * For dialogs that only tell something: a single button that closes them.
 */
const understood: Kind['buttons'] = ({dismiss}) => [{text: '我知道了', onPress: dismiss}];
/**
 * The two WeChat kinds differ only in the word on the main button. That button does not dismiss;
 * in `Reminders`, `boundWeChat` takes the dialog away itself before it asks WeChat.
 */
const bind = (text: string): Kind['buttons'] => ({dismiss, boundWeChat}) => [{text: '放弃', onPress: dismiss}, {text, onPress: boundWeChat}];
const wechat: IconProps = {type: 'AntDesign', name: 'wechat'};

const kinds: Record<SubscribeDialogType, Kind> = {
  [SubscribeDialogType.PlanSubscriptionHint]: {
    title: '学习计划已更新',
    text: '已为您更新后续的学习安排。要及时学习哦~ \n怕忘记可一键订阅提醒~',
    buttons: ({dismiss, cancelSubscriptionPlanBox, subscriptionPlan}, noReminder) => [
      {
        text: '取消',
        // `noReminder` is the value from the last render, so dismissing first cannot change what
        // is reported. Only this button passes the tick on; the backdrop, the back button and
        // '订阅计划' do not.
        onPress: () => {
          dismiss();
          cancelSubscriptionPlanBox?.(noReminder ? 1 : 0);
        },
      },
      {text: '订阅计划', onPress: subscriptionPlan},
    ],
  },
  [SubscribeDialogType.CheckServiceNotification]: {
    icon: {type: 'MaterialCommunityIcons', name: 'bell-ring'},
    title: '查看服务通知',
    text: '消息通知已发送到微信，查看并关注【Pelimor】公众号',
    buttons: ({dismiss, openWechat}) => [{text: '以后再说', onPress: dismiss}, {text: '去微信看看', onPress: openWechat}],
  },
  [SubscribeDialogType.SubscriptionSuccess]: {
    icon: {type: 'MaterialCommunityIcons', name: 'check-circle'},
    title: '订阅成功',
    text: '有计划当天会在公众号提醒',
    buttons: understood,
  },
  [SubscribeDialogType.SubscriptionFailed]: {title: '订阅失败', text: '订阅后有计划当天会在公众号提醒', buttons: understood},
  [SubscribeDialogType.UnboundWeChat]: {icon: wechat, title: '未绑定微信', text: '使用该功能需要绑定微信账号', buttons: bind('立即绑定')},
  [SubscribeDialogType.UnboundWeChatFailed]: {icon: wechat, title: '微信绑定失败', text: '使用该功能需要绑定微信账号', buttons: bind('重新绑定')},
  [SubscribeDialogType.Unsubscribe]: {
    title: '提示',
    text: '取消订阅后，将不会再提醒您当日学习计划。\n真的要取消吗？',
    // The order is turned round here: the last button gets the strong colour, so keeping the
    // subscription stands out and ending it does not.
    buttons: ({dismiss, cancelSubscriptionPlan}) => [
      {text: '取消订阅', onPress: () => cancelSubscriptionPlan?.(0)},
      {text: '再想想', onPress: dismiss},
    ],
  },
};

/** Asks and tells about the reminders of the study plan and the WeChat that they go to. */
export function SubscribeDialog(props: Props) {
  const styles = useStyles();
  const {dialogTyp, dismiss, toSubscribeTutorials} = props;
  // Belongs to the mounted dialog, so the box starts unticked whenever the dialog is mounted anew.
  const [noReminder, setNoReminder] = useState(false);
  // The cast admits a value that is not in the table at run time. The optional chaining below then
  // gives a dialog without words or buttons that can still be dismissed, instead of an error while
  // rendering.
  const kind = kinds[dialogTyp] as Kind | undefined;
  const buttons = kind?.buttons(props, noReminder) ?? [];
  return (
    <Dialog visible label={kind?.title} style={styles.card} backdropOpacity={0.6} onBackdropPress={dismiss} onBackButtonPress={dismiss}>
      {kind?.icon && <Icon {...kind.icon} style={styles.icon} />}
      <Text role="heading" style={styles.title}>
        {kind?.title}
      </Text>
      <Text style={styles.text}>{kind?.text}</Text>
      {dialogTyp === SubscribeDialogType.PlanSubscriptionHint && (
        <>
          <Touchable role="link" onPress={toSubscribeTutorials}>
            <Text style={styles.link}>查看订阅教程</Text>
          </Touchable>
          <Touchable role="checkbox" aria-checked={noReminder} style={styles.box} onPress={() => setNoReminder(!noReminder)}>
            <Icon type="MaterialCommunityIcons" name={noReminder ? 'checkbox-marked' : 'checkbox-blank-outline'} style={styles.tick} />
            <Text style={styles.note}>我已知道，不再提醒</Text>
          </Touchable>
        </>
      )}
      <View style={styles.buttons}>
        {buttons.map(({text, onPress}, index) => {
          // The last button is the main one. With a single button the index 0 equals 1 - 1, so
          // '我知道了' is drawn as main too.
          const isMain = index === buttons.length - 1;
          return (
            <Touchable key={text} style={[styles.button, isMain && styles.main]} onPress={onPress}>
              <Text style={[styles.word, isMain && styles.mainWord]}>{text}</Text>
            </Touchable>
          );
        })}
      </View>
    </Dialog>
  );
}

/**
 * `button` gives each button an equal share of the row, and `main` must follow it in the style
 * list so that its background wins.
 */
const useStyles = createStyles({
  card: {alignItems: 'center', width: 310, minHeight: 120, padding: 20, paddingTop: 26},
  icon: {marginBottom: 12, fontSize: 50, color: shade('#1F9D55', '#27B96A')},
  title: {fontSize: 18, lineHeight: 26, fontWeight: '600', color: shades.text},
  text: {marginTop: 8, fontSize: 14, lineHeight: 21, textAlign: 'center', color: shades.softText},
  link: {marginTop: 10, fontSize: 14, lineHeight: 28, color: shades.accentText},
  box: {flexDirection: 'row', alignItems: 'center', gap: 6, height: 40},
  tick: {fontSize: 18, color: shades.accentText},
  note: {fontSize: 13, color: shades.quietText},
  buttons: {flexDirection: 'row', alignSelf: 'stretch', gap: 12, marginTop: 20},
  button: {flex: 1, alignItems: 'center', justifyContent: 'center', height: 42, borderRadius: 21, backgroundColor: shades.paleAccent},
  main: {backgroundColor: shades.accent},
  word: {fontSize: 15, fontWeight: '500', color: shades.onPaleAccent},
  mainWord: {color: 'white'},
});
