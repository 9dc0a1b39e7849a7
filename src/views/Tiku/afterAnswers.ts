import {outbox} from '../../shared/study/outbox';

/** Asks for what the student's answers change once those given last have gone. */
export const afterAnswers = async <Answer>(ask: () => Promise<Answer>): Promise<Answer> => (await outbox.load(ask)).answer;
