/*
 * Works out which tabs the current student gets and hands them to the bottom tab navigator, which
 * draws them under a bar of the app's own. The list is computed anew from the store's flags and
 * from a choice that comes by event, so tabs appear, vanish or change their screen while the app
 * runs. On mounting, the host is asked once whether the messaging client is signed in, and a yes
 * is passed on as the same event that the phone sends itself.
 */
import {createBottomTabNavigator} from '@react-navigation/bottom-tabs';
import {lazy, useEffect, useState, type ComponentType, type ReactElement} from 'react';
import {Image, StyleSheet, View} from 'react-native';

import {StudentTab} from '../../components/StudentScreen';
import {useApp} from '../../hooks/useApp';
import {ImShow} from '../../host/ImShow';
import ImageRes from '../../image/ImageRes';
import {emit, useAppEvent} from '../../utils/events';
import {harmless} from '../../utils/harmless';
import Home from '../Home/Home';
import TabBarComponent from './TabBarComponent';
import {useTabsStart} from './useTabsStart';

interface TabEntry {
  /**
   * The route name. It also serves as the key of the screen, and the bar builds the counted action
   * from it.
   */
  name: string;
  /**
   * More than a label: the bar finds the festival skin's pictures for a tab by comparing their
   * name with this title.
   */
  title: string;
  screen: ComponentType;
  img: keyof typeof ImageRes;
  selectImg: keyof typeof ImageRes;
}

const Tabs = createBottomTabNavigator();

const home: TabEntry = {name: 'Home', title: '首页', screen: Home, img: 'home', selectImg: 'homeSelect'};
/**
 * The lazy screens are created here, once, and not while drawing: a new lazy component at each
 * drawing would mount its screen anew and lose its state. The bar knows this tab by its route name
 * when it places the badge.
 */
const messages: TabEntry = {
  name: 'Tim',
  title: '消息',
  screen: lazy(() => import('../User/Tim')),
  img: 'conversation',
  selectImg: 'conversationSelect',
};
/**
 * Both forms of the study tab share one route name, so changing between them leaves the route in
 * place and only exchanges its component.
 */
const study = {name: 'Study', title: '学习', img: 'study', selectImg: 'studySelect'} as const;
const newStudy: TabEntry = {...study, screen: lazy(() => import('../Study/NewStudy'))};
const oldStudy: TabEntry = {...study, screen: lazy(() => import('../Study/Study'))};
const user: TabEntry = {name: 'User', title: '我的', screen: lazy(() => import('../User/User')), img: 'my', selectImg: 'mySelect'};

const partnerTabs: TabEntry[] = [
  {...study, name: 'QELTAStudy', screen: lazy(() => import('../Study/QELTAStudy'))},
  {...user, name: 'QELTAUser', screen: lazy(() => import('../User/QELTAUser'))},
];

const ofStudent = ({children}: {children: ReactElement}) => <StudentTab>{children}</StudentTab>;

function useTabs(): TabEntry[] {
  const isPartner = useApp((app) => app.user.isQELTA);
  const hasMessages = useApp((app) => app.hasImIcon);
  const storedOldStudy = useApp((app) => app.isOldStudy);
  // Undefined until an event brings a choice. From then on the choice outweighs the stored flag,
  // even when it is false: "0" gives false, and false ?? true stays false, so the new form is
  // shown. Any other value picks the old one.
  const [chosenOldStudy, setOldStudy] = useState<boolean>();
  useAppEvent('UpdateOldStudy', (choice) => setOldStudy(choice !== '0'));
  useAppEvent('isShowImIcon', (tell) => tell(hasMessages));

  // Without the messages tab nothing would clear the unread count.
  useEffect(() => (hasMessages ? () => emit('conversationUnreadNum', {num: 0}) : undefined), [hasMessages]);

  // This return has to stay below the hooks, which must run in the same order at each drawing,
  // whoever the student is.
  if (isPartner) return partnerTabs;
  return [home, ...(hasMessages ? [messages] : []), (chosenOldStudy ?? storedOldStudy) ? oldStudy : newStudy, user];
}

/**
 * The messaging client may have signed in, and said so, before the app listened. Its "no" changes nothing: a slow phone
 * can give it when the client has signed in since.
 */
async function askForMessages() {
  // The host answers with text, and "0" would count as true, so it is made a number first. Where
  // the host lacks the method, undefined becomes NaN, which also means no.
  if (Number(await ImShow.checkImLoginStatus?.())) emit('ImLoginStateEvent', '{"isLogin":1}');
}

/** The tabs that this student has, over their bar. */
export default function Tab() {
  const tabs = useTabs();
  useTabsStart();
  useEffect(() => void askForMessages().catch(harmless), []);

  return (
    <Tabs.Navigator tabBar={(bar) => <TabBarComponent {...bar} />} screenOptions={{headerShown: false}} screenLayout={ofStudent}>
      {tabs.map(({name, title, screen, img, selectImg}) => (
        <Tabs.Screen
          key={name}
          name={name}
          component={screen}
          options={{
            title,
            // The bar calls this only for a tab without a picture from the skin.
            tabBarIcon: ({focused}) => <TabIcon picture={ImageRes[img]} selected={ImageRes[selectImg]} isSelected={focused} />,
          }}
        />
      ))}
    </Tabs.Navigator>
  );
}

/** Both pictures stand ready, so that no tab loses its icon for a moment when it is pressed. */
function TabIcon({picture, selected, isSelected}: {picture: number; selected: number; isSelected: boolean}) {
  return (
    <View style={styles.icon}>
      <Image source={picture} style={[styles.picture, isSelected && styles.hidden]} />
      <Image source={selected} style={[styles.picture, !isSelected && styles.hidden]} />
    </View>
  );
}

const styles = StyleSheet.create({
  icon: {width: 25, height: 25},
  picture: {...StyleSheet.absoluteFill, width: 25, height: 25},
  hidden: {opacity: 0},
});
