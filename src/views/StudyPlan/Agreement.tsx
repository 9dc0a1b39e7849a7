/*
 * Leads the student through a list of agreements that must be accepted in order. One index drives
 * it all: it picks the article to load, marks the loaded text as belonging to it, and tells
 * whether that text has been read to its end. Each acceptance goes to the server before the index
 * moves on. After the last one the parameters decide where the student goes next.
 */
import {useRef, useState} from 'react';
import {ScrollView, Text, View} from 'react-native';

import {ArticleText} from '../../components/ArticleText';
import {createStyles, shade} from '../../components/createStyles';
import {LoadState} from '../../components/LoadState';
import {Page} from '../../components/Page';
import {shades} from '../../components/shades';
import Touchable from '../../components/Touchable';
import {WideButton} from '../../components/WideButton';
import {useParams} from '../../hooks/useParams';
import {useRequest} from '../../hooks/useRequest';
import {goBack} from '../../navigation';
import {fromHere} from '../../navigation/fromHere';
import {commonApi} from '../../services/commonApi';
import {studyPlanApi} from '../../services/studyPlanApi';
import {Toast} from '../../utils/Toast';
import {checkMessaging, userIsVerified} from './agreements/agreements';
import type {EnrolScreens} from './enrolRoutes';

/** So near to the end counts as read. */
const REST = 30;

/** The agreements one after the other. Each is accepted once its end has been on the screen. */
export default function Agreement() {
  const params = useParams<'Agreement'>();
  // Another list can come under the open screen: it is read from its beginning.
  return <Articles key={JSON.stringify(params.unAgreedArticleList)} {...params} />;
}

/**
 * The parameters may all be missing, so both lists fall back to empty ones. With no article at the
 * index the id becomes 0, which keeps the request from being sent, and agreeing does nothing.
 */
function Articles({unAgreedArticleList = [], electronicProtocolList = [], status, appendStatus, link, callback, normalSign}: Partial<EnrolScreens['Agreement']>) {
  const styles = useStyles();
  const [index, setIndex] = useState(0);
  const current = unAgreedArticleList[index];
  const id = current?.id ?? 0;
  // By its place as well: the same text may have to be accepted for two classes.
  const article = useRequest(async () => ({index, ...(await commonApi.get({id}))}), [id, index], {enabled: id > 0});
  // Holds the place of the article that was read, not a yes or no. When the index moves from 0 to
  // 1 this still says 0, so the next text is locked at once without a reset. The starting -1
  // matches no article.
  const [readIndex, setReadIndex] = useState(-1);
  const isOnScreen = article.data?.index === index;
  const isRead = isOnScreen && readIndex === index;

  // The order of the cases counts: electronic protocols come first and end the matter, so neither
  // the link nor the success page is reached with them. Otherwise a link wins over normalSign, and
  // with neither the screen just closes.
  const finish = async (here: ReturnType<typeof fromHere>) => {
    callback?.();
    if (electronicProtocolList.length) {
      if (here.isHere()) await userIsVerified(electronicProtocolList.find(({templateID}) => templateID));
      return here.goBack();
    }
    void checkMessaging();
    if (link) here.replace(link as 'MakeStudyPlan', {appendStatus, status});
    else if (normalSign) here.replace('SignSuccess');
    else here.goBack();
  };
  // The button stays pressable while it looks locked, because a press then has an answer: it loads
  // a text that isn't there again, or tells the student to scroll to the end.
  const agree = async () => {
    if (!current) return;
    if (!isOnScreen) return article.reload();
    if (!isRead) return Toast.show({text: '请滑动至底部阅读全部协议~'});
    // Taken before the request, so that what follows the wait is tied to the screen on which the
    // student pressed.
    const here = fromHere();
    try {
      await studyPlanApi.agreeUserAgreement({articleID: id, classroomID: current.classroomID});
    } catch (failure) {
      // The index stays as it is, so the same agreement can be accepted again.
      return Toast.showError(failure, 'top');
    }
    // With two articles, index 0 gives 1 < 2 and shows the second; index 1 gives 2 < 2, which is
    // false, and finishes.
    if (index + 1 < unAgreedArticleList.length) setIndex(index + 1);
    else await finish(here);
  };

  const foot = (
    <View>
      {isOnScreen && !isRead && <Text style={styles.hint}>请滑动至底部阅读全部协议</Text>}
      <View style={styles.buttons}>
        <Touchable style={styles.refuse} onPress={goBack}>
          <Text style={styles.refuseText}>残忍拒绝</Text>
        </Touchable>
        <WideButton label="我已阅读，并同意" style={[styles.agree, !isRead && styles.locked]} onPress={agree} />
      </View>
    </View>
  );
  return (
    <Page isFixed title={article.data?.title} foot={foot} style={styles.paper}>
      {isOnScreen ? (
        <Reader key={index} html={article.data?.content} onRead={(isAtEnd) => setReadIndex(isAtEnd ? index : -1)} />
      ) : (
        <LoadState {...article} />
      )}
    </Page>
  );
}

/** Tells when the end of the text has been seen, also of one that is too short to scroll. A picture that arrives late moves the end. */
function Reader({html, onRead}: {html?: string; onRead: (isAtEnd: boolean) => void}) {
  const styles = useStyles();
  // Layout and scrolling report their sizes separately, so the latest of each is kept here. A ref
  // will do, since nothing drawn depends on them.
  const size = useRef({visible: 0, content: 0, offset: 0});
  const measure = (change: Partial<typeof size.current>) => {
    const before = size.current.content;
    const {visible, content, offset} = Object.assign(size.current, change);
    // Without a height the text is still to be drawn.
    const isAtEnd = visible > 0 && content > 0 && offset + visible >= content - REST;
    // Scrolling back up reports nothing, so a text once read stays read. Only growth takes it
    // back: at 600 visible of 1500 the end counts from offset 870, since 870 + 600 reaches 1470.
    // If a picture then makes it 1800, 1770 is needed and the button locks again.
    if (isAtEnd || content > before) onRead(isAtEnd);
  };
  return (
    <ScrollView
      scrollEventThrottle={100}
      contentContainerStyle={styles.text}
      onLayout={({nativeEvent: {layout}}) => measure({visible: layout.height})}
      onScroll={({nativeEvent: {contentOffset, contentSize, layoutMeasurement}}) =>
        measure({offset: contentOffset.y, content: contentSize.height, visible: layoutMeasurement.height})
      }
    >
      <View onLayout={({nativeEvent: {layout}}) => measure({content: layout.height && layout.height + 2 * PADDING})}>
        <ArticleText html={html} fontSize={14} lineHeight={26} />
      </View>
    </ScrollView>
  );
}

/**
 * The inner view is measured without the padding around it, so it is added twice there: 1460
 * becomes the 1500 that scrolling reports. A height of 0 stays 0, or the bare padding would pass
 * for a short text that has been read. It has to stand above the styles, which use it as soon as
 * they are created.
 */
const PADDING = 20;
const useStyles = createStyles({
  paper: {backgroundColor: shades.paper},
  text: {padding: PADDING},
  hint: {marginBottom: 10, fontSize: 12, lineHeight: 17, textAlign: 'center', color: shades.quietText},
  buttons: {flexDirection: 'row', gap: 12},
  refuse: {flex: 1, alignItems: 'center', justifyContent: 'center', height: 48, borderRadius: 24, backgroundColor: shades.inset},
  refuseText: {fontSize: 15, color: shades.quietText},
  agree: {flex: 2},
  locked: {backgroundColor: shade('#A3BDFC', '#3D7EFF99')},
});
