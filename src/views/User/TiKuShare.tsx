/*
 * Lets a student pick a question bank and share it with a friend through a link. The banks are
 * requested by the activity id, and the picked one is looked up in the list as it stands now.
 * Sharing first registers the bank with the service, then puts the returned id and the title into
 * state, from which the share dialog takes its link and text, and then opens the dialog. Account,
 * at the top, switches between signed in and signed out while the page stays open.
 */
import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {Image, StyleSheet, Text, View} from 'react-native';

import {Card} from '../../components/Card';
import {LoadState} from '../../components/LoadState';
import {OnPicture} from '../../components/OnPicture';
import {Page} from '../../components/Page';
import {ShareDialog, type ShareDialogRef} from '../../components/SocialShare';
import Touchable from '../../components/Touchable';
import UserAvatar from '../../components/UserAvatar';
import {WideButton} from '../../components/WideButton';
import {useApp, useAppDispatch} from '../../hooks/useApp';
import {AlwaysDay} from '../../hooks/useDarkMode';
import {useOnePress} from '../../hooks/useOnePress';
import {useParams} from '../../hooks/useParams';
import {useRequest} from '../../hooks/useRequest';
import {useSignedIn} from '../../hooks/useSignedIn';
import ImageRes from '../../image/ImageRes';
import {checkLogin, navigationHelper} from '../../navigation';
import {shareQuestionApi} from '../../services/shareQuestionApi';
import {appConfig} from '../../utils/request/appConfig';
import {currentSignIn} from '../../utils/storage/signIn';
import {getUserName} from '../../utils/texts/texts';
import {Toast} from '../../utils/Toast';
import {expiryOf, titleOf} from './share/banks';
import {Rules} from './share/Rules';
import {Ticker} from './share/Ticker';

/** A question bank for a friend: both may use it for thirty days. */
export default function TiKuShare() {
  const {id = 0} = useParams<'TiKuShare'>();
  const isSignedIn = useApp((app) => app.login);
  const banks = useRequest(() => shareQuestionApi.info({id}), [id]);
  useSignedIn(banks.reload);
  const [select, setSelect] = useState<number>();
  // What the share dialog is built from. The id stays 0 until a share has been answered, and the
  // dialog is not opened before that.
  const [shared, setShared] = useState({receiveId: 0, receiveTitle: ''});
  const sheet = useRef<ShareDialogRef>(null);
  // Runs once, on mount, as the effect has no dependencies. An id other than 0 ends the expression
  // at the ||, so the toast appears just for a missing or zero id.
  const warnOfId = useEffectEvent(() => id || Toast.show({text: '参数错误'}));
  useEffect(() => void warnOfId(), []);

  // The page stays for whoever signs in on it, and then the last student's banks are not his.
  const isOutOfDate = banks.fetching || banks.error;
  // During a fetch or after an error the list is empty, even if older data is still held, so
  // LoadState takes its place. The title is worked out here once, from the bank and its position,
  // so that the tile and the shared text show the same words.
  const all = ((!isOutOfDate && banks.data) || []).map((bank, index) => ({...bank, title: titleOf(bank, index)}));
  // Looked up anew on each render instead of being kept as an object. If a reload brings a list
  // without the selected id, chosen is undefined, the button dims and sharing asks for a choice
  // again.
  const chosen = all.find((bank) => bank.id === select);
  // The order matters: sign-in is checked before the choice, and both before anything is sent. The
  // button stays pressable while dimmed, so that a press without a choice can answer with the
  // toast.
  const share = async () => {
    if (!isSignedIn) return navigationHelper.goLogin();
    if (!chosen) return Toast.show({text: '请选择题库', position: 'top'});
    // The sign-in is captured before the request and asked again after it. If holds then answers
    // no, the result is dropped and no dialog opens.
    const {holds} = await currentSignIn();
    const answer = await shareQuestionApi.share({shareId: id, resourceId: chosen.id});
    // Stops on no answer, and on an id that is missing, zero or negative, since the link ends in
    // this id. The cheap checks stand before the awaited one.
    if (!answer || !(answer.id > 0) || !(await holds())) return;
    // The dialog reads its link and title from props, so the new id and title are set before it is
    // told to show. An answer with id 57 makes the link end in /receive/57.
    setShared({receiveId: answer.id, receiveTitle: chosen.title});
    sheet.current?.showOrDismiss(true);
  };

  return (
    <Page title="活动" style={styles.body}>
      <AlwaysDay value>
        <Image source={ImageRes.act_tiku_bg} style={styles.ground} />
        <Account />
        <Image source={ImageRes.act_tiku_title} style={styles.title} />
        <Card style={styles.card}>
          <Text role="heading" style={styles.heading}>
            好友注册，互得30天有效期
          </Text>
          {all.length ? (
            <View role="radiogroup" style={styles.banks}>
              {all.map((bank) => {
                const isChosen = bank.id === select;
                return (
                  <Touchable key={bank.id} role="radio" aria-checked={isChosen} style={styles.bank} onPress={() => setSelect(bank.id)}>
                    <OnPicture source={isChosen ? ImageRes.tiku_on : ImageRes.tiku_off} resizeMode="stretch" style={styles.tile}>
                      <Text numberOfLines={1} style={styles.name}>
                        {bank.title}
                      </Text>
                      <Text style={styles.expiry}>{expiryOf(bank.deadLine)}</Text>
                    </OnPicture>
                  </Touchable>
                );
              })}
            </View>
          ) : (
            <LoadState {...banks} loading={banks.fetching} />
          )}
          <Ticker />
          <WideButton label="立即分享" style={!chosen && styles.dimmed} onPress={share} />
        </Card>
        <Rules />
      </AlwaysDay>
      <ShareDialog
        ref={sheet}
        needDark
        webPageUrl={`${appConfig.BASE_URL}/i/activities/shareTiku/receive/${shared.receiveId}`}
        title={`好友赠你${shared.receiveTitle}`}
        description="注册即可获取30天有效期"
      />
    </Page>
  );
}

