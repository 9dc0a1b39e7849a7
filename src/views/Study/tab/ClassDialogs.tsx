/*
 * Draws the four overlays of a tab by class: its notice, a picture, the chooser of a new class and
 * the message after a move. They keep no state of their own. The notice and the picture are read
 * from the ClassTab store, the other two from the ClassMigration that hangs on it, and an overlay
 * is open while its field there is filled. Taps go back as calls on these stores, which empty the
 * field and so close the overlay.
 */
import {Image, Pressable, ScrollView, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {createStyles, shade} from '../../../components/createStyles';
import Icon from '../../../components/Icon';
import {Dialog} from '../../../components/Overlay/Dialog';
import {Sheet} from '../../../components/Overlay/Sheet';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {WideButton} from '../../../components/WideButton';
import ImageRes from '../../../image/ImageRes';
import {goWebview} from '../../../navigation';
import type {MigrationClassInfo} from '../../../services/classRecords';
import {appConfig} from '../../../utils/request/appConfig';
import {useStore} from '../../../utils/Store';
import {withoutTags} from '../../../utils/texts/html';
import type {ClassMigration} from './ClassMigration';
import type {ClassTab} from './ClassTab';

/** What opens above a tab by class. */
export function ClassDialogs({tab}: {tab: ClassTab}) {
  // All four stay mounted and each finds out from its store whether to show, so nothing here has
  // to know which one is open.
  return (
    <>
      <ClassBulletinDialog tab={tab} />
      <ClassPopup tab={tab} />
      <RemoveClassDialog migration={tab.migration} />
      <RemoveClassSuccessDialog migration={tab.migration} />
    </>
  );
}

/** The plain text of a notice. */
export const parseHtml = (html = ''): string => withoutTags(html).replace(/&nbsp;/g, ' ').trim();

/** The class's notice. */
function ClassBulletinDialog({tab}: {tab: ClassTab}) {
  const styles = useStyles();
  // Both the content and the switch: the dialog is visible while there is a bulletin, and
  // closeBulletin takes it away.
  const bulletin = useStore(tab, (state) => state.bulletin);
  // Needed for the address of the notice, which is made of the class's id and the bulletin's own.
  const classID = useStore(tab, (state) => state.classID);
  // Closes first, so that the dialog does not lie over the page that opens or wait there on the
  // way back. The bulletin in this function is the one of the current render, so its id can still
  // be read after the store has let go of it.
  const openNotice = () => {
    tab.closeBulletin();
    // Class 31 with bulletin 7 ends in /class/31/news/7. Opening is not waited for.
    void goWebview({url: `${appConfig.BASE_URL}/i/v2/study/class/${classID}/news/${bulletin?.id ?? 0}`});
  };
  // A tap beside the dialog is given no handler, unlike in ClassPopup. The back button, 知道了 and
  // the cross all end in closeBulletin.
  return (
    <Dialog visible={Boolean(bulletin)} label="班级公告" style={styles.notice} onBackButtonPress={tab.closeBulletin}>
      <Image source={ImageRes.laba} style={styles.horn} />
      <Text role="heading" style={styles.title}>
        班级公告
      </Text>
      <Text selectable numberOfLines={3} style={styles.text}>
        {parseHtml(bulletin?.content)}
      </Text>
      <View style={styles.buttons}>
        <Touchable style={[styles.button, styles.second]} onPress={tab.closeBulletin}>
          <Text style={styles.secondWord}>知道了</Text>
        </Touchable>
        <Touchable style={[styles.button, styles.first]} onPress={openNotice}>
          <Text style={styles.firstWord}>查看详情</Text>
        </Touchable>
      </View>
      <Close onPress={tab.closeBulletin} />
    </Dialog>
  );
}

/** A picture of the school's marketing. */
function ClassPopup({tab}: {tab: ClassTab}) {
  const styles = useStyles();
  // The address of the picture, which is also the switch: without one the dialog is hidden, and
  // the fallback in the source merely fills the type meanwhile.
  const popup = useStore(tab, (state) => state.popup);
  return (
    <Dialog visible={Boolean(popup)} label="活动" style={styles.popup} onBackdropPress={tab.closePopup} onBackButtonPress={tab.closePopup}>
      <Image source={{uri: popup ?? ''}} style={styles.popupPicture} />
      <Pressable role="button" aria-label="关闭" style={styles.popupClose} onPress={tab.closePopup}>
        <Icon type="Ionicons" name="close" style={styles.popupCross} />
      </Pressable>
    </Dialog>
  );
}

/** Lets the student of a closed class choose the one in which he goes on. */
export function RemoveClassDialog({migration}: {migration: ClassMigration}) {
  const styles = useStyles();
  // Added to the panel's padding of 20: with an inset of 34 the button ends 54 above the edge of
  // the screen.
  const {bottom} = useSafeAreaInsets();
  // With selectIndex at -1 no row is checked and the button is disabled; at 0 the first row is
  // checked and the button can be pressed. While showLoading is set the rows are disabled, so the
  // mark stays on the class to which he is being moved.
  const {isVisible, data, selectIndex, showLoading} = useStore(migration, (state) => state);
  // Dismissing during a move hides the sheet but does not stop the request. The button calls
  // startRemoveClass through an arrow function, because that method takes an optional target:
  // given directly, it would take whatever the button passes to onPress for the class to join.
  return (
    <Sheet isVisible={isVisible} label="更新班级" onBackdropPress={migration.dismiss} onBackButtonPress={migration.dismiss} style={styles.sheet}>
      <View style={[styles.panel, styles.chooser, {paddingBottom: 20 + bottom}]}>
        <Text role="heading" style={styles.title}>
          您的班级需要更新啦~
        </Text>
        <Text style={[styles.text, styles.reason]}>根据您的班级状态，我们已为您提供可更新的班级服务</Text>
        <ScrollView style={styles.targets} role="radiogroup">
          {data.map((target, index) => (
            <Touchable
              key={target.classroomId}
              role="radio"
              aria-checked={index === selectIndex}
              disabled={showLoading}
              style={styles.target}
              onPress={() => migration.choose(index)}
            >
              <Icon
                type="MaterialCommunityIcons"
                name={index === selectIndex ? 'checkbox-marked-circle' : 'checkbox-blank-circle-outline'}
                style={[styles.mark, index === selectIndex && styles.chosen]}
              />
              <ClassFacts item={target} />
            </Touchable>
          ))}
        </ScrollView>
        <WideButton
          label="保存并进入班级"
          waitingFor={showLoading ? '保存并进入班级' : undefined}
          disabled={selectIndex < 0}
          onPress={() => migration.startRemoveClass()}
        />
        <Close onPress={migration.dismiss} />
      </View>
    </Sheet>
  );
}

/** Tells a student that he has been taken to the only class that was left for him. */
function RemoveClassSuccessDialog({migration}: {migration: ClassMigration}) {
  const styles = useStyles();
  const {bottom} = useSafeAreaInsets();
  // Set by moveTo once the move has been made, so closing this sheet ends the message and changes
  // nothing about the class.
  const result = useStore(migration, (state) => state.result);
  // An arrow function held by the store, so it keeps its `this` when it is handed on as a plain
  // callback.
  const close = migration.closeResult;
  // The new class stands above in the tinted box, the old one below, and the arrow between them
  // points up to the new. The empty objects serve the renders in which the sheet is hidden and
  // there is no result.
  return (
    <Sheet isVisible={Boolean(result)} label="班级已更新" onBackdropPress={close} onBackButtonPress={close} style={styles.sheet}>
      <View style={[styles.panel, {paddingBottom: 20 + bottom}]}>
        <Text role="heading" style={styles.title}>
          您的班级更新啦~
        </Text>
        <Text style={[styles.text, styles.reason]}>根据您的班级状态，我们已为您更新班级服务</Text>
        <View style={[styles.moved, styles.joined]}>
          <ClassFacts item={result?.newClass ?? {}} />
        </View>
        <Image source={ImageRes.arrow_up} style={styles.arrow} />
        <View style={styles.moved}>
          <ClassFacts item={result?.oldClass ?? {}} />
        </View>
        <WideButton label="知道了" style={styles.done} onPress={close} />
        <Close onPress={close} />
      </View>
    </Sheet>
  );
}

/**
 * Shows the cover, title and number of learners of one class. The item is partial, since an old or
 * new class may be known by its id and title alone: without a picture the grey box keeps its 106
 * by 67, so the names stay aligned, and without a number the line reads 0人.
 */
function ClassFacts({item: {picture, title, stuNum = 0}}: {item: Partial<MigrationClassInfo>}) {
  const styles = useStyles();
  return (
    <View style={styles.facts}>
      <View style={styles.cover}>{Boolean(picture) && <Image source={{uri: picture}} style={styles.picture} />}</View>
      <View style={styles.names}>
        <Text numberOfLines={2} style={styles.name}>
          {title}
        </Text>
        <Text style={styles.learners}>{`学习人数：${stuNum}人`}</Text>
      </View>
    </View>
  );
}

/**
 * Shared by the notice and the two class sheets; ClassPopup draws its own on a dark disc. It is
 * placed absolutely in the corner of its parent, so it belongs directly in the panel, after the
 * content over which it lies. The 24 point cross sits in a 48 by 48 area that takes the tap.
 */
function Close({onPress}: {onPress: () => void}) {
  const styles = useStyles();
  return (
    <Touchable aria-label="关闭" style={styles.close} onPress={onPress}>
      <Icon type="Ionicons" name="close" style={styles.cross} />
    </Touchable>
  );
}

/**
 * The chooser has a fixed 60% of the height, so its list, with flex 1, takes what the heading and
 * the button leave and scrolls within it; the panel of the finished move grows with its content.
 * The arrow has 10 above it, and below it -8 plus the 18 of the next box, which is 10 again:
 * changing one of the three puts it off centre.
 */
const useStyles = createStyles({
  notice: {alignItems: 'center', width: 310, padding: 20},
  horn: {width: 120, height: 120},
  title: {fontSize: 18, lineHeight: 26, fontWeight: '600', textAlign: 'center', color: shades.text},
  text: {marginTop: 8, fontSize: 14, lineHeight: 21, textAlign: 'center', color: shades.softText},
  reason: {fontSize: 13},
  buttons: {flexDirection: 'row', alignSelf: 'stretch', gap: 12, marginTop: 20},
  button: {flex: 1, alignItems: 'center', justifyContent: 'center', height: 42, borderRadius: 21},
  first: {backgroundColor: shades.accent},
  firstWord: {fontSize: 15, fontWeight: '500', color: 'white'},
  second: {backgroundColor: shades.paleAccent},
  secondWord: {fontSize: 15, fontWeight: '500', color: shades.onPaleAccent},
  close: {position: 'absolute', top: 0, right: 0, alignItems: 'center', justifyContent: 'center', width: 48, height: 48},
  cross: {fontSize: 24, color: shades.quietText},

  popup: {width: 310, height: 380},
  popupPicture: {width: '100%', height: '100%'},
  popupClose: {position: 'absolute', top: 10, right: 10, alignItems: 'center', justifyContent: 'center', width: 28, height: 28, borderRadius: 14, backgroundColor: '#00000080'},
  popupCross: {fontSize: 20, color: 'white'},

  sheet: {justifyContent: 'flex-end', margin: 0},
  panel: {padding: 20, paddingTop: 24, borderTopLeftRadius: 16, borderTopRightRadius: 16, backgroundColor: shades.surface},
  chooser: {height: '60%'},
  targets: {flex: 1, marginVertical: 16},
  target: {flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 90, borderBottomWidth: 1, borderColor: shades.line},
  mark: {fontSize: 24, color: shades.quietText},
  chosen: {color: shades.accentText},
  moved: {marginTop: 18, padding: 14, borderRadius: 12, backgroundColor: shades.inset},
  joined: {backgroundColor: shade('#E3EDFF', '#2F3A52')},
  arrow: {alignSelf: 'center', width: 20, height: 40, marginTop: 10, marginBottom: -8},
  done: {marginTop: 20},
  facts: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12},
  cover: {width: 106, height: 67, overflow: 'hidden', borderRadius: 8, backgroundColor: shades.line},
  picture: {width: '100%', height: '100%'},
  names: {flex: 1, gap: 6},
  name: {fontSize: 14, lineHeight: 20, fontWeight: '500', color: shades.text},
  learners: {fontSize: 12, lineHeight: 18, color: shades.quietText},
});
