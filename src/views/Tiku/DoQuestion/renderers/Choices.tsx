import type {RendererProps} from '../renderer';
import type {QuestionOption} from '../types';
import {Choice} from './Choice';
import {Skeleton} from './Skeleton';

interface Props extends RendererProps {
  role: 'radio' | 'checkbox';
  /** The options after a tap on one of them. */
  check: (options: QuestionOption[], id: number) => QuestionOption[];
}

/** A question that is answered by choosing. */
export function Choices({role, check, handleAnswer, ...props}: Props) {
  const {id, answers = [], isAnalysisMode, isMemorizationMode} = props.question;
  return (
    <Skeleton {...props}>
      {answers.map((answer, index) => (
        <Choice
          key={answer.id}
          answer={answer}
          index={index}
          isAnalysisMode={isAnalysisMode || isMemorizationMode}
          role={role}
          handleCheck={(optionId) => handleAnswer?.(id, check(answers, optionId))}
        />
      ))}
    </Skeleton>
  );
}

export const checkOne: Props['check'] = (options, id) => options.map((option) => ({...option, checked: option.id === id ? 1 : 0}));

export const toggle: Props['check'] = (options, id) =>
  options.map((option) => (option.id === id ? {...option, checked: option.checked === 1 ? 0 : 1} : option));
