import {numberFields} from './numberFields';
import {withoutNull} from './withoutNull';

/** Nothing is lost when it becomes a number; "007" and a phone number of twenty digits stay texts. */
const WHOLE = /^(0|-?[1-9]\d{0,14})$/;

const asTyped = (name: string, field: unknown): unknown =>
  typeof field === 'string' && numberFields.has(name) && WHOLE.test(field) ? Number(field) : field;

/** The school's answer as the services type it: null counts as absent, and a number may have come as a text. */
export const soundAnswer = <Value>(answer: Value): Value => withoutNull(answer, asTyped);
