/*
 * Joins three lists under one row of tabs. Tabs and Pager share a single index, so a tap and a
 * swipe lead to the same state.
 */
import {useState} from 'react';

import {Page} from '../../components/Page';
import {Pager} from '../../components/Pager/Pager';
import {Tabs} from '../../components/Pager/Tabs';
import {useParams} from '../../hooks/useParams';
import {MyClassList} from './center/MyClassList';
import {MyCourseList} from './center/MyCourseList';
import {RecentStudyList} from './center/RecentStudyList';

const pages = [
  {title: '最近学习', content: <RecentStudyList />},
  {title: '我的课程', content: <MyCourseList />},
  {title: '我的班级', content: <MyClassList />},
];

/** All that a partner's student learns: lately, by course and by class. */
export default function QELTAMyStudyCenter() {
  const {index: first} = useParams<'QELTAMyStudyCenter'>();
  // The in operator asks whether the position exists: 2 is accepted, while 3 or a missing param,
  // which becomes NaN, falls back to 0.
  const [index, setIndex] = useState(Number(first) in pages ? Number(first) : 0);
  return (
    <Page isFixed title="我的学习">
      <Tabs titles={pages.map(({title}) => title)} index={index} onChange={setIndex} />
      <Pager count={pages.length} index={index} onChange={setIndex} renderPage={(place) => pages[place]!.content} />
    </Page>
  );
}
