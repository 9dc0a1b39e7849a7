/*
 * Renders Home's top bar: a scrolling row of exam categories, a messages button with an unread
 * badge, and a button for further functions. The chosen category comes from Home's place, and a
 * press only calls `onChoose`, so the mark moves when that place changes. A non-empty `navBgColor`
 * switches the bar, its texts, icons and edge to their festival look together. The badge reads its
 * own number and exists only while there is a user id.
 */
import {useRef, type ComponentRef} from 'react';
import {Image, ScrollView, Text, View} from 'react-native';

import {createStyles, shade} from '../../../components/createStyles';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {useApp} from '../../../hooks/useApp';
import {useUnlessRefused} from '../../../hooks/useFailure';
import {useMoreAhead} from '../../../hooks/useMoreAhead';
import {useRequest} from '../../../hooks/useRequest';
import type {ExamCategory} from '../../../models/app/types';
import {checkLogin} from '../../../navigation';
import {messageCenterApi} from '../../../services/messageCenterApi';
import {marginTop} from '../../../utils/device/statusBarRoom';
import {everything} from '../category';
import {useHomePlace} from '../place';
import {useHomeFocus} from '../useHomeFocus';

const message = require('../img/message.png') as number;
const add = require('../img/add.png') as number;

interface Props {
  /** The festival's colour, which wins over day and night. */
  navBgColor: string;
  /**
   * Also called for the category that is already chosen; the caller decides whether that matters.
   */
  onChoose: (category: ExamCategory) => void;
  onAdd: () => void;
}

/**
 * Room kept to the left of the chosen tab when it is scrolled into sight: a tab that starts at 300
 * scrolls the row to 210, which leaves part of the tab before it visible.
 */
const PREVIOUS = 90;
/** From nothing to a colour, given by its six digits. */
const fadeInto = (colour: string) => `linear-gradient(90deg, ${colour}00, ${colour})`;

/** The exam categories, the student's messages, and the way to some more. */
export function HomeHeader({navBgColor, onChoose, onAdd}: Props) {
  const styles = useStyles();
  // `examtype` is null until a category is known; the row then marks `everything`, which is put
  // before the school's own categories.
  const {examtype, categories} = useHomePlace();
  const uid = useApp((app) => app.user.uid);
  // Applied after `chosen` in the style list, since the later style wins and white has to replace
  // the usual strong text colour.
  const onSkin = navBgColor ? styles.onSkin : undefined;
  const tabs = useRef<ComponentRef<typeof ScrollView>>(null);
  // The listeners are spread on the scroll view and feed `hasMore`, which decides whether the
  // fading edge shows. Without them the edge could not follow the scrolling.
  const [hasMore, listeners] = useMoreAhead();
  return (
    <View style={[styles.header, navBgColor ? {backgroundColor: navBgColor} : undefined]}>
      <ScrollView
        ref={tabs}
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={100}
        role="radiogroup"
        aria-label="考试"
        style={styles.tabs}
        {...listeners}
      >
        {[everything, ...categories].map((category) => {
          const isChosen = category.id === (examtype ?? everything.id);
          return (
            <Touchable
              key={category.id}
              role="radio"
              aria-checked={isChosen}
              style={styles.tab}
              // The chosen one is larger than before: it comes into sight together with the one before it.
              onLayout={({nativeEvent: {layout}}) => isChosen && tabs.current?.scrollTo({x: layout.x - PREVIOUS})}
              onPress={() => onChoose(category)}
            >
              <Text style={[styles.name, navBgColor ? styles.quietOnSkin : undefined, isChosen && [styles.chosen, onSkin]]}>{category.simpleName}</Text>
              <View style={[styles.mark, isChosen && (navBgColor ? styles.markOnSkin : styles.chosenMark)]} />
            </Touchable>
          );
        })}
      </ScrollView>
      {hasMore && <View style={[styles.edge, navBgColor ? {backgroundImage: fadeInto(navBgColor)} : undefined]} />}
      <Touchable aria-label="消息" style={styles.button} onPress={() => void checkLogin({routeName: 'MessageCenter'})}>
        <Image source={message} style={[styles.icon, navBgColor ? styles.white : undefined]} />
        {uid !== '' && <UnreadNumber key={uid} />}
      </Touchable>
      <Touchable aria-label="更多功能" style={styles.button} onPress={onAdd}>
        <Image source={add} style={[styles.icon, navBgColor ? styles.white : undefined]} />
      </Touchable>
    </View>
  );
}

/**
 * The highest number written out: 99 shows as "99", 100 as "99+".
 */
const MOST = 99;

/**
 * Adds up the two kinds of unread messages and draws the badge. The header gives it the user id as
 * key, so another student's sign-in mounts it afresh and the count of the one before is not
 * carried over.
 */
function UnreadNumber() {
  const styles = useStyles();
  const read = useRequest(() => messageCenterApi.unreadMsgNum(), [], {quiet: true});
  // Reads the number again on the way back to Home, when messages may have been read meanwhile,
  // and when the category changes.
  useHomeFocus(read.reload);
  // Both numbers fall back to 0 when there is no answer or a field is absent, so the sum below is
  // never NaN for that reason.
  const {intMsgNum = 0, sysMsgNum = 0} = useUnlessRefused(read) ?? {};
  const count = intMsgNum + sysMsgNum;
  if (!count) return null;
  // Two digits need side padding: 7 and 2 give 9 in a round badge, 7 and 3 give 10 in a wide one.
  return (
    <View style={[styles.badge, count > 9 && styles.wide]}>
      <Text style={styles.count}>{count > MOST ? `${MOST}+` : count}</Text>
    </View>
  );
}

/**
 * The header's height includes the status bar's room and its padding takes the same room away
 * again: with a `marginTop` of 24 it is 80 high and leaves 56, the height of a tab.
 */
const useStyles = createStyles({
  header: {flexDirection: 'row', alignItems: 'center', height: 56 + marginTop, paddingTop: marginTop, paddingRight: 10, backgroundColor: shades.surface},
  tabs: {flex: 1},
  tab: {alignItems: 'center', justifyContent: 'center', minWidth: 62, height: 56, paddingHorizontal: 10},
  name: {fontSize: 16, lineHeight: 24, color: shade('#999999', '#A6A6A6')},
  chosen: {fontSize: 18, fontWeight: '600', color: shades.strongText},
  quietOnSkin: {color: '#FFFFFFD9'},
  onSkin: {color: 'white'},
  mark: {width: 26, height: 4, marginTop: 4, borderRadius: 2},
  chosenMark: {backgroundColor: shades.accent},
  markOnSkin: {backgroundColor: 'white'},
  /** More tabs than fit go on under it. */
  edge: {
    width: 22,
    height: '100%',
    marginLeft: -22,
    pointerEvents: 'none',
    backgroundImage: shade(fadeInto('#FFFFFF'), fadeInto('#323232')),
  },
  button: {alignItems: 'center', justifyContent: 'center', width: 40, height: 44},
  icon: {width: 26, height: 26, tintColor: shades.text},
  white: {tintColor: 'white'},
  badge: {
    position: 'absolute',
    top: 5,
    left: 20,
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 16,
    height: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: shades.surface,
    backgroundColor: '#D92D20',
  },
  wide: {paddingHorizontal: 4},
  count: {fontSize: 9, lineHeight: 13, fontWeight: '600', color: 'white'},
});
