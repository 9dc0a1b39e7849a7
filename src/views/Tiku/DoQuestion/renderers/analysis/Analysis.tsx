/*
 * Stacks up what belongs to a question after it is answered: heading with a feedback link,
 * answers, statistic, written and filmed analysis, knowledge and discussion. Only the answer box
 * is mounted without a condition; the other parts depend on isDetail, on notRenderComment or on
 * data being there. The one piece of state is the address of a picture: a link tapped in the
 * written analysis sets it, the viewer mounts, and its onClose clears it again.
 */
import {lazy, Suspense, useContext, useState} from 'react';
import {Text, View} from 'react-native';

import {createStyles} from '../../../../../components/createStyles';
import {RelatedKnowledge} from '../../../../../components/RelatedKnowledge';
import {shades} from '../../../../../components/shades';
import Touchable from '../../../../../components/Touchable';
import {RelatedDiscussion} from '../../discussion/RelatedDiscussion';
import {SlideContext, type RendererProps} from '../../renderer';
import {Answer} from './Answer';
import {SectionTitle} from './SectionTitle';
import {Statistic} from './Statistic';
import {TextAnalysis} from './TextAnalysis';
import {VideoAnalysis} from './VideoAnalysis';

/**
 * Fetched when the first picture is opened, as nothing renders it before. The Suspense around it
 * has no fallback, so the page stays as it is meanwhile.
 */
const ImageViewer = lazy(() => import('./ImageViewer'));

type Props = Pick<RendererProps, 'question' | 'isDetail' | 'handleDiscussionRef' | 'onLayoutCallback'>;

/** What stands under a question once its answer may be seen. */
export function Analysis({question, isDetail = false, handleDiscussionRef, onLayoutCallback}: Props) {
  const styles = useStyles();
  // Without a _question in the context the explained question also counts as the page's own, and
  // TextAnalysis gets the same object twice.
  const {_question = question, redirectWrongFeedback} = useContext(SlideContext);
  // ImageViewer calls onClose after its modal has hidden, so the fade can finish before the
  // unmount. Without the reset, a second tap on the same link would change no state and open
  // nothing.
  const [picture, setPicture] = useState<string>();
  const {describe, statistic, notRenderComment} = question;
  return (
    <View style={styles.section}>
      {!isDetail && (
        <SectionTitle title="答案解析">
          <Touchable onPress={redirectWrongFeedback}>
            <Text style={styles.link}>错题反馈</Text>
          </Touchable>
        </SectionTitle>
      )}
      <Answer question={question} isDetail={isDetail} />
      {statistic && !isDetail && <Statistic data={statistic} />}
      {describe?.content ? (
        <TextAnalysis describe={describe} subQuestion={question} question={_question} handleClick={setPicture} />
      ) : null}
      {picture !== undefined && (
        <Suspense>
          <ImageViewer url={picture} onClose={() => setPicture(undefined)} />
        </Suspense>
      )}
      {describe?.videoID ? <VideoAnalysis describe={describe} /> : null}
      {statistic?.KnowledgeList && (
        <View style={styles.part}>
          <RelatedKnowledge knowledges={statistic.KnowledgeList} />
        </View>
      )}
      {!notRenderComment && <RelatedDiscussion ref={handleDiscussionRef} isDetail={isDetail} onLayoutCallback={onLayoutCallback} />}
    </View>
  );
}

const useStyles = createStyles({
  section: {marginTop: 22, paddingTop: 18, borderTopWidth: 1, borderColor: shades.line},
  link: {fontSize: 13, lineHeight: 24, color: shades.accentText},
  part: {marginTop: 22},
});
