import type {CommentEntry, CommentReplyEntry} from '../../src/services/commentApi.ts';
import {sampleHistory} from '../data/history.ts';
import type {Evaluation} from '../evaluations.ts';
import type {ReportAnswers} from '../rePractice.ts';
import type {Attempt, HandedIn} from './attempts.ts';
import {sampleComments} from './discussion.ts';
import type {Notebook} from './notebook.ts';

/** A comment, and what it belongs to: "3:9239001" is question 9239001. */
export interface KeptComment extends Omit<CommentEntry, 'like' | 'likeNum' | 'children'> {
  target: string;
  isPicked: boolean;
  /** Who likes it. */
  likes: string[];
  children: CommentReplyEntry[];
}

/** What students leave in the question bank. The questions themselves stand in the catalogue and never change. */
export interface BankState {
  notebooks: Record<string, Notebook>;
  attempts: Attempt[];
  handedIn: HandedIn[];
  comments: KeptComment[];
  /** As "9001 1001": the video and who likes it. */
  likedVideos: Set<string>;
  /** What students said of lessons. */
  evaluations: Evaluation[];
  /** Mistakes of a homework practised once more, by the handed-in homework. */
  rePractices: Record<number, ReportAnswers>;
  /** Who wants to be told of a mock exam, as "1001 3". */
  contestants: Set<string>;
  /** When each student wants to be reminded of a category's daily practice, by "1001 1". */
  reminders: Record<string, {status: 1 | 2; time: string}>;
  /** Whose recorded lessons a student wants for a knowledge point, by "1001 9239003". */
  pointTeachers: Record<string, number>;
  /** Errors that students found in questions. */
  reports: object[];
  /** Devices with an open paper, which hear when another one takes it over, as "1001 device". */
  watchers: Map<string, Set<(message: string) => void>>;
}

export function createBankState(): BankState {
  const bank: BankState = {
    notebooks: {},
    attempts: [],
    handedIn: [],
    comments: sampleComments(),
    likedVideos: new Set(),
    evaluations: [],
    rePractices: {},
    contestants: new Set(),
    reminders: {},
    pointTeachers: {},
    reports: [],
    watchers: new Map(),
  };
  sampleHistory(bank);
  return bank;
}
