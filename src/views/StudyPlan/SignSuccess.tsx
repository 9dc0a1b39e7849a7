/*
 * Confirms that the agreements are done and leads on to the study tab, with the header's back
 * button removed.
 */
import {View} from 'react-native';

import {createStyles} from '../../components/createStyles';
import EmptyTip from '../../components/EmptyTip';
import {shades} from '../../components/shades';
import {useAppDispatch} from '../../hooks/useApp';
import {useBackKey} from '../../hooks/useBackKey';
import useHeaderOptions from '../../hooks/useHeaderOptions';
import ImageRes from '../../image/ImageRes';
import {navigationHelper} from '../../navigation';

const toStudy = () => navigationHelper.goMainTabWithName('Study');
/** There is no way back to what has been signed. */
const header = {headerLeft: () => null};

export default function SignSuccess() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  // The options live outside the component, so each render passes the same object.
  useHeaderOptions(header);
  // The back key leads to the study tab too, but without the dispatch that the button makes.
  // Returning true marks the press as handled, so the default way back does not run.
  useBackKey(() => {
    toStudy();
    return true;
  });
  const start = () => {
    void dispatch({type: 'app/hasStudyPlan'});
    toStudy();
  };
  return (
    <View style={styles.page}>
      <EmptyTip img={ImageRes.upPlm} text="阅读协议成功" button={{label: '开始学习课程', onPress: start}} />
    </View>
  );
}

const useStyles = createStyles({page: {flex: 1, backgroundColor: shades.page}});
