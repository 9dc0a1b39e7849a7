import {loadedFrom} from './loadedFrom';

/**
 * The build settings, read here and nowhere else. Without any, the app talks to the site root that it was
 * loaded from. The build writes the values in, so each must be named in full.
 */
const isProduct = Number(process.env.IS_Product) || 0;
const root = loadedFrom();
const socketOf = (site: string) => site.replace(/^http/, 'ws');

const developerRoot = process.env.BASE_URL_Dev || root;
const productionRoot = process.env.BASE_URL_Product || root;

function addresses(): {BASE_URL: string; BASE_WS_URL: string} {
  if (process.env.APP_ENV) return JSON.parse(process.env.APP_ENV) as {BASE_URL: string; BASE_WS_URL: string};
  return isProduct
    ? {BASE_URL: productionRoot, BASE_WS_URL: process.env.BASE_SOCKET_URL_Product || socketOf(productionRoot)}
    : {BASE_URL: developerRoot, BASE_WS_URL: process.env.BASE_SOCKET_URL_Dev || socketOf(developerRoot)};
}

const site = addresses();

/** Invented for the sample school: no student is to call such a number, or to read such a name. */
const sample = (value: string) => (isProduct ? '' : value);

export const appConfig = {
  ...site,
  IS_Product: isProduct,
  BASE_URL_Dev: developerRoot,
  BASE_URL_Product: productionRoot,
  /** The school's site for phones. */
  MOBILE_URL: (isProduct ? process.env.MOBILE_URL_Product : process.env.MOBILE_URL_Dev) || site.BASE_URL,
  IOS_APP_ID: process.env.IOS_APP_ID || '',
  WECHAT_APP_ID: process.env.WECHAT_APP_ID || '',
  BEHAVIOR_REPORT_URL: process.env.BEHAVIOR_REPORT_URL || site.BASE_URL,
  /** A mark, not a page: after sign-in it reopens customer service. */
  CUSTOMER_SERVICE_URL: process.env.CUSTOMER_SERVICE_URL || 'customer-service',
  SURVEY_FORM_URL: process.env.SURVEY_FORM_URL || '',
  /** Where a student reports that he has failed, for the refund insurance. */
  INSURER_HOTLINE: process.env.INSURER_HOTLINE || sample('400-000-0000'),
  /** Signs the letter to new students. */
  SCHOOL_HEAD: process.env.SCHOOL_HEAD || sample('林书雅'),
  SITE_DOMAIN: process.env.SITE_DOMAIN || '',
  SISTER_SITE_DOMAIN: process.env.SISTER_SITE_DOMAIN || '',
  SHARE_THUMB_URL: process.env.SHARE_THUMB_URL || `${site.BASE_URL}/static/share-thumb.png`,
  /** What students write to the school about the app. */
  FEEDBACK_FORM_URL: process.env.FEEDBACK_FORM_URL || `${site.BASE_URL}/o/questionBack`,
  /** The school's statement against fraud, a PDF. */
  ANTI_FRAUD_URL: process.env.ANTI_FRAUD_URL || `${site.BASE_URL}/app/file/${encodeURIComponent('Pelimor防诈骗声明.pdf')}`,
  /** The id of the mini program that holds the mock contest. */
  CONTEST_MINI_PROGRAM: process.env.CONTEST_MINI_PROGRAM || '',
  /** The WeChat mini program where students follow the school's account. */
  FOLLOW_MINI_PROGRAM: process.env.FOLLOW_MINI_PROGRAM || '',
  /** How to subscribe to the reminders of the study plan. */
  REMINDER_FILM_URL: process.env.REMINDER_FILM_URL || `${site.BASE_URL}/onlineConfigurationFile/wxremindstudyplan.mp4`,
  /** The id of the mini program in which make-up lessons are followed. */
  MAKEUP_MINI_PROGRAM: process.env.MAKEUP_MINI_PROGRAM || '',
  /** Draws the code that holds an address. */
  QR_SERVICE_URL: process.env.QR_SERVICE_URL || `${site.BASE_URL}/qr`,
  /** Whom the help centre lets students call. */
  HEAD_TEACHER_PHONE: process.env.HEAD_TEACHER_PHONE || '',
  SERVICE_PHONE: process.env.SERVICE_PHONE || '',
  /** The mini program where the students of an exam meet. */
  STUDY_GROUP_MINI_PROGRAM: process.env.STUDY_GROUP_MINI_PROGRAM || '',
  /** Pairs "module.operation" that pages, notices and links may open. */
  ALLOWED_NATIVE_CALLS: ['NativeRecordLesson.enterRecordLesson', ...(process.env.ALLOWED_NATIVE_CALLS || '').split(',')].filter(Boolean),
};
