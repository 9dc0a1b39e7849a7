/*
 * Builds the personal tab: header, points, activity banner, menu cells and rows that lead on to
 * other pages. useMe supplies the profile, points, balance and activities, while the sign-in state
 * comes from the app store. Many entries are wrapped in gated, which sends a signed-out visitor to
 * the login instead of opening the page; others leave the check to the function they call. iOS and
 * other platforms get different entries: the wallet row on the one, the codes on the others. The
 * review dialog closes first and carries out the chosen action after it has gone.
 */
import {useRef, useState} from 'react';
import {Image, Text, View} from 'react-native';

import {createStyles} from '../../components/createStyles';
import {GoForAReviewDialog} from '../../components/GoForAReviewDialog';
import {Row, Rows} from '../../components/Rows';
import {shades} from '../../components/shades';
import {useApp} from '../../hooks/useApp';
import {useDarkMode} from '../../hooks/useDarkMode';
import {useRequest} from '../../hooks/useRequest';
import {useScanner} from '../../hooks/useScanner';
import {AppSet} from '../../host/AppSet';
import ImageRes from '../../image/ImageRes';
import {checkLogin, goCustomer, goWebview, navigate, navigationHelper} from '../../navigation';
import {openWallet} from '../../navigation/wallet';
import {homeApi} from '../../services/homeApi';
import {reportVisit} from '../../services/reportVisit';
import {shareQuestionApi, type ActivityBannerItem} from '../../services/shareQuestionApi';
import {openDownloads} from '../../shared/study/openDownloads';
import {isIOS} from '../../utils/device/deviceUtils';
import {harmless} from '../../utils/harmless';
import {appConfig} from '../../utils/request/appConfig';
import {ActivityBanner} from './me/ActivityBanner';
import {getUserInfoProgress} from './me/getUserInfoProgress';
import {MenuCells, type MenuCell} from './me/MenuCells';
import {MePage} from './me/MePage';
import {useMePictures} from './me/pictures';
import {PointsCard} from './me/PointsCard';
import {jumpToWebView, useMe} from './me/useMe';

const coin = require('./image/coin.png') as number;
/**
 * needLogin hands the sign-in check to goWebview, which is why the feedback cell below is not
 * wrapped in gated.
 */
const openFeedback = () => goWebview({needLogin: true, url: appConfig.FEEDBACK_FORM_URL});
const openSitePage = (path: string) => AppSet.openWebView?.(`${appConfig.BASE_URL}${path}`);

