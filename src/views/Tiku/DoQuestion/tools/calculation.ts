/** What the calculator holds: decimal numbers as they were typed or worked out. */
export interface Calculation {
  /** The input being typed. */
  number: string;
  /** The first operand, or the last result. */
  storedNumber: string;
  functionType: Operator | '';
}
export type Operator = '+' | '-' | '×' | '÷';
/** What a key does. */
export type Change = (calculation: Calculation) => Calculation;

export const CLEARED: Calculation = {number: '', storedNumber: '', functionType: ''};

const LONGEST = 8;
const DECIMALS = 1e6;

const operations: Record<Operator, (a: number, b: number) => number> = {
  '+': (a, b) => a + b,
  '-': (a, b) => a - b,
  '×': (a, b) => a * b,
  '÷': (a, b) => a / b,
};

function evaluate({storedNumber, functionType, number}: Calculation): string | undefined {
  if (!functionType) return undefined;
  const result = operations[functionType](Number(storedNumber), Number(number));
  return String(Math.round(result * DECIMALS) / DECIMALS);
}

/** A digit or the point. */
export const setDisplayValue =
  (character: string): Change =>
  (calculation) => {
    const {number} = calculation;
    const isRefused = number.length >= LONGEST || (character === '.' && number.includes('.'));
    return isRefused ? calculation : {...calculation, number: number + character};
  };

export const setCalcFunction =
  (functionType: Operator): Change =>
  (calculation) => {
    const {number, storedNumber} = calculation;
    if (!number && !storedNumber) return calculation;
    if (!number) return {...calculation, functionType};
    return {number: '', storedNumber: (storedNumber && evaluate(calculation)) || number, functionType};
  };

/** The operator stays: typing another number goes on with it. */
export const doMath: Change = (calculation) => {
  const {number, storedNumber} = calculation;
  if (!number || !storedNumber) return calculation;
  return {...calculation, number: '', storedNumber: evaluate(calculation) ?? storedNumber};
};

export const clearValue: Change = () => CLEARED;

export const deleteLast: Change = (calculation) => {
  if (calculation.number) return {...calculation, number: calculation.number.slice(0, -1)};
  return calculation.functionType ? {...calculation, functionType: ''} : CLEARED;
};

export const toggleNegative: Change = (calculation) => {
  const field = calculation.number ? 'number' : 'storedNumber';
  const value = calculation[field];
  if (value === 'NaN') return calculation;
  return {...calculation, [field]: Number(value) > 0 ? `-${value}` : value.slice(1)};
};

/** The small line of the display, then the large one. */
export const display = ({number, storedNumber, functionType}: Calculation): [string, string] => [
  storedNumber && `${storedNumber} ${functionType} ${number}`,
  number || storedNumber || '0',
];
