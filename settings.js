// The build settings by name. Babel writes their values into the bundle, and they are part of
// Metro's cache key, so a build never reuses a file that was compiled with other values.
const names = [
  'IS_Product',
  'APP_ENV',
  'BASE_URL_Dev',
  'BASE_SOCKET_URL_Dev',
  'BASE_URL_Product',
  'BASE_SOCKET_URL_Product',
  'MOBILE_URL_Dev',
  'MOBILE_URL_Product',
  'BEHAVIOR_REPORT_URL',
  'CUSTOMER_SERVICE_URL',
  'SURVEY_FORM_URL',
  'INSURER_HOTLINE',
  'SCHOOL_HEAD',
  'SITE_DOMAIN',
  'SISTER_SITE_DOMAIN',
  'ALLOWED_NATIVE_CALLS',
  'IOS_APP_ID',
  'WECHAT_APP_ID',
  'SHARE_THUMB_URL',
  'FEEDBACK_FORM_URL',
  'ANTI_FRAUD_URL',
  'CONTEST_MINI_PROGRAM',
  'FOLLOW_MINI_PROGRAM',
  'REMINDER_FILM_URL',
  'STUDY_GROUP_MINI_PROGRAM',
];

module.exports = Object.fromEntries(names.map((name) => [name, process.env[name]]));
