/*
 * Turns one entry of the practice's message list into what the student sees. An entry carries at
 * most the place of a question, never the question itself; `Message` looks that up in the store,
 * so a turn drawn earlier follows later changes to its question. Taps on an open question go back
 * to the practice, which changes the question and appends further messages. The answer, the
 * verdict and the explanation are separate turns that all read the same question.
 */
import {Image, Text, View} from 'react-native';

import {createStyles, shade} from '../../../components/createStyles';
import Icon from '../../../components/Icon';
import {RichText} from '../../../components/RichText';
import {shades} from '../../../components/shades';
import Touchable from '../../../components/Touchable';
import UserAvatar from '../../../components/UserAvatar';
import {useApp} from '../../../hooks/useApp';
import {navigate} from '../../../navigation';
import type {Question} from '../../../services/questionRecords';
import {useStore} from '../../../utils/Store';
import {formatQuestionStem} from '../../../utils/texts/html';
import {AskedQuestion} from './AskedQuestion';
import {Interlude, TeacherBubble} from './Bubble';
import {Recommended} from './Recommended';
import {chosenLetters, isRight, rightLetters} from './report';
import type {RePractice, RePracticeMessage} from './RePractice';

/** One turn of the conversation. */
export function Message({message, practice}: {message: RePracticeMessage; practice: RePractice}) {
  // The hooks below must run for each type of message, so one without a place gets -1;
  // `questions[-1]` is undefined and does no harm.
  const place = 'place' in message ? message.place : -1;
  // `replaceQuestion` puts a new object at one place and keeps the others, so an answer to place 2
  // leaves the turns of place 0 with the same question object as before.
  const question = useStore(practice, ({questions}) => questions[place]);
  // The practice stores these before it appends `RecommendedCourses`, so the points are there when
  // that turn is first drawn.
  const weakPoints = useStore(practice, (state) => state.weakPoints);
  // The types that need no question come first, because the check after this switch would drop
  // them.
  switch (message.type) {
    case 'Title':
      return <Greeting hasMistakes={practice.hasMistakes} />;
    case 'RehearseWrong':
      return <Interlude title="再来重新练习一个做过的错题吧~" text="反复练习才能加深记忆哦~" />;
    case 'RehearseRight':
      return <Interlude title="再做个曾经做过的题目吧~" text="温故而知新，巩固一下相关的知识点" />;
    case 'AllQuestionsRight':
      return <Interlude title="今天的作业完成的非常好" text="老师相信你就是最棒的，继续保持哟~" />;
    case 'RecommendedCourses':
      return <Recommended weakPoints={weakPoints} />;
  }
  // A place outside the list draws nothing. An unfinished practice without questions, for
  // instance, still holds a message that asks for place 0.
  if (!question) return null;
  // The types left here all carry a place, which makes `place` a real index in the calls to
  // `choose` and `reply`.
  switch (message.type) {
    case 'Question':
      return <AskedQuestion question={question} onChoose={(id) => practice.choose(place, id)} onConfirm={() => practice.reply(place)} />;
    case 'UserReplied':
      return <OwnAnswer question={question} />;
    case 'TeacherReplied':
      return <Verdict question={question} />;
    case 'Analysis':
      return <Explanation question={question} />;
  }
}

/**
 * The wording depends on mistakes in this homework alone; with none, the student is told that
 * earlier wrong questions will be reviewed.
 */
function Greeting({hasMistakes}: {hasMistakes: boolean}) {
  const styles = useStyles();
  return (
    <View style={styles.greeting}>
      <View style={styles.line}>
        <Image source={require('../image/tip.png') as number} style={styles.tip} />
        <Text style={styles.hello}>Hi 学员</Text>
      </View>
      <Text style={styles.title}>本次班级作业完成了哦~</Text>
      <Text style={styles.text}>
        {hasMistakes
          ? '发现您做错了几道题目，我们把做错的题目再来练习一遍吧~'
          : '完成的非常好，学习有进步哦~ 那我们来复习一下曾经做过的错题吧'}
      </Text>
    </View>
  );
}

