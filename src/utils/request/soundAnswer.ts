import {numberFields} from './numberFields';
import {withoutNull} from './withoutNull';

const NUMBER = /^-?(0|[1-9]\d*)(\.\d+)?$/;
/** A number of the phone holds no more without rounding. */
const DIGITS = 15;

/** A text becomes a number where nothing is lost by it; "007" and an id of eighteen digits stay texts. */
export const soundNumber = <Value>(value: Value): Value =>
  typeof value === 'string' && NUMBER.test(value) && value.replace(/\D/g, '').length <= DIGITS ? (Number(value) as Value) : value;

function asTyped(name: string, field: unknown): unknown {
  if (!numberFields.has(name)) return field;
  return Array.isArray(field) ? field.map(soundNumber) : soundNumber(field);
}

/** The school's answer as the services type it: null counts as absent, and a number may have come as a text. */
export const soundAnswer = <Value>(answer: Value): Value => withoutNull(answer, asTyped);
