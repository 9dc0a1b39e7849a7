import {goWebview} from '../navigation';
import {escape2Html} from '../utils/texts/html';
import {RichText} from './RichText';

interface Props {
  /** As the school's editor wrote it, escaped or not. */
  html?: string | null;
  fontSize?: number;
  lineHeight?: number;
}

/** An article of the school. It grows with its content, runs no script, and its links open as web pages. */
export const ArticleText = ({html, fontSize = 15, lineHeight = 25}: Props) => (
  <RichText html={unescaped(html ?? '')} fontSize={fontSize} lineHeight={lineHeight} onLink={(url) => void goWebview({url})} />
);

/** Text that speaks of tags, such as "&lt;p&gt;", stays text when real tags stand around it. */
const unescaped = (html: string) => (/<[a-z/!]/i.test(html) ? html : escape2Html(html));
