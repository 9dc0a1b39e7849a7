/** Drawn from scripts/pictures/plan.mjs. */
export const pictures = {
  notice: require('./image/notice.png') as number,
  thumb: require('./image/thumb.png') as number,
  surprised: require('./image/surprised.png') as number,
  teacher: require('./image/teacher.png') as number,
  plan: require('./image/plan.png') as number,
  weekEmpty: require('./image/weekEmpty.png') as number,
  weekEmptyDark: require('./image/weekEmptyDark.png') as number,
  evaluate: require('./image/evaluate.png') as number,
  run: require('./image/run.png') as number,
  live: require('./image/live.png') as number,
  video: require('./image/video.png') as number,
  homework: require('./image/homework.png') as number,
  practice: require('./image/practice.png') as number,
  paper: require('./image/paper.png') as number,
  report: require('./image/report.png') as number,
};
