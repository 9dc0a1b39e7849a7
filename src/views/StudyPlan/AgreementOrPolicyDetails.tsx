/*
 * Shows a single paper that another screen has picked, either an agreement or an insurance. The
 * type in the parameters chooses between two parts, each of which loads its own details by the
 * class. Until these have arrived, the loading state stands in the place of the cards. From an
 * insurance that is open for claims the way leads on to the settlement page, which receives the
 * terms loaded here.
 */
import {Text, View} from 'react-native';

import {ArticleText} from '../../components/ArticleText';
import {Card} from '../../components/Card';
import {createStyles} from '../../components/createStyles';
import {LoadState} from '../../components/LoadState';
import {Page} from '../../components/Page';
import {shades} from '../../components/shades';
import {WideButton} from '../../components/WideButton';
import {useParams} from '../../hooks/useParams';
import {useRequest} from '../../hooks/useRequest';
import {navigate} from '../../navigation';
import {articleAndPolicyApi} from '../../services/articleAndPolicyApi';
import {Fact, PaperTitle, Stamp} from './agreements/Marks';
import {AGREEMENT, CLAIMS, dotted, lastClaimDay, POLICY} from './agreements/states';
import type {EnrolScreens} from './enrolRoutes';

/**
 * Taken from the route's own parameters, so a change to what the screen is given shows up here in
 * the types.
 */
type Paper = EnrolScreens['AgreementOrPolicyDetails'];

/** One agreement with its text, or one insurance with its terms. */
export default function AgreementOrPolicyDetails() {
  const {headerTitle = '', item} = useParams<'AgreementOrPolicyDetails'>();
  // An item that is missing or of another type leaves the page with its title alone.
  return (
    <Page title={headerTitle}>
      {item?.type === AGREEMENT && <AgreementText item={item} />}
      {item?.type === POLICY && <Policy item={item} />}
    </Page>
  );
}

/**
 * The head is filled from the parameters and only the text comes from the server. The stamp gets
 * no status here, as the item carries none.
 */
function AgreementText({item}: Pick<Paper, 'item'>) {
  const styles = useStyles();
  const {classroomID, classroomName, type, title} = item;
  // The plan book doesn't know which text it is; the school does, by the class.
  const id = item.id ?? '';
  // Class and id together identify the text, and a change of either loads it anew. Without an id
  // an empty one is sent, and the class has to be enough.
  const article = useRequest(() => articleAndPolicyApi.getArticleDetail({classroomID, id}), [classroomID, id], {quiet: true});
  if (!article.data) return <LoadState {...article} />;
  return (
    <>
      <Card>
        <View style={styles.head}>
          <PaperTitle type={type} title={title} />
          <Fact label="班级" value={classroomName} />
        </View>
        <Stamp type={type} />
      </Card>
      <Card style={styles.card}>
        <Text role="heading" style={styles.heading}>
          协议内容
        </Text>
        <ArticleText html={article.data.content} fontSize={14} lineHeight={26} />
      </Card>
    </>
  );
}

/**
 * Takes just the class, type and title from the parameters. The class name, status and dates are
 * those of the loaded policy, so they don't depend on what the screen before knew.
 */
function Policy({item: {classroomID, type, title}}: Pick<Paper, 'item'>) {
  const styles = useStyles();
  const policy = useRequest(() => articleAndPolicyApi.getPolicyDetail({classroomID}), [classroomID], {quiet: true});
  // All hooks have to stay above this return, since React needs the same ones in the same order at
  // each drawing.
  if (!policy.data) return <LoadState {...policy} />;

  // The terms fall back to an empty text because they are used twice: drawn at the end of this
  // page, and passed on with a claim.
  const {policyNumber, status, userName, classroomName, insureStartTime, insureEndTime, content = ''} = policy.data;
  const {claimSettlementStartTime, claimSettlementEndTime} = policy.data;
  // Tests the policy number and not the text, as the two periods are templates that are filled
  // even when their dates are missing. Until there is a number, both periods and the insured show
  // the waiting note.
  const issued = (text: string | undefined) => (policyNumber ? text : '等待保单生成');
  // The button for a claim depends on the status alone. The title and terms go with it because the
  // settlement page doesn't load them; it hands them to the page that shows the full terms.
  return (
    <>
      <Card style={styles.card}>
        <View style={[styles.head, styles.stamped]}>
          <PaperTitle type={type} title={title} />
          <Text style={styles.text}>
            <Text style={styles.strong}>NO.</Text>
            {policyNumber || '等待保单号生成'}
          </Text>
          <Text style={styles.text}>由Halvenor财产保险股份有限公司承保</Text>
          <Stamp type={type} status={status} />
        </View>
        {status === CLAIMS && (
          <WideButton label="申请理赔" onPress={() => navigate('AboutSettlement', {headerTitle: title, content})} />
        )}
      </Card>
      <Card style={styles.card}>
        <Text role="heading" style={styles.heading}>
          基本信息
        </Text>
        <Fact label="保障期限" value={issued(`${dotted(insureStartTime)} 至 ${dotted(insureEndTime)}`)} />
        <Fact label="理赔期限" value={issued(`${dotted(claimSettlementStartTime)} 至 ${lastClaimDay(claimSettlementEndTime)}`)} />
        <Fact label="被保险人" value={issued(userName)} />
        <Fact label="保障班级" value={classroomName} />
        <Fact label="理赔金额" value="以保险须知中金额为准" />
      </Card>
      <Card style={styles.card}>
        <Text role="heading" style={styles.heading}>
          保险须知
        </Text>
        <ArticleText html={content} fontSize={14} lineHeight={26} />
      </Card>
    </>
  );
}

/**
 * The stamped head uses both styles, and the later one wins: 82 in place of 66, which is 16 more.
 */
const useStyles = createStyles({
  card: {gap: 10},
  head: {gap: 10, paddingRight: 66},
  /** The stamp lies inside it, not in the corner of the card. */
  stamped: {paddingRight: 82},
  heading: {fontSize: 16, lineHeight: 23, fontWeight: '600', color: shades.text},
  text: {fontSize: 13, lineHeight: 20, color: shades.softText},
  strong: {fontWeight: '600', color: shades.text},
});
