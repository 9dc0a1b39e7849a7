/*
 * Explains the refund insurance on a plain page: a picture and a card of fixed text, neither of
 * which asks the server for anything. The only thing worked out here is the space below the card,
 * which depends on the phone.
 */
import {Image, Text} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {Card} from '../../components/Card';
import {createStyles} from '../../components/createStyles';
import {Page} from '../../components/Page';
import {shades} from '../../components/shades';
import ImageRes from '../../image/ImageRes';
import {isIphoneX} from '../../utils/device/deviceUtils';
import {blueHeader} from './application/blueHeader';

/** What the refund insurance is, and whom it covers. */
export default function AboutPolicy() {
  // A phone that isIphoneX picks out gets a fixed 67 below the card, whatever its inset. Others
  // get 23 on top of the inset: 23 with none, 47 with an inset of 24.
  const styles = useStyles();
  const {bottom} = useSafeAreaInsets();
  return (
    <Page title="退费险" header={blueHeader} style={[styles.page, {paddingBottom: isIphoneX() ? 67 : 23 + bottom}]}>
      <Image source={ImageRes.upPlm} style={styles.picture} />
      <Card style={styles.card}>
        <Text style={styles.text}>
          <Text style={styles.strong}>考试不过退费险，</Text>
          由Pelimor与Halvenor财产保险股份有限公司联合推出，为班级学员分担考试不通过的风险：参加考试未通过、并符合赔付条件的学员，可以从保险公司获得一笔赔付。
        </Text>
        <Text style={styles.text}>
          本保险仅适用于“全科VIP班”和“协议保障班”。学员入班后由学校统一投保，无需自行办理；保单生成后，可在保险公司官网查询。
        </Text>
      </Card>
    </Page>
  );
}

/**
 * The automatic top margin takes up the height that is left over, so the card sinks to the lower
 * end of a tall page.
 */
const useStyles = createStyles({
  page: {backgroundColor: '#2340D1'},
  picture: {alignSelf: 'center', width: 220, height: 220, marginVertical: 40},
  card: {gap: 14, marginTop: 'auto'},
  text: {fontSize: 13, lineHeight: 25, color: shades.softText},
  strong: {fontWeight: '600', color: shades.accentText},
});
