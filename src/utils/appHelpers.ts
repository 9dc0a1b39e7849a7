/*
 * Sends a student back to the last lesson or practice, and builds the date lists that pickers and
 * calendars take. A live record goes through reopenLive, which either joins the running lesson or
 * opens the transition screen; other records become a recorded lesson or a practice screen. The
 * date lists share three small helpers for numbering, month lengths and the range of years.
 */
import {debugLog, failureText} from '../services/debugLogApi';
import type {ContinueLearningRecord} from '../services/studyRecordApi';
import {practiceScreen, recordedLiveLesson} from './study/continueLearning';
import {enterRecordLesson, gLiveByCourseInfo, navigate, navigationHelper} from './navigation';
import {studyType} from './study/studyType';

export {_cityList, getCityApiDataArray} from './places/districts';
export {studyType};

const ON_AIR = 2;

/** Reopens what the student did last. A record that cannot be read opens nothing and is reported. */
export function handleContinueLearn(last: ContinueLearningRecord | undefined, uid: string | number): void {
  if (!last) return;
  try {
    // Converted first because the comparisons below are strict: a "1" would not equal 1. A value
    // that is no number becomes NaN and falls through to the practice screens.
    const type = Number(last.studyType);
    if (type === studyType.LiveLesson) return reopenLive(last, uid);
    if (type === studyType.VideoLesson) {
      // Malformed JSON throws here, so the catch below reports it and no screen opens.
      const lesson = JSON.parse(last.jumpParameters) as object;
      return void enterRecordLesson({...lesson, fromContinueLearning: true});
    }
    const screen = practiceScreen(last);
    if (screen) navigationHelper.navigate(screen);
  } catch (failure) {
    debugLog({module: 'handleContinueLearn', level: 'error', content: failureText(failure)});
  }
}

function reopenLive(last: ContinueLearningRecord, uid: string | number) {
  const lesson = {...recordedLiveLesson(last), fromContinueLearning: true};
  if (last.liveStatus === ON_AIR) {
    const {resourceID, resourceName} = last;
    // The caller does not wait for this promise, so its try block cannot see a rejection; it is
    // swallowed here instead.
    gLiveByCourseInfo(undefined, resourceID, String(uid), '1', resourceName, 'live', lesson).catch(() => undefined);
  } else {
    navigate('LiveTransition', {item: {...lesson, mediaId: Number(last.resourceID)}, fromContinueLearning: true});
  }
}

const numbered = (count: number, unit: string) => Array.from({length: count}, (_, index) => `${index + 1}${unit}`);
/**
 * Month counts from 1, while Date counts from 0, so day 0 of the "next" month is the last day of
 * the one asked for: daysIn(2024, 2) gives 29.
 */
const daysIn = (year: number, month: number) => new Date(year, month, 0).getDate();
const lastYears = () => Array.from({length: 60}, (_, index) => new Date().getFullYear() - index);

/** Year, month and day for a wheel picker, from this year back: [{2027: [{'1月': ['1日', ...]}]}]. */
export const getBirthDataArray = (): Record<string, Record<string, string[]>[]>[] =>
  lastYears().map((year) => ({
    [year]: numbered(12, '月').map((month, index) => ({[month]: numbered(daysIn(year, index + 1), '日')})),
  }));

/** Year and month: [{2027: ['1月', ...]}]. */
export const getGraduationTimeArray = (): Record<string, string[]>[] => lastYears().map((year) => ({[year]: numbered(12, '月')}));

/** Every day of a month "YYYY-MM", closed, as the calendars take it. */
export function getMonthDayArray2(month: string): Record<string, {disabled: true}> {
  const [year = 0, number = 0] = month.split('-').map(Number);
  // The month goes into each key as given, so it must already have two digits; only the day is
  // padded, as in "2024-02-09".
  const days = numbered(daysIn(year, number), '').map((day) => `${month}-${day.padStart(2, '0')}`);
  return Object.fromEntries(days.map((day) => [day, {disabled: true}]));
}

/** The plain text of a rich one. */
export const stripHtmlTags = (text: string): string => text.replace(/<[a-z/!][^>]*>|[\n\t]|&emsp;|&nbsp;/gi, '');
