import {useRoute} from '@react-navigation/native';

import {ArticleText} from '../../components/ArticleText';
import {createStyles} from '../../components/createStyles';
import {Page} from '../../components/Page';
import {shades} from '../../components/shades';
import type {EnrolScreens} from './enrolRoutes';

/** A text that the screen before has loaded. */
export default function CheckContent() {
  const styles = useStyles();
  const {headerTitle, content} = (useRoute().params ?? {}) as Partial<EnrolScreens['CheckContent']>;
  return (
    <Page title={headerTitle} style={styles.paper}>
      <ArticleText html={content} fontSize={14} lineHeight={26} />
    </Page>
  );
}

const useStyles = createStyles({paper: {backgroundColor: shades.paper}});