/** "我的": the student, and the doors to all that belongs to the account. */
export default function User() {
  const styles = useStyles();
  const isDark = useDarkMode();
  const pictureOf = useMePictures();
  const isSignedIn = useApp((app) => app.login);
  const scanner = useScanner();
  const [isReviewing, setReviewing] = useState(false);

  // The popId found here is used by the review dialog when praise is given. It is asked for just
  // while signed in, so a visitor has none.
  const review = useRequest(() => homeApi.postAppMarketEvaluateID(), [], {enabled: isSignedIn, quiet: true});
  // The visit report is handed over as a callback, so useMe decides when it is sent.
  const me = useMe(() => reportVisit({event_type: 'tab', url_path: 'User/', title: '我的'}));

  /** Who is signed out signs in first, with one key where the phone offers it. */
  const gated = (open: () => unknown) => () => void (isSignedIn ? open() : navigationHelper.goLogin());
  // Type 2 opens a web page and type 1 the sharing page, with the activity's id as its param.
  // Another type opens nothing, yet the click is recorded in every case, and a failed record does
  // not disturb the student.
  const openActivity = ({id, url, activityType}: ActivityBannerItem) => {
    if (activityType === 2) void goWebview({needLogin: true, url});
    if (activityType === 1) navigate('TiKuShare', {id});
    shareQuestionApi.click({id}).catch(harmless);
  };

  // Does its own check instead of using gated, and sends a visitor straight to the Login page.
  const scan = () => (isSignedIn ? scanner.scan() : navigate('Login'));
  // An iPhone's store sells for itself.
  const codes: MenuCell[] = [
    {title: '兑换码', picture: 'exchange', onPress: gated(() => openSitePage('/i/user/userExchangeCode'))},
    {title: '优惠券', picture: 'coupon', onPress: gated(() => openSitePage('/i/user/coupon'))},
  ];
  // On iOS the codes fall away, leaving three cells in a grid of four columns; elsewhere two codes
  // and three cells fill the five columns. A cell added here also needs a look at the columns
  // passed to MenuCells.
  const cells: MenuCell[] = [
    ...(isIOS() ? [] : codes),
    {title: '订单', picture: 'order', onPress: gated(() => jumpToWebView('/i/order/list'))},
    {title: '扫一扫', picture: 'scan', onPress: scan},
    {title: '投诉建议', picture: 'feedback', onPress: openFeedback},
  ];

  // Signed in, the note shows how complete the profile is, and nothing until the profile has come.
  // Signed out, it invites to log in.
  const note = isSignedIn ? (
    me.info && <Text style={styles.note}>{`个人资料完成度${getUserInfoProgress(me.info)}%`}</Text>
  ) : (
    <Text style={styles.invitation}>登录领取新人专属礼包</Text>
  );
  return (
    <MePage
      me={me}
      note={note}
      mark={<Image source={isDark ? ImageRes.user_pelimor_black : ImageRes.user_pelimor_white} style={styles.logo} />}
      onPressHeader={gated(() => navigate('UserInfoDetail'))}
    >
      <PointsCard points={me.points} />
      {me.activities.length > 0 && <ActivityBanner items={me.activities} onPress={openActivity} />}
      <MenuCells cells={cells} columns={isIOS() ? 4 : 5} />
      <Rows>
        <Row picture={pictureOf('rowDownload')} label="我的下载" onPress={openDownloads} />
        {isIOS() && <WalletRow balance={me.balance} />}
        <Row picture={pictureOf('rowAgreement')} label="协议&保单" onPress={gated(() => checkLogin({routeName: 'AgreementAndPolicy'}))} />
        <Row picture={pictureOf('rowAddress')} label="地址管理" onPress={gated(() => navigate('AddressManger'))} />
        <Row picture={pictureOf('rowService')} label="在线客服" onPress={gated(() => goCustomer({pageUrl: '/page/user', pageTitle: '我的'}))} />
        <Row picture={pictureOf('rowReview')} label="体验评价" onPress={gated(() => setReviewing(true))} />
        <Row picture={pictureOf('rowSetting')} label="设置" onPress={() => navigate('UserSetting')} />
      </Rows>
      {scanner.gate}
      <ReviewDialog visible={isReviewing} popId={review.data?.popId} onClose={() => setReviewing(false)} />
    </MePage>
  );
}

/** The school's coins; the App Store sells them. */
function WalletRow({balance}: {balance?: number}) {
  const styles = useStyles();
  const pictureOf = useMePictures();
  const isSignedIn = useApp((app) => app.login);
  const user = useApp((app) => app.user);
  // Compared with undefined and not tested for truth, so that a balance of 0 is still shown as 0.
  // Signed out or not yet loaded, the row has no value at its end.
  const value = isSignedIn && balance !== undefined && (
    <View style={styles.balance}>
      <Text style={styles.note}>{balance}</Text>
      <Image source={coin} style={styles.coin} />
    </View>
  );
  return (
    <Row
      picture={pictureOf('rowWallet')}
      label="钱包"
      value={value}
      onPress={() => openWallet(user)}
    />
  );
}

interface ReviewProps {
  visible: boolean;
  /**
   * Absent until the request has answered, and for visitors. Praise then still leads to the store,
   * but nothing is recorded.
   */
  popId?: number;
  onClose: () => void;
}

/** Praise goes to the store, complaints to the school. */
function ReviewDialog({visible, popId, onClose}: ReviewProps) {
  // The action waiting for the dialog to disappear. A ref is enough, since nothing drawn depends
  // on it, and it outlasts the render that closing causes.
  const next = useRef<() => unknown>(undefined);
  // Stores the action, then asks the parent to hide the dialog; onModalHide runs it. Dismissing
  // passes nothing, which also clears an action left from an earlier opening, so that it does not
  // run a second time.
  const close = (then?: () => unknown) => {
    next.current = then;
    onClose();
  };
  return (
    <GoForAReviewDialog
      visible={visible}
      acclaimAction={() => {
        // Recorded at once, not after the dialog has gone. It is not awaited and its failure is
        // swallowed, so the way to the store does not depend on it.
        if (popId) homeApi.getRecordWindowPopData({popId}).catch(harmless);
        close(() => AppSet.goToReview?.());
      }}
      badReviewsAction={() => close(openFeedback)}
      dismiss={() => close()}
      onModalHide={() => void next.current?.()}
    />
  );
}

const useStyles = createStyles({
  note: {fontSize: 13, lineHeight: 18, color: shades.quietText},
  invitation: {fontSize: 13, lineHeight: 18, color: shades.wrong},
  logo: {width: 100, height: 24},
  balance: {flexDirection: 'row', alignItems: 'center', gap: 4},
  coin: {width: 18, height: 18},
});
