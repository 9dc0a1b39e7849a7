/*
 * Two live lessons by media id, which differ in title, teacher, day and platform; `live` gives
 * both the same course and the hours 19:30 to 21:30.
 */
import type {LiveInfo} from '../../src/services/liveApi.ts';

const live = (title: string, nickname: string, day: string, livePlatform: 1 | 2): LiveInfo => ({
  course_name: '2026 初级会计职称 全科通关班',
  courseId: 21,
  title,
  nickname,
  picture: '',
  start_time: `${day} 19:30:00`,
  end_time: `${day} 21:30:00`,
  livePlatform,
});

/** Live lessons by their media id. */
export const lives: Record<string, LiveInfo> = {
  301: live('初级会计实务 第12讲 长期股权投资', '陈静', '2026-03-12', 1),
  302: live('经济法基础 第8讲 增值税法律制度', '李明远', '2026-03-14', 2),
};
