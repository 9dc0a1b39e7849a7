import {listen} from '../../../utils/events';

let isOverdue = false;
const listeners = new Set<() => void>();

function change(value: boolean) {
  isOverdue = value;
  listeners.forEach((listener) => listener());
}

/** Whether the student is told that the sign-in has expired. */
export const tokenOverdue = {
  current: () => isOverdue,
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  close: () => change(false),
};

// From the moment this file loads: the start's own requests can be refused before anything is drawn.
listen('TokenOverdue', () => change(true));
listen('getTokenOverdue', (answer) => answer(isOverdue));
