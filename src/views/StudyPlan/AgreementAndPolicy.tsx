/*
 * Lists the student's agreements, contracts and insurances as cards, or offers customer service
 * and an explanation when there are none. The list is loaded once when the screen opens. Each card
 * shows what its type calls for, and a tap leads to a web page for a contract or to the details
 * screen for the others. A boundary around each card takes its item.
 */
import {FlatList, Text, View} from 'react-native';

import {Boundary} from '../../components/Boundary';
import {Card} from '../../components/Card';
import {createStyles} from '../../components/createStyles';
import EmptyTip from '../../components/EmptyTip';
import {LoadState} from '../../components/LoadState';
import {Page} from '../../components/Page';
import {shades} from '../../components/shades';
import {orNone} from '../../hooks/useFailure';
import {useRequest} from '../../hooks/useRequest';
import {goCustomer, goWebview, navigate} from '../../navigation';
import {askFirst} from '../../navigation/askFirst';
import {articleAndPolicyApi, type ArticleAndPolicyItem} from '../../services/articleAndPolicyApi';
import {contractApi} from '../../services/contractApi';
import {Fact, PaperTitle, Stamp} from './agreements/Marks';
import {AGREEMENT, CONTRACT, dotted, POLICY} from './agreements/states';

/** All that the student has signed, and the insurances that the school has taken out for him. */
export default function AgreementAndPolicy() {
  const styles = useStyles();
  const papers = useRequest(() => articleAndPolicyApi.getArticleAndPolicyList().catch(orNone), []);
  // The list is drawn only when there is something in it. Loading, failure and an empty answer all
  // go to LoadState, which also receives the tip and the link as its children.
  return (
    <Page isFixed title="协议和保单">
      {papers.data?.length ? (
        <FlatList
          data={papers.data}
          keyExtractor={({type, classroomID}, index) => `${index} ${type} ${classroomID}`}
          contentContainerStyle={styles.list}
          renderItem={({item}) => (
            <Boundary of={item}>
              <PaperCard item={item} />
            </Boundary>
          )}
        />
      ) : (
        <LoadState {...papers}>
          <EmptyTip
            text="您还没有任何保单协议"
            button={{label: '联系客服', onPress: () => goCustomer({pageUrl: '/page/agreementAndPolicy', pageTitle: '协议与保单'})}}
          />
          <Text role="link" style={styles.link} onPress={() => navigate('AboutPolicy')}>
            了解此功能
          </Text>
        </LoadState>
      )}
    </Page>
  );
}

/**
 * Draws one paper and decides where a tap on it leads. The facts about cover belong to an
 * insurance alone; the class is named for each type.
 */
function PaperCard({item}: {item: ArticleAndPolicyItem}) {
  const styles = useStyles();
  const {id, type, title, status, classroomID, classroomName, policyNumber, insureStartTime, insureEndTime, userName} = item;
  // While there is no policy number, the period and the insured give way to a note that the policy
  // is still awaited. The period has to be tested this way, because its template is never empty,
  // even without dates.
  const issued = (text: string | undefined) => (policyNumber ? text : '等待保单生成');
  const open = () => {
    // A contract has no text of its own to show here: the address of its page is asked for by
    // contract id at each tap and then opened in the web view. The return keeps it from going on
    // to the details screen, which draws nothing for this type.
    if (type === CONTRACT) return void askFirst(() => contractApi.viewPage({contractID: item.contractID ?? 0}), ({view_url: url}) => goWebview({url}));
    const headerTitle = type === AGREEMENT ? '协议详情' : '保单详情';
    // Only what identifies the paper goes along, not its status, policy number or dates. The
    // details screen loads those of an insurance itself, by the class.
    navigate('AgreementOrPolicyDetails', {headerTitle, item: {classroomID, type, title, id, classroomName}});
  };
  return (
    <Card onPress={open}>
      <View style={styles.facts}>
        <PaperTitle type={type} title={title} />
        {type === POLICY && (
          <>
            <Fact label="保障期限" value={issued(`${dotted(insureStartTime)} 至 ${dotted(insureEndTime)}`)} />
            <Fact label="被保险人" value={issued(userName)} />
          </>
        )}
        <Fact label="保障班级" value={classroomName} />
      </View>
      <Stamp type={type} status={status} />
    </Card>
  );
}

/**
 * The padding on the right keeps long titles and values clear of the stamp.
 */
const useStyles = createStyles({
  list: {gap: 12, padding: 16},
  facts: {gap: 8, paddingRight: 66},
  link: {paddingBottom: 80, fontSize: 14, textAlign: 'center', color: shades.accentText},
});
