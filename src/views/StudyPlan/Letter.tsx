/*
 * Shows a letter of welcome with the student's name, the name of the school's head and the day on
 * which the plan was published. The body is fixed; the student's part comes in with the parameters
 * and the head's name from the app's configuration.
 */
import {Text, View} from 'react-native';

import {Card} from '../../components/Card';
import {createStyles} from '../../components/createStyles';
import {Page} from '../../components/Page';
import {shades} from '../../components/shades';
import {useParams} from '../../hooks/useParams';
import {appConfig} from '../../utils/request/appConfig';
import {blueHeader} from './application/blueHeader';

/**
 * Each paragraph is its own key in the list, so the same one can't stand here twice.
 */
const body = [
  '当你翻开这份计划书的时候，你已经做了一个不容易的决定：在工作、家庭和休息之间，给自己留一段学习的时间。',
  '这份计划是老师根据你的基础和时间一天一天排出来的。它不求快，只求每一天都走得稳。',
  '累的时候，可以慢一点，但请不要停下。遇到不懂的题，随时来问我们。',
  '考场见，领证那天，记得告诉我们。',
];

/** The school's head greets a new student. */
export default function Letter() {
  const styles = useStyles();
  const {list} = useParams<'Letter'>();
  // Without a list the letter still stands: the greeting has no name and the date line stays
  // empty. In the signature the trim removes the space that an empty name would leave after the
  // title.
  return (
    <Page title="给您的一封信" header={blueHeader}>
      <Card style={styles.sheet}>
        <Text style={styles.text}>
          亲爱的学员<Text style={styles.name}>{` ${list?.nickname ?? ''}`}</Text> ,你好~
        </Text>
        <Text style={styles.text}>
          我是Pelimor网校的<Text style={styles.name}>{` CEO ${appConfig.SCHOOL_HEAD}`}</Text>
        </Text>
        <View style={styles.line} />
        {body.map((paragraph) => (
          <Text key={paragraph} style={styles.text}>
            {paragraph}
          </Text>
        ))}
        <View style={styles.foot}>
          <Text style={styles.text}>
            Pelimor <Text style={styles.name}>{`CEO ${appConfig.SCHOOL_HEAD}`.trim()}</Text>
          </Text>
          <Text style={styles.text}>{list?.studyPlanPublishTime}</Text>
        </View>
      </Card>
    </Page>
  );
}

const useStyles = createStyles({
  sheet: {gap: 16, padding: 24},
  text: {fontSize: 15, lineHeight: 26, color: shades.softText},
  name: {fontWeight: '600', color: shades.accentText},
  line: {height: 1, backgroundColor: shades.line},
  foot: {alignItems: 'flex-end'},
});
