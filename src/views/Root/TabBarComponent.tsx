/*
 * Draws the tab bar and carries out each change of tab, whether it comes from a press or from an
 * event. A press is counted, offered to the navigator's listeners and then goes the same way as an
 * event: through one function that switches at once or keeps the wish for a tab still to come. The
 * unread count arrives by event and goes both to the badge and to the launcher's icon. The bar
 * also answers two questions from elsewhere, for the unread count and for the place of the study
 * icon.
 */
import type {BottomTabBarProps} from '@react-navigation/bottom-tabs';
import {useEffect, useEffectEvent, useRef, useState, type ComponentRef, type ReactNode} from 'react';
import {Image, Pressable, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {createStyles, shade} from '../../components/createStyles';
import {shades} from '../../components/shades';
import {useApp, useAppDispatch} from '../../hooks/useApp';
import {useDarkMode} from '../../hooks/useDarkMode';
import {ImShow} from '../../host/ImShow';
import {UMUserCustomActionCollection} from '../../host/services';
import type {StudyIconPosition} from '../../models/app/types';
import {partnerTabs} from '../../navigation/tabs';
import type {FestivalSkinSection} from '../../services/festivalApi';
import {useDress} from '../../shared/festival/Dress';
import {isIOS} from '../../utils/device/deviceUtils';
import {localPicture} from '../../utils/device/pictureFiles';
import {listen, useAppEvent} from '../../utils/events';
import {tabsDress} from './start/festival';
import {UnreadBadge} from './UnreadBadge';

/**
 * Only tabs with these route names lend their icon to the tour. The partner's study tab has a name
 * of its own, so there the ref stays empty and measuring is refused.
 */
const STUDY_TABS = ['Study', 'NewStudy'];

/** The bar under the tabs: icons and labels, dressed by the festival skin, and the unread messages. */
export default function TabBarComponent({state, descriptors, navigation}: BottomTabBarProps) {
  const styles = useStyles();
  const {bottom} = useSafeAreaInsets();
  const skin = useDress(tabsDress);
  const badge = useUnreadBadge();
  const studyIcon = useStudyIcon();
  const isPartner = useApp((app) => app.user.isQELTA);
  const goTo = useTabSwitch({state, navigation});
  // Callers use the ordinary names. For a partner's student they are translated first, and a name
  // without a counterpart goes through unchanged.
  useAppEvent('goToMainTab', ({name, params}) => goTo((isPartner && partnerTabs[name]) || name, params));

  // The count comes first, so that a press on the selected tab is counted as well. The tabPress
  // event has to go out even then, because screens may listen for it; a listener that prevents the
  // default keeps the bar from switching.
  function press(name: string, key: string, isFocused: boolean) {
    void UMUserCustomActionCollection.UMUserCustomAction?.(`plm-tab-${name}`, `${name}tab`);
    const event = navigation.emit({type: 'tabPress', target: key, canPreventDefault: true});
    if (!isFocused && !event.defaultPrevented) goTo(name);
  }

  return (
    <View style={[styles.bar, {paddingBottom: bottom}]} role="tablist">
      {state.routes.map(({key, name}, place) => {
        const isFocused = place === state.index;
        const {title = name, tabBarIcon} = descriptors[key]!.options;
        return (
          <Pressable
            key={key}
            role="tab"
            aria-selected={isFocused}
            onPress={() => press(name, key, isFocused)}
            style={({pressed}) => [styles.item, pressed && styles.pressed]}
          >
            <View ref={STUDY_TABS.includes(name) ? studyIcon : undefined} style={styles.content}>
              <TabItem title={title} isFocused={isFocused} skin={skin} badge={name === 'Tim' ? badge : 0}>
                {tabBarIcon?.({focused: isFocused, color: '', size: 25})}
              </TabItem>
            </View>
          </Pressable>
        );
      })}
    </View>
  );
}

/** So long after the start a student may still expect the tab that he came for. */
const PATIENCE = 10_000;

/**
 * Switches to a tab; what is none of the student's tabs opens above them. The messages get their tab once the phone's
 * client has signed in: who comes for them earlier is led there then.
 */
function useTabSwitch({state: {routes}, navigation}: Pick<BottomTabBarProps, 'state' | 'navigation'>) {
  // At most one wish waits. It lives in a ref since nothing drawn depends on it, and each later
  // call of goTo replaces or clears it: a student who has pressed another tab meanwhile is not
  // pulled away.
  const awaited = useRef<{name: string; params?: object; until: number}>(undefined);
  const isThere = (wanted: string) => routes.some(({name}) => name === wanted);
  const goTo = (name: string, params?: object) => {
    // The parent navigator is asked too, since a name that is no tab may be a screen that opens
    // above them all.
    const canOpen = isThere(name) || navigation.getParent()?.getState().routeNames.includes(name);
    awaited.current = canOpen ? undefined : {name, params, until: Date.now() + PATIENCE};
    if (canOpen) navigation.navigate(name, params);
  };
  // An effect event sees the routes of the latest drawing, though the effect below depends on
  // their number alone.
  const goOn = useEffectEvent(() => {
    const wanted = awaited.current;
    // With a wish made at 0 ms, a tab that comes after 4,000 ms is opened, and one that comes
    // after 12,000 ms is not. goTo then finds the tab and clears the wish, so it is fulfilled
    // once.
    if (wanted && isThere(wanted.name) && Date.now() < wanted.until) goTo(wanted.name, wanted.params);
  });
  // A tab that comes or goes changes the number of routes. A mere change of the selected tab does
  // not, and so never wakes a wish.
  useEffect(() => goOn(), [routes.length]);
  return goTo;
}

interface ItemProps {
  title: string;
  isFocused: boolean;
  skin: FestivalSkinSection | null;
  badge: number;
  /** The built-in icon, for a tab that the skin does not dress. */
  children: ReactNode;
}

function TabItem({title, isFocused, skin, badge, children}: ItemProps) {
  const styles = useStyles();
  const isDark = useDarkMode();
  // The skin's entries are matched by the visible title, not by the route name. A tab without an
  // entry keeps its built-in icon and colours.
  const dress = skin?.festivalConfigArray?.find(({name}) => name === title);
  // The two states are looked up separately: an entry with only one of the pictures leaves the
  // built-in icon to the other state.
  const picture = isFocused ? dress?.localUrlSelect : dress?.localUrl;
  const [day, night] = isFocused ? [skin?.fontColorSelect, skin?.nightFontColorSelect] : [skin?.fontColor, skin?.nightFontColor];
  return (
    <>
      <View>
        {picture ? <Image source={{uri: localPicture(picture)}} style={styles.icon} /> : children}
        <UnreadBadge count={badge} />
      </View>
      <Text style={[styles.label, isFocused && styles.focusedLabel, dress && {color: isDark ? night : day}]}>{title}</Text>
    </>
  );
}

/** The unread messages, here and on the launcher's icon. */
function useUnreadBadge(): number {
  // The store gives only the first value, for what was counted before the bar was drawn. After
  // that the events alone move the badge.
  const [badge, setBadge] = useState(useApp((app) => app.unreadNum));
  useAppEvent('conversationUnreadNum', ({num}) => {
    setBadge(num);
    void ImShow.setAppBadge?.(num);
  });

  // The listener below is set up once, on mounting. Through this effect event it still tells the
  // count of the moment when it is asked, not the one from the start.
  const answer = useEffectEvent((tell: (count: number) => unknown) => tell(badge));
  useEffect(() => {
    // Only the first to ask gets an answer.
    const question = listen('getConversationUnreadNum', (tell) => {
      // Removed before the answer is given, so that a question asked from within the answer finds
      // no listener.
      question.remove();
      answer(tell);
    });
    return () => question.remove();
  }, []);
  return badge;
}

/** Offers to measure where the study tab's icon stands, for the tour that points at it. */
function useStudyIcon() {
  const icon = useRef<ComponentRef<typeof View>>(null);
  const dispatch = useAppDispatch();

  const getPositionInfo = () =>
    new Promise<StudyIconPosition>((resolve, reject) => {
      // Without a mounted study icon the promise is refused at once, and the store keeps what it
      // had.
      if (!icon.current) return reject();
      icon.current.measure((x, y, width, height, pageX, pageY) => {
        // A zero in the size or in the place on the page means that the position is not known. The
        // x and y within the parent may well be 0 and are not tested.
        const isKnown = width && height && pageX && pageY;
        const position = {x, y, width, height, pageX, pageY};
        // The store hears of a failed measurement too, so that no earlier position stays there as
        // if it still held.
        void dispatch({type: 'app/setStudyIconPositionInfo', payload: isKnown ? position : ''});
        if (isKnown) resolve(position);
        else reject();
      });
    });
  // The asker receives the function, not a position, and so chooses the moment of measuring and
  // can measure again.
  useAppEvent('getIconPosition', (take) => take(getPositionInfo));
  return icon;
}

const useStyles = createStyles({
  bar: {
    flexDirection: 'row',
    borderTopWidth: 1,
    borderColor: shade('#EFEFEF', '#1F1F1F'),
    backgroundColor: shades.surface,
  },
  item: {flex: 1, alignItems: 'center', justifyContent: 'center', height: isIOS() ? 49 : 54},
  pressed: {opacity: 0.8},
  content: {alignItems: 'center'},
  icon: {width: 25, height: 25},
  label: {marginTop: 1, fontSize: 10, color: '#999999'},
  focusedLabel: {fontWeight: '500', color: shades.strongText},
});
