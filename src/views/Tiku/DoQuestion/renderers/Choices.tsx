import {useLayoutEffect, useRef} from 'react';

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
  // One function for as long as the question stays: a tap redraws the rows that it changes, not all.
  const onCheck = useRef<(optionId: number) => void>(undefined);
  useLayoutEffect(() => {
    onCheck.current = (optionId) => handleAnswer?.(id, check(answers, optionId));
  });
  const handleCheck = (optionId: number) => onCheck.current?.(optionId);
  return (
    <Skeleton {...props}>
      {answers.map((answer, index) => (
        <Choice
          key={answer.id}
          answer={answer}
          index={index}
          isAnalysisMode={isAnalysisMode || isMemorizationMode}
          role={role}
          handleCheck={handleCheck}
        />
      ))}
    </Skeleton>
  );
}

export const checkOne: Props['check'] = (options, id) =>
  options.map((option) => {
    const checked = option.id === id ? 1 : 0;
    return option.checked === checked ? option : {...option, checked};
  });

export const toggle: Props['check'] = (options, id) =>
  options.map((option) => (option.id === id ? {...option, checked: option.checked === 1 ? 0 : 1} : option));
