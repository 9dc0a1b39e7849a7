/*
 * Shows exam, knowledge and book rows and the small parts around them with fixed sample data.
 * Redirects do nothing, while the picked papers and the homework kind are state, so that ticking a
 * paper or changing the kind comes back as new props. The papers appear in two lists, and only the
 * one in the `Cleanup` scene uses the selection.
 */
import {useState} from 'react';
import {View} from 'react-native';

import {ExamType, HomeworkType} from '../../services/examEnums';
import {BookItem, Countdown, ExaminationItem, KnowledgeItem, ProgressBar, TikuEmpty} from '../../views/Tiku/components/tikuComponents';
import {HomeworkKinds} from '../../views/Tiku/homework/HomeworkKinds';
import {State} from '../State';

const nothing = () => undefined;
/**
 * The third paper has no `hasDone` and an undecided `answerType`; `slice(0, 2)` leaves it out of
 * the plain list, so it shows in the `Cleanup` scene alone.
 */
const papers = [
  {id: 1, name: '2026年《初级会计实务》模拟卷（一）', examType: ExamType.ModelPaper, answerType: 1, hasDone: 1},
  {id: 2, name: '2026年《初级会计实务》模拟卷（二）', examType: ExamType.ModelPaper, answerType: 2, hasDone: 0},
  {id: 3, name: '答题方式未定的试卷', examType: ExamType.ModelPaper, answerType: 0},
] as const;

export default function TikuLists() {
  const [chosen, setChosen] = useState([1]);
  const [kind, setKind] = useState(HomeworkType.All);
  // Sets a new array, as React compares by identity: from `[1]`, ticking 2 gives `[1, 2]`, and
  // unticking 1 then gives `[2]`. Adding counts on the id not being chosen yet.
  const select = (checked: boolean, id: number) => setChosen(checked ? [...chosen, id] : chosen.filter((one) => one !== id));
  return (
    <>
      <State name="ExaminationItem" style={{gap: 10, paddingHorizontal: 15}}>
        {papers.slice(0, 2).map((paper) => <ExaminationItem key={paper.id} data={paper} redirect={nothing} />)}
      </State>
      <State name="清空时" style={{gap: 10, paddingHorizontal: 15}}>
        {papers.map((paper) => (
          <ExaminationItem key={paper.id} data={paper} redirect={nothing} scene="Cleanup" checkedItems={chosen} handleSelect={select} />
        ))}
      </State>
      <State name="HomeworkKinds">
        <HomeworkKinds kind={kind} onChange={setKind} />
      </State>
      <State name="KnowledgeItem">
        <KnowledgeItem scene="tkIndexPage" data={{id: 1, name: '坏账准备', importance: 5}} redirect={nothing} />
        <KnowledgeItem scene="knowledgeListPage" data={{id: 2, name: '现金折扣、商业折扣和销售折让的账务处理', importance: 3}} redirect={nothing} />
      </State>
      <State name="BookItem">
        <BookItem data={{id: 1, name: '第三章 流动资产', errorQuestion: 12}} redirect={nothing} />
      </State>
      <State name="ProgressBar" style={{gap: 10, paddingHorizontal: 16}}>
        <ProgressBar percent={40} />
        <ProgressBar percent={70} height={8} color="#3ECB6D" backgroundColor="#DDF5E5" notAllRadius />
      </State>
      <State name="Countdown">
        <View style={{height: 50}}>
          <Countdown secondTimer={3725} handleTimer={nothing} />
        </View>
      </State>
      <State name="TikuEmpty">
        <TikuEmpty title="暂无试卷" subTitle="老师正在准备中" paddingVertical={30} />
      </State>
    </>
  );
}
