/*
 * Builds the gallery page: a store made from appModel, the providers around the components, and
 * one stack screen that lists the entries. The theme goes through showTheme, first from the page
 * address and later from the toggle, and useDarkMode brings the current value back to the screen.
 * The choice of entry takes another path: a chip writes it with chooseEntry, and useChosenEntry
 * renders the screen again with the new name. That choice sits in localStorage, so pages beside
 * each other share it, while each page takes its starting theme from its own address.
 */
import {NavigationContainer} from '@react-navigation/native';
import {createStackNavigator} from '@react-navigation/stack';
import {QueryClientProvider} from '@tanstack/react-query';
import {ScrollView, StyleSheet, Text, View} from 'react-native';

import {createStyles} from '../components/createStyles';
import {GestureRoot} from '../components/GestureRoot';
import {OverlayHost} from '../components/Overlay/OverlayHost';
import {ScreenBoundary} from '../components/ScreenBoundary';
import {shades} from '../components/shades';
import {Toggle} from '../components/Toggle';
import Touchable from '../components/Touchable';
import {queryClient} from '../hooks/queryClient';
import {useDarkMode} from '../hooks/useDarkMode';
import {appModel} from '../models/app';
import {buildStore} from '../models/storeBuilder';
import {changeDarkModel} from '../utils/device/darkMode';
import {chooseEntry, useChosenEntry} from './chosenEntry';
import {entries} from './entries';

/**
 * Built at module level because showTheme dispatches to its store before start is called.
 */
const application = buildStore({models: [appModel]});
const Stack = createStackNavigator();

/**
 * Both steps belong together: changeDarkModel gets the mode as 2 or 3, and the dispatch puts the
 * same choice into the store as a boolean. The result of the first is not awaited, so the dispatch
 * does not wait for it.
 */
function showTheme(isDark: boolean) {
  void changeDarkModel(isDark ? 2 : 3);
  application.getStore().dispatch({type: 'app/changeDarkMode', darkMode: isDark});
}
// Runs ahead of start so that the first render already has the theme. "?night" and "?x=1&night"
// match; "?tonight" does not, since the word must follow ? or &.
showTheme(/[?&]night/.test(window.location.search));

/** Every shared component in its states, in the surroundings that the app gives it. */
export default application.start(
  <GestureRoot style={StyleSheet.absoluteFill}>
    <QueryClientProvider client={queryClient}>
      <OverlayHost>
        <NavigationContainer documentTitle={{enabled: false}}>
          <Stack.Navigator screenOptions={{headerShown: false, cardStyle: {flex: 1}}}>
            <Stack.Screen name="Gallery" component={Gallery} />
          </Stack.Navigator>
        </NavigationContainer>
      </OverlayHost>
    </QueryClientProvider>
  </GestureRoot>,
);

function Gallery() {
  const styles = useStyles();
  const isDark = useDarkMode();
  const chosen = useChosenEntry();
  // A name that is not a key of entries, such as "" or one stored before an entry was renamed,
  // shows the whole list rather than an empty page.
  const shown = Object.entries(entries).filter(([name]) => !(chosen in entries) || name === chosen);
  // Entries are keyed by name, so one that stays in the list keeps its state when the choice
  // narrows from all to it. Each has a ScreenBoundary of its own.
  return (
    <View style={styles.page}>
      <View style={styles.bar}>
        <Text style={styles.heading}>共享组件</Text>
        <Text style={styles.theme}>深色</Text>
        <Toggle aria-label="深色" value={isDark} onValueChange={showTheme} />
      </View>
      <Names chosen={chosen} />
      <ScrollView contentContainerStyle={styles.body}>
        {shown.map(([name, Entry]) => (
          <View key={name} style={styles.entry}>
            <Text style={styles.name}>{name}</Text>
            <ScreenBoundary>
              <Entry />
            </ScreenBoundary>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The leading "" becomes the chip for all entries: pressing it stores "", which matches no key. If
 * the stored name is unknown, no chip is highlighted although the list shows everything.
 */
function Names({chosen}: {chosen: string}) {
  const styles = useStyles();
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.names} contentContainerStyle={styles.nameRow}>
      {['', ...Object.keys(entries)].map((name) => (
        <Touchable key={name} style={[styles.chip, name === chosen && styles.chosen]} onPress={() => chooseEntry(name)}>
          <Text style={[styles.chipText, name === chosen && styles.chosenText]}>{name || '全部'}</Text>
        </Touchable>
      ))}
    </ScrollView>
  );
}

/**
 * A horizontal ScrollView grows by default, so names sets flexGrow to 0 to keep the chip row from
 * taking height away from the list below.
 */
const useStyles = createStyles({
  page: {flex: 1, backgroundColor: shades.page},
  bar: {flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16, paddingBottom: 8},
  heading: {flex: 1, fontSize: 22, fontWeight: '600', color: shades.text},
  theme: {fontSize: 13, color: shades.quietText},
  names: {flexGrow: 0},
  nameRow: {gap: 8, paddingHorizontal: 16, paddingVertical: 8},
  chip: {paddingHorizontal: 12, paddingVertical: 5, borderRadius: 15, backgroundColor: shades.surface},
  chosen: {backgroundColor: shades.accent},
  chipText: {fontSize: 13, lineHeight: 20, color: shades.text},
  chosenText: {color: 'white'},
  body: {paddingBottom: 40},
  entry: {paddingTop: 20},
  name: {paddingHorizontal: 16, fontSize: 17, fontWeight: '600', color: shades.text},
});
