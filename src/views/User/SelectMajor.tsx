/*
 * Searches majors by keyword while the student types, and saves the text in the field. Typing
 * updates the field at once and starts a delayed search, whose answer fills the list below.
 * Tapping a result only copies it into the field; the save button sends whatever stands there, so
 * a name that isn't in the list can be saved too. What follows a save depends on the route's type.
 */
import {useEffect, useRef, useState, type ComponentRef} from 'react';
import {FlatList, Text, type TextInput, View} from 'react-native';

import {Card} from '../../components/Card';
import {createStyles} from '../../components/createStyles';
import DashLine from '../../components/DashLine';
import {Field} from '../../components/Field';
import {HeaderButton} from '../../components/HeaderButton';
import {Page} from '../../components/Page';
import {shades} from '../../components/shades';
import Touchable from '../../components/Touchable';
import {useLastPress} from '../../hooks/useLastPress';
import {useParams} from '../../hooks/useParams';
import {fromHere} from '../../navigation/fromHere';
import {appApi} from '../../services/appApi';
import {isIOS, screenW} from '../../utils/device/deviceUtils';
import {harmless} from '../../utils/harmless';
import {Toast} from '../../utils/Toast';
import {saveField} from './profile/saveField';

/**
 * Milliseconds handed to useLastPress, so that a search isn't sent for each letter.
 */
const PAUSE = 500;

/** The student's major, found by a part of its name. */
export default function SelectMajor() {
  const styles = useStyles();
  const {majorName, type, emitData} = useParams<'SelectMajor'>();
  // The route may bring the name itself or a function that returns it; nothing in either case
  // gives an empty field.
  const [value, setValue] = useState(() => (typeof majorName === 'function' ? majorName() : majorName) ?? '');
  // The keyword is kept with its results, so the blue part fits the search they came from and not
  // what has been typed since.
  const [found, setFound] = useState({keyString: '', names: [] as string[]});
  const field = useFocusOnOpening();

  // What was typed last; an answer to anything older comes too late.
  const newest = useRef('');
  const search = useLastPress(async (keyword: string) => {
    const answer = await appApi.getMajor({keyword}).catch(harmless);
    // If "数" is answered after "数学" was typed, the two differ and the answer is dropped. A failed
    // search leaves the list as it was.
    if (answer && newest.current === keyword) setFound({keyString: keyword, names: (answer.list ?? []).map(({name}) => name)});
  }, PAUSE);
  const change = (text: string) => {
    // Set before the search starts, since the answer is compared with it. Tapping a result doesn't
    // pass through here, so it starts no new search.
    newest.current = text;
    setValue(text);
    search(text);
  };

  const save = async () => {
    const here = fromHere();
    try {
      // A falsy answer ends here, with no success message and the page still open.
      if (!(await saveField('majorName', value))) return;
    } catch (failure) {
      return Toast.show({text: `保存失败${(failure as {msg?: string}).msg ?? ''}`});
    }
    // Without a type the page stays open after the save. With one, the caller gets the name first
    // and then the page closes.
    if (!type) return Toast.show({text: '保存成功'});
    emitData?.({majorName: value});
    here.goBack();
  };

  return (
    <Page isFixed title="我的专业" action={<HeaderButton label="保存" onPress={save} />} style={styles.body}>
      <Card>
        <Field ref={field} placeholder="请输入关键字搜索专业" value={value} onChangeText={change} />
      </Card>
      {found.names.length > 0 && (
        <FlatList
          automaticallyAdjustKeyboardInsets
          data={found.names}
          keyExtractor={(name, index) => `${index} ${name}`}
          keyboardShouldPersistTaps="handled"
          style={styles.list}
          ListHeaderComponent={
            <View>
              <Text style={styles.caption}>搜索结果</Text>
              <DashLine sWidth={screenW - 32} />
            </View>
          }
          renderItem={({item}) => (
            <Touchable style={styles.row} onPress={() => setValue(item)}>
              <Name name={item} keyString={found.keyString} />
            </Touchable>
          )}
        />
      )}
    </Page>
  );
}

/** Where the name holds the keyword first, it is blue. */
function Name({name, keyString}: {name: string; keyString: string}) {
  const styles = useStyles();
  // For the name "应用数学" and the keyword "数学", start is 2 and end is 4, so "应用" stays plain and
  // "数学" is blue. The match is exact, upper and lower case included.
  const start = name.indexOf(keyString);
  // An empty keyword would be found at 0, so it needs its own test.
  if (!keyString || start < 0) return <Text style={styles.name}>{name}</Text>;
  const end = start + keyString.length;
  return (
    <Text style={styles.name}>
      {name.slice(0, start)}
      <Text style={styles.match}>{name.slice(start, end)}</Text>
      {name.slice(end)}
    </Text>
  );
}

/** Android's keyboard comes only once the screen has arrived. */
function useFocusOnOpening() {
  const field = useRef<ComponentRef<typeof TextInput>>(null);
  useEffect(() => {
    // On iOS the focus comes in the next task, elsewhere after one second. The field may be gone
    // by then, hence the optional call.
    const timer = setTimeout(() => field.current?.focus(), isIOS() ? 0 : 1000);
    // Leaving the page early cancels a focus that is still waiting.
    return () => clearTimeout(timer);
  }, []);
  return field;
}

/**
 * The list takes the height left under the search card and scrolls inside it, which goes with the
 * page being fixed.
 */
const useStyles = createStyles({
  body: {paddingTop: 16, paddingHorizontal: 16},
  list: {flex: 1, marginTop: 16},
  caption: {paddingBottom: 10, fontSize: 13, lineHeight: 18, color: shades.quietText},
  row: {justifyContent: 'center', minHeight: 44},
  name: {fontSize: 15, lineHeight: 22, color: shades.text},
  match: {color: shades.accentText},
});