/** Who shares; a tap signs out, or in. */
function Account() {
  const dispatch = useAppDispatch();
  const isSignedIn = useApp((app) => app.login);
  const user = useApp((app) => app.user);
  // One press handler with two meanings, chosen by the sign-in state: it dispatches the logout, or
  // leads to the login page.
  const {press} = useOnePress(() => (isSignedIn ? dispatch({type: 'app/logout'}) : navigationHelper.goLogin()));
  return (
    <View style={styles.account}>
      <Touchable style={styles.who} onPress={press}>
        <UserAvatar avatar={user.avatar} style={styles.avatar} />
        <Text numberOfLines={1} style={styles.user}>
          {isSignedIn ? getUserName(user) : '请登录'}
        </Text>
        {isSignedIn && <Text style={styles.way}>【退出】</Text>}
      </Touchable>
      <Touchable hitSlop={10} onPress={() => void checkLogin({routeName: 'TiKuShareRecord'})}>
        <Text style={styles.way}>获赠记录</Text>
      </Touchable>
    </View>
  );
}

/**
 * The ground picture is absolute and takes its height from its width by the ratio: 375 wide gives
 * 812 high, 750 wide gives 1624. Content that reaches further down lies on the body colour. These
 * colours are fixed and not taken from shades, in line with the AlwaysDay wrapper around the
 * content.
 */
const styles = StyleSheet.create({
  // The colour in which the picture ends.
  body: {gap: 16, overflow: 'hidden', backgroundColor: '#FFD9A8'},
  ground: {position: 'absolute', top: 0, left: 0, width: '100%', height: 'auto', aspectRatio: 375 / 812},
  account: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12},
  who: {flexShrink: 1, flexDirection: 'row', alignItems: 'center'},
  avatar: {width: 32, height: 32, marginLeft: 0, marginRight: 8, borderRadius: 16},
  user: {flexShrink: 1, fontSize: 14, lineHeight: 20, color: 'white'},
  way: {flexShrink: 0, fontSize: 14, lineHeight: 20, color: 'white'},
  title: {alignSelf: 'center', width: 300, height: 84},
  card: {gap: 16},
  heading: {fontSize: 16, lineHeight: 23, fontWeight: '600', textAlign: 'center', color: '#2B2B2B'},
  banks: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 10},
  bank: {width: '48%'},
  tile: {justifyContent: 'center', gap: 4, height: 80, paddingHorizontal: 12},
  name: {fontSize: 14, lineHeight: 20, fontWeight: '600', color: '#2B2B2B'},
  expiry: {fontSize: 12, lineHeight: 17, color: '#525A69'},
  dimmed: {backgroundColor: '#5A6A8C'},
});
