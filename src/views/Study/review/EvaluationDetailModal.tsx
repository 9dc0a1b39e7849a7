/*
 * Lays out one evaluation for reading inside an EvaluationSheet. The parent's selectedItem is the
 * switch: the sheet is visible while it is set, and closing calls dismiss, where the parent has to
 * clear it. The points of knowledge come first, one block for each entry of the list, and the
 * stars and words for the teacher follow where at least one star was given.
 */
import {Text, View} from 'react-native';

import {createStyles} from '../../../components/createStyles';
import Icon from '../../../components/Icon';
import {shades} from '../../../components/shades';
import StarRating from '../../../components/StarRating';
import UserAvatar from '../../../components/UserAvatar';
import type {EvaluateContentItem} from '../../../services/eduApi';
import {EvaluationKind} from './EvaluationKind';
import {EvaluationSheet} from './EvaluationSheet';

/**
 * The gotStatus that counts as understood. Any other value, also an absent one, gives the sad face
 * and 否.
 */
const UNDERSTOOD = 2;

/** One of the student's evaluations in full. */
export function EvaluationDetailModal({selectedItem, dismiss}: {selectedItem?: EvaluateContentItem; dismiss: () => void}) {
  const styles = useStyles();
  // Without an item the empty object lets this line run, so the hidden sheet still renders: type
  // 0, no points, star 0 and therefore no teacher block. The defaults stand in for undefined, not
  // for null.
  const {type = 0, resourceName, evaluateContentKnowList = [], star = 0, teacherName, teacherAvatar, commentTeacher} = selectedItem ?? {};
  return (
    <EvaluationSheet
      isVisible={selectedItem !== undefined}
      label="评价详情"
      title={<EvaluationKind type={type} />}
      onClose={dismiss}
    >
      <Text style={styles.resource}>{resourceName}</Text>
      {evaluateContentKnowList.map(({sort, knowledgeName, gotStatus}) => {
        // A status of 2 gives 是 and the happy face, 1 gives 否. The face and the word both hang on
        // this one value, so they cannot disagree.
        const isClear = gotStatus === UNDERSTOOD;
        return (
          <View key={sort} style={styles.point}>
            <Text style={styles.question}>
              {`${sort}. “${knowledgeName}`}
              <Text style={styles.plain}>”知识点是否听懂了呢？</Text>
            </Text>
            <View style={styles.answer}>
              <Icon type="Ionicons" name={isClear ? 'happy-outline' : 'sad-outline'} style={styles.face} />
              <Text style={styles.answerText}>{isClear ? '是' : '否'}</Text>
            </View>
          </View>
        );
      })}
      {star >= 1 && (
        <>
          <Text style={styles.heading}>对老师打分和我的评价</Text>
          <View style={styles.teacher}>
            <UserAvatar avatar={teacherAvatar} style={styles.avatar} />
            <View style={styles.words}>
              <Text style={styles.question}>{`对${teacherName ?? ''}老师的评价`}</Text>
              <StarRating rating={star} starSize={16} containerStyle={styles.stars} />
              <Text style={styles.comment}>{commentTeacher || '您没有详细评价哦..'}</Text>
            </View>
          </View>
        </>
      )}
    </EvaluationSheet>
  );
}

const useStyles = createStyles({
  resource: {paddingBottom: 12, borderBottomWidth: 1, borderColor: shades.line, fontSize: 13, lineHeight: 19, color: shades.quietText},
  point: {gap: 10},
  question: {fontSize: 14, lineHeight: 21, fontWeight: '600', color: shades.text},
  plain: {fontWeight: '400'},
  answer: {flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 6, height: 32, paddingHorizontal: 16, borderRadius: 16, backgroundColor: '#FFF0C3'},
  face: {fontSize: 18, color: '#6B4A00'},
  answerText: {fontSize: 14, color: '#6B4A00'},
  heading: {fontSize: 13, lineHeight: 19, textAlign: 'center', color: shades.quietText},
  teacher: {flexDirection: 'row', gap: 12},
  avatar: {width: 44, height: 44, marginLeft: 0, borderRadius: 22},
  words: {flex: 1, gap: 6},
  stars: {width: 96, marginTop: 0},
  comment: {fontSize: 13, lineHeight: 20, color: shades.softText},
});
