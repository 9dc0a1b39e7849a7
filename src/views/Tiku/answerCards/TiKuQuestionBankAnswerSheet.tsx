import ScanScreenHelp from '../scanner/ScanScreenHelp';
import {AnswerCardList} from './AnswerCardList';
import {useAnswerCards} from './useAnswerCards';

/** The same cards as the scanner shows them; whoever has none reads how to scan. */
export default function TiKuQuestionBankAnswerSheet() {
  const cards = useAnswerCards();
  return cards.hasNone ? <ScanScreenHelp /> : <AnswerCardList cards={cards} />;
}
