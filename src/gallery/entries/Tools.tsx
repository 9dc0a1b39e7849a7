/*
 * Shows the tools around a question, from the header and the position line to the tip at the last
 * question. The position line is drawn once for each pair in `lines`, and the bar and the tip
 * twice with different props. `Header`, `Bar` and `More` hold the state that their tool changes
 * through its callbacks, so such a press comes back as new props; the other callbacks do nothing.
 */
import {useState} from 'react';
import {View} from 'react-native';

import {Entry, Mode} from '../../services/questionEnums';
import BottomTools from '../../views/Tiku/DoQuestion/tools/BottomTools';
import Calculator from '../../views/Tiku/DoQuestion/tools/Calculator';
import HeaderTools from '../../views/Tiku/DoQuestion/tools/HeaderTools';
import LastQuestionTip from '../../views/Tiku/DoQuestion/tools/LastQuestionTip';
import MoreFunction from '../../views/Tiku/DoQuestion/tools/MoreFunction';
import MyNote from '../../views/Tiku/DoQuestion/tools/MyNote';
import QuestionIndex, {type QuestionIndexProps} from '../../views/Tiku/DoQuestion/tools/QuestionIndex';
import {State} from '../State';

const nothing = () => undefined;
/**
 * The base of all the lines below. `as const` keeps literals such as `''` from widening to
 * `string` before they meet `QuestionIndexProps`.
 */
const place = {qIndex: 2, qId: 1, total: 20, isExamMock: false, startPracticingMode: false, isRight: ''} as const;
const chapter = {...place, entry: Entry.Chapter, info: '第三章 流动资产：应收款项、存货与交易性金融资产'};
/**
 * The first member is both heading and React key, so the names must differ. Later keys win in a
 * spread: `{...chapter, isRight: 'wrong'}` changes the mark alone. The last two start from `place`
 * and so carry no `info`.
 */
const lines: [string, QuestionIndexProps][] = [
  ['章节', chapter],
  ['答对', {...chapter, isRight: 'right'}],
  ['答错', {...chapter, isRight: 'wrong'}],
  ['简答题', {...chapter, isRight: 'normal'}],
  ['错题本', {...place, entry: Entry.Chapter, mode: Mode.WrongTopic, isRight: 'right'}],
  ['考试', {...place, entry: Entry.ExamMock, isExamMock: true}],
];

export default function ToolsEntry() {
  return (
    <>
      <Header />
      {lines.map(([name, props]) => (
        <State key={name} name={name}>
          <QuestionIndex {...props} />
        </State>
      ))}
      <Bar name="底部工具" entry={Entry.Chapter} />
      <Bar name="底部工具：考试" entry={Entry.ExamMock} />
      <State name="计算器" style={{height: 326}}>
        <Calculator handleToggleVisible={nothing} />
      </State>
      <State name="笔记" style={{height: 378}}>
        <MyNote questionId={1} subjectId={1} handleToggle={nothing} />
      </State>
      <More />
      <End isAllDone />
      <End />
    </>
  );
}

/**
 * The setter goes in as the callback itself, so `HeaderTools` has to hand over the next value;
 * `Bar` works the next value out on its own.
 */
function Header() {
  const [isMemorizing, setMemorizing] = useState(false);
  return (
    <State name="顶部工具">
      <HeaderTools
        routeParams={{entry: Entry.Chapter}}
        startPracticingMode={false}
        startMemorizationMode={isMemorizing}
        isAnalysisMode
        handleToggleMyNote={nothing}
        handleToggleMoreFunction={nothing}
        handleToggleMemorizationMode={setMemorizing}
      />
    </State>
  );
}

/**
 * Each bar has its own two flags, so the chapter bar and the exam bar change apart. The handlers
 * take no value from the tool and flip that of the current render.
 */
function Bar({name, entry}: {name: string; entry: string}) {
  const [isAnalysisMode, setAnalysis] = useState(false);
  const [isCollect, setCollect] = useState(false);
  return (
    <State name={name}>
      <BottomTools
        routeParams={{entry}}
        isAnalysisMode={isAnalysisMode}
        startPracticingMode={false}
        startMemorizationMode={false}
        isCollect={isCollect}
        handleToggleAnswerCard={nothing}
        handleToggleCalculator={nothing}
        handleToggleExam={nothing}
        handleToggleAnalysisMode={() => setAnalysis(!isAnalysisMode)}
        handleToggleCollect={() => setCollect(!isCollect)}
        handleRedo={nothing}
      />
    </State>
  );
}

/**
 * Keeps the font level that `MoreFunction` hands to the setter, beginning at 1, and passes it back
 * in.
 */
function More() {
  const [fontLevel, setFontLevel] = useState(1);
  return (
    <State name="更多功能">
      <MoreFunction
        entry={Entry.Chapter}
        fontLevel={fontLevel}
        handleChangeFontSize={setFontLevel}
        handleRedo={nothing}
        handleCleanAnswer={nothing}
        handleToggleMoreFunction={nothing}
      />
    </State>
  );
}

/**
 * `isAllDone` also picks the heading, and left out it means false; `hasNext` is set in both
 * variants.
 */
const End = ({isAllDone = false}) => (
  <State name={isAllDone ? '全部完成' : '没有做完'}>
    <View style={{width: 309, alignSelf: 'center'}}>
      <LastQuestionTip
        params={{entry: Entry.Chapter}}
        isAllDone={isAllDone}
        hasNext
        handleToggle={nothing}
        handleAnswerCard={nothing}
        handleTikuHome={nothing}
        handleNext={nothing}
        handleRedirectTranscript={nothing}
      />
    </View>
  </State>
);
