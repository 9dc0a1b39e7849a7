/*
 * Shows the sample questions plain, with analysis and in memorizing mode. `Shown` wraps one
 * question and keeps the answers given, so that it can be worked on in the page; `Case` does so
 * for a question with several sub-questions. The samples are spread into new objects wherever a
 * mode is added, so one sample can appear in several modes.
 */
import {useState} from 'react';
import {View} from 'react-native';

import {createStyles} from '../../components/createStyles';
import {shades} from '../../components/shades';
import type {Question} from '../../services/questionRecords';
import {QuestionBody} from '../../views/Tiku/DoQuestion/parts';
import SubQuestion from '../../views/Tiku/DoQuestion/renderers/SubQuestion';
import {State} from '../State';
import {richStem, samples} from './sampleQuestions';

const {single, multiple, judge, short, blank, journal, practical} = samples;
const analysed = {isAnalysisMode: true};

/**
 * The open short and journal questions replace `answers` by one with an id alone, as their samples
 * already hold a written `value`.
 */
export default function QuestionsEntry() {
  return (
    <>
      <Shown name="单项选择" question={single} />
      <Shown name="单项选择：答错" question={{...single, ...analysed}} />
      <Shown name="多选题" question={multiple} />
      <Shown name="多选题：解析" question={{...multiple, ...analysed}} />
      <Shown name="判断题：背题" question={{...judge, isMemorizationMode: true}} />
      <Shown name="简答题" question={{...short, answers: [{id: 1}]}} />
      <Shown name="简答题：解析" question={{...short, ...analysed}} />
      <Shown name="填空题：解析" question={{...blank, ...analysed}} />
      <Shown name="分录题" question={{...journal, answers: [{id: 1}]}} />
      <Shown name="分录题：解析" question={{...journal, ...analysed}} />
      <Shown name="实务操作" question={practical} />
      <Shown name="富文本" question={{...judge, content: richStem}} />
      <Case name="综合题" />
      <Case name="综合题：解析" {...analysed} />
    </>
  );
}

/**
 * `start` gives only the first state; a later prop would not reach it. An answer replaces
 * `answers` whole and leaves the rest, mode included.
 */
function Shown({name, question: start}: {name: string; question: Question}) {
  const [question, setQuestion] = useState(start);
  return (
    <State name={name} style={[{padding: 15}, useStyles().page]}>
      <QuestionBody question={question} handleAnswer={(_, answers) => setQuestion({...question, answers})} />
    </State>
  );
}

function Case({name, isAnalysisMode = false}: {name: string; isAnalysisMode?: boolean}) {
  // Copies, so the mode set here stays off the samples. `setSubQuestions` is itself the answer
  // handler, so `SubQuestion` has to hand over the whole list.
  const [subQuestions, setSubQuestions] = useState<Question[]>([single, judge, journal].map((sub) => ({...sub, isAnalysisMode})));
  return (
    <State name={name} style={[{height: 700}, useStyles().page]}>
      <View style={{flex: 1, padding: 15}}>
        <QuestionBody question={{id: 31, questTypeID: 7, content: single.content}} />
      </View>
      <SubQuestion
        subQuestions={subQuestions}
        isAnalysisMode={isAnalysisMode}
        handleAnswer={setSubQuestions}
        handleScrollEnable={() => undefined}
      />
    </State>
  );
}

const useStyles = createStyles({page: {backgroundColor: shades.paper}});
