import {Page} from '../../components/Page';
import {ReplyList} from './inbox/ReplyList';

/** The answers alone, as a link opens them. */
export default function Reply() {
  return (
    <Page isFixed title="消息">
      <ReplyList />
    </Page>
  );
}
