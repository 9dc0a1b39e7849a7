/*
 * Supplies the two pieces shared by the evaluation form and its read-only counterpart. The sheet
 * frames a greeting and the caller's blocks in a scrolling body, with an optional foot that stays
 * in place below. The tags draw a row of choices and report taps by number. Neither keeps a
 * selection or an open state of its own: both show what the caller passes in.
 */
import type {ReactNode} from 'react';
import {Image, Text, View} from 'react-native';

import {createStyles, shade} from '../../../components/createStyles';
import {FieldScroll} from '../../../components/FieldScroll';
import Icon from '../../../components/Icon';
import Mask from '../../../components/Mask';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import {useFootRoom} from '../../../hooks/useFootRoom';
import {useTurned} from '../../../hooks/useTurned';
import type {EvaluationTag} from './tags';

/**
 * Looked up by tag number. Tags count from 1, so the first place is left empty: 1 gives veryGood,
 * 3 gives poor.
 */
const moods = [undefined, require('../image/veryGood.png') as number, require('../image/common.png') as number, require('../image/poor.png') as number];
const moodOf = (tagIndex: number) => moods[tagIndex];

interface SheetProps {
  greeting: string;
  /**
   * Has to make the caller unmount the sheet, which is visible for as long as it is rendered.
   */
  dismiss: () => void;
  foot?: ReactNode;
  children: ReactNode;
}

/** The frame in which plans are judged, and the judgements read again. */
export function JudgementSheet({greeting, dismiss, foot, children}: SheetProps) {
  const styles = useStyles();
  // Added to the foot's own padding of 12, so that the button sits higher by that room.
  const room = useFootRoom();
  useTurned(dismiss);
  return (
    <Mask visible handleToggleVisible={dismiss} width="100%" height="82%" moreProps={{label: '评价', backdropOpacity: 0.4}} childrenStyle={styles.sheet}>
      <View style={styles.head}>
        <Text style={styles.title}>评价</Text>
        <Touchable aria-label="关闭" style={styles.close} onPress={dismiss}>
          <Icon type="Ionicons" name="close" style={styles.closeIcon} />
        </Touchable>
      </View>
      <FieldScroll style={styles.scroll} contentContainerStyle={styles.body}>
        <Text style={styles.greeting}>{greeting}</Text>
        {children}
      </FieldScroll>
      {foot && <View style={[styles.foot, {paddingBottom: 12 + room}]}>{foot}</View>}
    </Mask>
  );
}

interface TagsProps {
  tags: readonly EvaluationTag[];
  chosen: readonly number[];
  /**
   * Changes the role announced to screen readers, not the behaviour. Keeping a single choice is up
   * to the caller, who passes a list with one number.
   */
  isSingle?: boolean;
  /** Each with its face. */
  hasMood?: boolean;
  /** Without it the tags are only read. */
  onTap?: (tagIndex: number) => void;
}

/**
 * A tap changes nothing here by itself; the tag looks chosen once the caller passes a new list.
 */
export function Tags({tags, chosen, isSingle = false, hasMood = false, onTap}: TagsProps) {
  const styles = useStyles();
  return (
    <View style={styles.tags}>
      {tags.map(({tagIndex, tagTitle}) => {
        const isChosen = chosen.includes(tagIndex);
        const look = [styles.tag, isChosen && styles.chosenTag];
        // Built once for both cases below, so that a tag looks the same whether it can be tapped
        // or is only read.
        const body = (
          <>
            {hasMood && <Image source={moodOf(tagIndex)} style={[styles.mood, !isChosen && styles.pale]} />}
            <Text style={[styles.tagText, isChosen && styles.chosenText]}>{tagTitle}</Text>
          </>
        );
        // A plain View, so that tags which are only read are not offered as controls.
        if (!onTap) {
          return (
            <View key={tagIndex} style={look}>
              {body}
            </View>
          );
        }
        return (
          <Touchable key={tagIndex} role={isSingle ? 'radio' : 'checkbox'} aria-checked={isChosen} style={look} onPress={() => onTap(tagIndex)}>
            {body}
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * The sheet clips its content, or the corners of its children could cover the rounded ones. The
 * close button is positioned absolutely and takes no room in the row, which keeps the title in the
 * middle.
 */
const useStyles = createStyles({
  sheet: {overflow: 'hidden', borderTopLeftRadius: 16, borderTopRightRadius: 16, backgroundColor: shades.paper},
  head: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: 52},
  title: {fontSize: 17, fontWeight: '600', color: shades.text},
  close: {position: 'absolute', right: 4, alignItems: 'center', justifyContent: 'center', width: 48, height: 48},
  closeIcon: {fontSize: 22, color: shades.quietText},
  scroll: {flex: 1},
  body: {gap: 14, padding: 16, paddingTop: 0},
  greeting: {paddingBottom: 14, borderBottomWidth: 1, borderColor: shades.line, fontSize: 13, lineHeight: 20, color: shades.softText},
  foot: {paddingTop: 12, paddingHorizontal: 16, borderTopWidth: 1, borderColor: shades.line},
  tags: {flexDirection: 'row', flexWrap: 'wrap', gap: 8},
  tag: {flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 36, paddingHorizontal: 12, borderWidth: 1, borderRadius: 18, borderColor: shades.border},
  chosenTag: {borderColor: '#D5A100', backgroundColor: shade('#FFF3CE', '#4D4327')},
  tagText: {fontSize: 13, color: shades.softText},
  chosenText: {fontWeight: '600', color: shade('#533F00', '#FFDF8A')},
  mood: {width: 22, height: 22},
  pale: {opacity: 0.5},
});
