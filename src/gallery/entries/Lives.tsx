/*
 * Shows the lesson card and the course card of a live broadcast at five moments, from three days
 * ahead to already over. Each moment is an offset in minutes from now, turned into start and end
 * times that both cards share.
 */
import dayjs from 'dayjs';

import {LiveCourseCard} from '../../shared/lives/LiveCourseCard';
import {LiveLessonCard} from '../../shared/lives/LiveLessonCard';
import {appConfig} from '../../utils/request/appConfig';
import {State} from '../State';

const inMinutes = (minutes: number) => dayjs().add(minutes, 'minute').format('YYYY-MM-DD HH:mm:ss');
/**
 * Minutes until the start. With the two hours added below, -45 ends in 75 minutes and is still
 * running, while -300 ended 180 minutes ago.
 */
const times = {'一小时后': 60, '五分钟后': 5, '已经开始': -45, '三天后': 3 * 24 * 60, '已经结束': -300};
const nothing = () => undefined;
const categoryList = [{id: 1, name: '初级会计职称', simpleName: '初级会计'}];

export default function LivesEntry() {
  return (
    <>
      {Object.entries(times).map(([name, minutes], index) => {
        // Worked out on each render, so the times stay relative to now. The odd positions, five
        // minutes and three days ahead, are the subscribed ones.
        const [start, end] = [inMinutes(minutes), inMinutes(minutes + 120)];
        const lesson = {mediaId: index + 1, lessonTitle: '坏账准备的计提与转回', nickname: '林老师', start_time: start, end_time: end};
        const live = {webcastId: index + 1, courseName: '考前冲刺：长期股权投资一次讲透', nickname: '周老师', startTime: start, endTime: end, examId: 1};
        const avatar = `${appConfig.BASE_URL}/static/pictures/teacher-1.png`;
        return (
          <State key={name} name={`直播，${name}`}>
            <LiveLessonCard item={{...lesson, free: index % 2, hasFile: index % 2 === 1, subscribeStatus: index % 2 === 1}} click={nothing} />
            <LiveCourseCard
              item={{...live, avatar, isSubscribe: index % 2 === 1, showTime: start}}
              index={0}
              categoryList={categoryList}
              updateData={nothing}
            />
          </State>
        );
      })}
    </>
  );
}
