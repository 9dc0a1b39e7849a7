/*
 * Presents the study plan with a picture and a fixed set of cards, and at the foot offers a way to
 * ask for one. Whether that button appears depends on the sign-in held by the app and on the
 * status that the calling screen passed. Asking leads to customer service, which is told the page
 * that the student comes from.
 */
import {Image, Text, View} from 'react-native';

import {Card} from '../../components/Card';
import {createStyles} from '../../components/createStyles';
import Icon from '../../components/Icon';
import {Page} from '../../components/Page';
import {shades} from '../../components/shades';
import {WideButton} from '../../components/WideButton';
import {useApp} from '../../hooks/useApp';
import {useParams} from '../../hooks/useParams';
import ImageRes from '../../image/ImageRes';
import {goCustomer} from '../../navigation';

/**
 * The const assertion keeps each icon name as its literal, not as a mere string, so a misspelt
 * name can be caught by the types. The titles are the keys of the cards and must differ.
 */
const parts = [
  {icon: 'person', title: '为你一个人定制', text: '告诉我们你的基础、目标和每天能学多久，班主任据此安排每一天的任务。'},
  {icon: 'calendar', title: '每天学什么，一看就知道', text: '知识点、直播、作业和模考排进日历，完成一项，打卡一项。'},
  {icon: 'trending-up', title: '跟着进度随时调整', text: '每周一份周报：学了多少、哪里薄弱，老师会和你一起调整计划。'},
  {icon: 'chatbubbles', title: '有人陪你走到考场', text: '学习提醒、答疑和督学老师都在，一个人也不会掉队。'},
] as const;

/** What a study plan is; who has none can ask for one. */
export default function AboutStudyPlan() {
  const styles = useStyles();
  const {status} = useParams<'AboutStudyPlan'>();
  const isSignedIn = useApp((app) => app.login);
  const ask = () => goCustomer({pageUrl: '/page/aboutStudyPlan', pageTitle: '关于学习计划'});
  // Who isn't signed in gets the button whatever the status says. Who is signed in gets it at a
  // status of exactly 0; a status left out is undefined, not 0, and shows no button.
  return (
    <Page title="关于学习计划书" foot={(!isSignedIn || status === 0) && <WideButton label="立即开通学习计划" onPress={ask} />}>
      <Image source={ImageRes.studyPlan_empty} style={styles.picture} />
      {parts.map(({icon, title, text}) => (
        <Card key={title} style={styles.card}>
          <Icon type="Ionicons" name={icon} style={styles.icon} />
          <View style={styles.words}>
            <Text role="heading" style={styles.title}>
              {title}
            </Text>
            <Text style={styles.text}>{text}</Text>
          </View>
        </Card>
      ))}
    </Page>
  );
}

const useStyles = createStyles({
  picture: {alignSelf: 'center', width: 180, height: 180},
  card: {flexDirection: 'row', gap: 14},
  icon: {fontSize: 26, color: shades.accentText},
  words: {flex: 1, gap: 6},
  title: {fontSize: 16, lineHeight: 23, fontWeight: '600', color: shades.text},
  text: {fontSize: 13, lineHeight: 21, color: shades.softText},
});
