/*
 * Puts the list of recent study on a titled page.
 */
import {Page} from '../../components/Page';
import {RecentStudyList} from './center/RecentStudyList';

export default function MyStudyCenter() {
  return (
    <Page isFixed title="最近学习">
      <RecentStudyList />
    </Page>
  );
}