function OwnAnswer({question}: {question: Question}) {
  const styles = useStyles();
  const avatar = useApp((app) => app.user.avatar);
  // The message does not say how the answer turned out. This turn and `Verdict` both ask `isRight`
  // about the same question, so colour and words agree, and they stay that way because the
  // practice ignores further taps on a finished question.
  const isCorrect = isRight(question);
  return (
    <View style={styles.own}>
      <View style={[styles.answer, isCorrect ? styles.right : styles.wrong]}>
        <Icon type="Ionicons" name={isCorrect ? 'checkmark-circle' : 'close-circle'} style={styles.mark} />
        <Text style={styles.answerText}>{`我选${chosenLetters(question)}`}</Text>
      </View>
      <UserAvatar avatar={avatar} style={styles.avatar} />
    </View>
  );
}

function Verdict({question}: {question: Question}) {
  const styles = useStyles();
  const isCorrect = isRight(question);
  return (
    <TeacherBubble>
      <Text style={[styles.verdict, isCorrect ? styles.praise : styles.correction]}>
        {isCorrect ? '答对啦，同学很棒~' : `啊哦，答错了，正确答案是${rightLetters(question)}`}
      </Text>
      <Text style={styles.text}>{isCorrect ? '再看看解析，巩固一下相关知识点哦' : '把这个知识点再学一下吧.'}</Text>
    </TeacherBubble>
  );
}

function Explanation({question: {id, describe}}: {question: Question}) {
  const styles = useStyles();
  // `describe` may be missing, and a missing `videoID` becomes 0, which here means that there is
  // no film. With neither text nor film the turn draws nothing, so no empty bubble is left in the
  // conversation.
  const {content, videoID = 0} = describe ?? {};
  if (!content && !videoID) return null;
  const showFilm = () => navigate('VideoAnalysisPage', {videoId: videoID, questionId: id, subjectID: 0, isComprehensive: false});
  return (
    <TeacherBubble>
      {Boolean(content) && (
        <>
          <Text style={styles.tag}>文字解析</Text>
          <RichText html={formatQuestionStem(content)} fontSize={14} lineHeight={23} />
        </>
      )}
      {videoID !== 0 && (
        <>
          <Text style={styles.tag}>视频解析</Text>
          <Touchable aria-label="播放视频解析" style={styles.film} onPress={showFilm}>
            <Image source={require('../DoQuestion/renderers/image/cover.png') as number} style={styles.cover} />
          </Touchable>
        </>
      )}
    </TeacherBubble>
  );
}

/**
 * `film` gets its height from its width, 150 at a width of 345 or 300 at 690. The cover fills it
 * by percentages and would have no height to refer to without that ratio. The avatar's radius of
 * 20 is half its side of 40, which makes it round.
 */
const useStyles = createStyles({
  greeting: {gap: 6, padding: 16, borderRadius: 14, backgroundColor: shades.surface},
  line: {flexDirection: 'row', alignItems: 'center', gap: 6},
  tip: {width: 18, height: 18},
  hello: {fontSize: 13, lineHeight: 20, color: shades.softText},
  title: {fontSize: 18, lineHeight: 26, fontWeight: '600', color: shades.text},
  text: {fontSize: 14, lineHeight: 23, color: shades.softText},
  own: {flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 10},
  answer: {flexDirection: 'row', alignItems: 'center', gap: 6, height: 40, paddingHorizontal: 14, borderRadius: 14, borderTopRightRadius: 2},
  right: {backgroundColor: '#12803A'},
  wrong: {backgroundColor: '#C63D31'},
  mark: {fontSize: 18, color: 'white'},
  answerText: {fontSize: 15, fontWeight: '600', color: 'white'},
  avatar: {width: 40, height: 40, marginLeft: 0, borderRadius: 20},
  verdict: {fontSize: 15, lineHeight: 22, fontWeight: '600'},
  praise: {color: shade('#12803A', '#5CCB83')},
  correction: {color: shade('#C63D31', '#F6887A')},
  tag: {alignSelf: 'flex-start', paddingHorizontal: 8, borderRadius: 4, overflow: 'hidden', fontSize: 12, lineHeight: 20, color: shade('#12703A', '#B9E8C8'), backgroundColor: shade('#E2F7E9', '#2F4D3A')},
  film: {aspectRatio: 345 / 150},
  cover: {width: '100%', height: '100%', borderRadius: 8},
});
