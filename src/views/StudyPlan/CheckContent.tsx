/*
 * Shows a title and an article that arrive complete as parameters, without a request of its own,
 * so whoever navigates here must already hold the text; the settlement page, for one, passes on
 * the insurance terms.
 */
import {ArticleText} from '../../components/ArticleText';
import {createStyles} from '../../components/createStyles';
import {Page} from '../../components/Page';
import {shades} from '../../components/shades';
import {useParams} from '../../hooks/useParams';

/** A text that the screen before has loaded. */
export default function CheckContent() {
  const styles = useStyles();
  const {headerTitle, content} = useParams<'CheckContent'>();
  return (
    <Page title={headerTitle} style={styles.paper}>
      <ArticleText html={content} fontSize={14} lineHeight={26} />
    </Page>
  );
}

const useStyles = createStyles({paper: {backgroundColor: shades.paper}});
