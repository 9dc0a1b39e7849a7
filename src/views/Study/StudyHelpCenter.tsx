/*
 * Gives the students of a class help by subject. The subjects become tabs over a pager, both
 * driven by the same index, and each page loads its own questions, which open in a web view. The
 * film's id is read separately and merely adds a header button, so the page works without it.
 * Below the questions a button opens a dialog with numbers to call.
 */
import {useState} from 'react';
import {Linking, ScrollView, Text} from 'react-native';

import {createStyles} from '../../components/createStyles';
import {HeaderButton} from '../../components/HeaderButton';
import Icon from '../../components/Icon';
import {LoadState} from '../../components/LoadState';
import {Dialog} from '../../components/Overlay/Dialog';
import {Page} from '../../components/Page';
import {Pager} from '../../components/Pager/Pager';
import {Tabs} from '../../components/Pager/Tabs';
import {Row, Rows} from '../../components/Rows';
import {shades} from '../../components/shades';
import Touchable from '../../components/Touchable';
import {WideButton} from '../../components/WideButton';
import {useParams} from '../../hooks/useParams';
import {useRequest} from '../../hooks/useRequest';
import {goWebview, navigate} from '../../navigation';
import {helpCenterApi} from '../../services/helpCenterApi';
import {harmless} from '../../utils/harmless';
import {appConfig} from '../../utils/request/appConfig';
import {Toast} from '../../utils/Toast';

const TITLE = '帮助中心';

/** What a class's students often ask, by subject, whom they can call, and the film that shows how to begin. */
export default function StudyHelpCenter() {
  const {classID = 0} = useParams<'StudyHelpCenter'>();
  const [index, setIndex] = useState(0);
  const film = useRequest(() => helpCenterApi.getVideoId({id: classID}), [classID], {quiet: true});
  const menus = useRequest(() => helpCenterApi.getHelpMenu(), [], {onError: () => Toast.show({text: '网络出现问题！请重试'})});
  // 0 means no film, be it still loading, failed or without an id; the button needs an id above 0.
  const videoId = film.data?.videoId ?? 0;
  const all = menus.data ?? [];
  // Loading, failure and an empty answer all end here, so the tabs and pager below have at least
  // one subject.
  if (!all.length) return <LoadState {...menus} title={TITLE} />;
  // The pager's count is the length of `all`, which is what the `!` on `all[place]` relies on.
  return (
    <Page isFixed title={TITLE} action={videoId > 0 && <HeaderButton label="视频教程" onPress={() => navigate('StudyHelpVideo', {videoId})} />}>
      <Tabs titles={all.map(({title}) => title)} index={index} onChange={setIndex} />
      <Pager count={all.length} index={index} onChange={setIndex} renderPage={(place) => <HelpQuestionList id={all[place]!.id} />} />
    </Page>
  );
}

/**
 * The questions are read quietly: while they load, fail or are empty the list is left out, and the
 * button to consult remains.
 */
function HelpQuestionList({id}: {id: number}) {
  const styles = useStyles();
  const questions = useRequest(() => helpCenterApi.getHelpQuestionList({id}), [id], {quiet: true});
  const [isOpen, setOpen] = useState(false);
  // Boolean() is needed because a length of 0 would otherwise be handed on as a child, and React
  // Native can't draw a bare number outside Text. In the link the subject's id precedes the
  // question's: 3 and 12 end it in 3/12.
  return (
    <ScrollView contentContainerStyle={styles.list}>
      {Boolean(questions.data?.length) && (
        <Rows>
          {questions.data!.map((question) => (
            <Row key={question.id} label={question.title} onPress={() => void goWebview({url: `${appConfig.BASE_URL}/i/study/helpDetail/${id}/${question.id}`})} />
          ))}
        </Rows>
      )}
      <WideButton label="我要咨询" style={styles.ask} onPress={() => setOpen(true)} />
      <Consult isOpen={isOpen} onClose={() => setOpen(false)} />
    </ScrollView>
  );
}

/**
 * Holds no state of its own: the backdrop, the back button and the cross each call onClose, and
 * the parent closes it. Tapping a number leaves it open.
 */
function Consult({isOpen, onClose}: {isOpen: boolean; onClose: () => void}) {
  const styles = useStyles();
  // A person without a number is still listed, as 暂未公布, but his row is disabled, so no tel: link
  // without a number is opened.
  const people = [
    {name: '班主任:', number: appConfig.HEAD_TEACHER_PHONE},
    {name: '客服:', number: appConfig.SERVICE_PHONE},
  ];
  // openURL rejects on a device that can't take tel: links, and the catch keeps that from becoming
  // an unhandled rejection.
  return (
    <Dialog visible={isOpen} label="我要咨询" style={styles.card} onBackdropPress={onClose} onBackButtonPress={onClose}>
      <Touchable aria-label="关闭" hitSlop={10} style={styles.close} onPress={onClose}>
        <Icon type="EvilIcons" name="close" style={styles.cross} />
      </Touchable>
      {people.map(({name, number}) => (
        <Touchable key={name} role="link" disabled={!number} style={styles.person} onPress={() => void Linking.openURL(`tel:${number}`).catch(harmless)}>
          <Text style={styles.name}>
            {name}
            <Text style={number ? styles.number : styles.none}>{number || '暂未公布'}</Text>
          </Text>
        </Touchable>
      ))}
    </Dialog>
  );
}

/**
 * The cross is placed absolutely and takes no room of its own. It ends at about 12 + 26 = 38, so
 * the card's top padding of 44 keeps the first row clear of it.
 */
const useStyles = createStyles({
  list: {gap: 40, padding: 15},
  ask: {alignSelf: 'center', width: 180, backgroundColor: '#C93527'},
  card: {width: '80%', padding: 24, paddingTop: 44},
  close: {position: 'absolute', top: 12, right: 12},
  cross: {fontSize: 26, color: shades.quietText},
  person: {justifyContent: 'center', minHeight: 48},
  name: {fontSize: 18, lineHeight: 26, color: shades.text},
  number: {color: shades.accentText},
  none: {color: shades.quietText},
});
