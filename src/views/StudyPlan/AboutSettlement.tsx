/*
 * Tells the insured when a claim can be made and which steps it takes, and offers a call to the
 * insurer. The hotline comes from the app's configuration and runs through both the steps and the
 * button at the foot. The title and text of the insurance terms arrive as parameters; they aren't
 * shown here but handed on when the reader opens the terms.
 */
import {Linking, Text, View} from 'react-native';

import {Card} from '../../components/Card';
import {createStyles} from '../../components/createStyles';
import {Page} from '../../components/Page';
import {shades} from '../../components/shades';
import {WideButton} from '../../components/WideButton';
import {useParams} from '../../hooks/useParams';
import {navigate} from '../../navigation';
import {harmless} from '../../utils/harmless';
import {appConfig} from '../../utils/request/appConfig';

/**
 * The titles serve as React keys in the list, so no two steps may share one. A step with an empty
 * text, like the third, is drawn as its title alone.
 */
function stepsBy(hotline: string) {
  // Without a hotline the trim takes off the space that the template leaves behind, and step 2
  // still reads as a whole sentence, only without a number.
  const phone = `官方报案电话 ${hotline}`.trim();
  return [
    {
      title: '1.准备索赔材料',
      text: '学费收据、考试成绩单、可查询成绩的账号和密码、身份证信息，以及由投保人（学校）出具的学习证明和不再续学证明。两份证明请向学校索取，其余材料由被保险人自行准备。',
    },
    {title: `2.拨打${phone}`, text: `拨打Halvenor财产保险股份有限公司${phone}，报案并申请理赔。`},
    {title: '3.保险公司审核材料并赔付', text: ''},
  ];
}

/** When and how the insurer pays. */
export default function AboutSettlement() {
  const styles = useStyles();
  const {headerTitle = '', content = ''} = useParams<'AboutSettlement'>();
  const hotline = appConfig.INSURER_HOTLINE;
  // A tablet without a telephone has nothing to call with.
  const call = () => Linking.openURL(`tel:${hotline}`).catch(harmless);
  // An empty hotline makes the foot false, so no button is offered that would dial nothing.
  return (
    <Page title="理赔说明" foot={Boolean(hotline) && <WideButton label={`拨打${hotline}电话 立即报案`} onPress={call} />}>
      <Card style={styles.card}>
        <Text role="heading" style={styles.title}>
          遇到以下情况您可以申请理赔
        </Text>
        <Text style={styles.note}>
          以<Text style={styles.strong}>保险须知理</Text>赔条件为准{'  '}
          <Text role="link" style={styles.link} onPress={() => navigate('CheckContent', {headerTitle, content})}>
            立即查看
          </Text>
        </Text>
      </Card>
      <Card style={styles.card}>
        <Text role="heading" style={styles.title}>
          理赔流程说明
        </Text>
        {stepsBy(hotline).map(({title, text}) => (
          <View key={title}>
            <Text style={styles.step}>{title}</Text>
            {Boolean(text) && <Text style={styles.text}>{text}</Text>}
          </View>
        ))}
      </Card>
    </Page>
  );
}

const useStyles = createStyles({
  card: {gap: 12},
  title: {fontSize: 17, lineHeight: 24, fontWeight: '500', color: shades.text},
  note: {fontSize: 12, lineHeight: 20, color: shades.quietText},
  strong: {fontWeight: '600', color: shades.text},
  link: {textDecorationLine: 'underline', color: shades.accentText},
  step: {fontSize: 14, lineHeight: 24, fontWeight: '500', color: shades.accentText},
  text: {fontSize: 13, lineHeight: 25, color: shades.softText},
});
