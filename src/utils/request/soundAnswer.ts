import {numberFields} from './numberFields';
import {withoutNull} from './withoutNull';

const NUMBER = /^-?(0|[1-9]\d*)(\.\d+)?$/;
/** A number of the phone holds no more without rounding. */
const DIGITS = 15;

/** Nothing is lost when it becomes a number; "007" and an id of eighteen digits stay texts. */
const isNumber = (text: string) => NUMBER.test(text) && text.replace(/\D/g, '').length <= DIGITS;

function asTyped(name: string, field: unknown): unknown {
  if (!numberFields.has(name)) return field;
  const read = (value: unknown) => (typeof value === 'string' && isNumber(value) ? Number(value) : value);
  return Array.isArray(field) ? field.map(read) : read(field);
}

/** The school's answer as the services type it: null counts as absent, and a number may have come as a text. */
export const soundAnswer = <Value>(answer: Value): Value => withoutNull(answer, asTyped);
