import {Page} from '../../components/Page';
import {NoticeList} from './inbox/NoticeList';

/** The notices alone, as a link opens them. */
export default function Notice() {
  return (
    <Page isFixed title="消息">
      <NoticeList />
    </Page>
  );
}
