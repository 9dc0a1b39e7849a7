/*
 * Draws the page for a student without a running plan and offers one next step. startStateOf turns
 * the login and the status into the flags and the button, and the steps table turns the button's
 * step into an action. Agreements take a path of their own: articles are opened first, and only
 * without any does a contract go through the notice dialog, whose agreement starts the signing.
 * While the application waits, the texts give way to the progress view and the button to the
 * teacher appears.
 */
import {useState} from 'react';
import {Image, Text, View} from 'react-native';

import {createStyles} from '../../components/createStyles';
import Icon from '../../components/Icon';
import {Page} from '../../components/Page';
import {shades} from '../../components/shades';
import Touchable from '../../components/Touchable';
import {WideButton} from '../../components/WideButton';
import {useApp} from '../../hooks/useApp';
import {useOnePress} from '../../hooks/useOnePress';
import type {AgreementArticle} from '../../models/app/types';
import {askTeacher, goCustomer, navigate} from '../../navigation';
import type {StudyPlanStatus} from '../../services/studyPlanApi';
import {splitAgreements, userIsVerified} from './agreements/agreements';
import {openAgreements} from './agreements/openAgreements';
import {ContractSignNoticeDialog} from './notices/ContractSignNoticeDialog';
import {pictures} from './pictures';
import {startStateOf, type NextStep} from './startSteps';

/** Where a student stands who has no running plan, and his next step. */
export function StartPage({dataStatus}: {dataStatus?: StudyPlanStatus}) {
  const styles = useStyles();
  const isLogin = useApp((app) => app.login);
  // Called with an undefined status as well, for a student who is not signed in or whose status is
  // not there yet. The button may be missing, and then none is drawn.
  const {isWaiting, hasPlan, button} = startStateOf(isLogin, dataStatus);
  // Kept in state because choosing the contract and agreeing to the notice are two separate
  // presses.
  const [contract, setContract] = useState<AgreementArticle>();
  const [isNoticeOpen, setNoticeOpen] = useState(false);
  // Pressed from the notice dialog, not from the main button. Its busy flag still shows on the
  // main button, as the text about opening the agreement.
  const signing = useOnePress(() => userIsVerified(contract));
  // The empty object lets all three fields be undefined without a status; the navigation below
  // then passes them on as undefined.
  const {status, appendStatus, unAgreedArticleList} = dataStatus ?? {};
  // Used twice: as the apply step of the main button and as the link in the header for changing an
  // application that waits.
  const apply = () => navigate('MakeStudyPlan', {status, appendStatus});

  const agree = () => {
    // One list holds both kinds. With two articles and one contract, this press opens the
    // articles; the contract has its turn when a later status lists no articles any more.
    const {articles, contracts} = splitAgreements(unAgreedArticleList);
    if (articles.length) return openAgreements(unAgreedArticleList, {status, appendStatus});
    // The contract must be in place before the student agrees, since signing.press reads it from
    // the state. Both updates are made in the same press, so the dialog opens with its contract.
    setContract(contracts[0]);
    setNoticeOpen(true);
  };
  // Typed as a Record over NextStep, so a new step does not compile until it has an action here.
  const steps: Record<NextStep, () => unknown> = {
    signIn: () => navigate('Login'),
    open: () => goCustomer({pageUrl: '/page/startLearningPlan', pageTitle: '立即开通学习计划'}),
    agree,
    apply,
    // Passes the status alone; the plan book gets no appendStatus from here.
    read: () => navigate('StudyPlanBook', {status}),
  };
  // Status 8 has its own pair of lines. They also serve as the list keys, so the two lines of a
  // pair must differ.
  const mottos = status === 8 ? ['不要为小事遮住视线', '我们还有更大的世界'] : ['不管脚步有多慢都不要紧', '只要你在走 总会看到进步'];

  // The header arrow needs a login, and the link for changing the application needs both a login
  // and the waiting state. The paragraph about signing an agreement is left out once a plan has
  // been made.
  return (
    <Page
      title="学习计划"
      header={{showArrow: isLogin}}
      action={
        isLogin &&
        isWaiting && (
          <Touchable style={styles.change} onPress={apply}>
            <Text style={styles.changeText}>修改申请表</Text>
          </Touchable>
        )
      }
      style={styles.body}
    >
      <Image source={hasPlan ? pictures.plan : pictures.teacher} style={styles.picture} />
      {isWaiting ? (
        <Waiting />
      ) : (
        <>
          {mottos.map((line) => (
            <Text key={line} style={styles.motto}>
              {line}
            </Text>
          ))}
          <View style={styles.bar} />
          <Text style={styles.tip}>
            {hasPlan
              ? '尊敬的Pelimor学员，老师已为您成功制定学习计划，请点击按钮查看'
              : '【协议班】学员您好~将会有专属指导老师根据您的每日学习时间和频率，制定专属学习计划，随时调整养成好习惯；'}
          </Text>
          {!hasPlan && <Text style={styles.tip}>为了更好的保障您的权益，需要与您签署一份协议，所有协议都具有法律效益；</Text>}
        </>
      )}
      <View style={styles.gap} />
      {button && <WideButton label={button.label} waitingFor={signing.isBusy ? '正在打开协议...' : undefined} style={styles.button} onPress={steps[button.step]} />}
      {isWaiting ? (
        <WideButton label="立即前往" style={styles.button} onPress={() => askTeacher({pageUrl: '/page/startLearningPlan', pageTitle: '学习计划'})} />
      ) : (
        <Touchable style={styles.about} onPress={() => navigate('AboutStudyPlan', {status})}>
          <Text style={styles.link}>了解学习计划 </Text>
          <Icon type="Ionicons" name="play-circle" style={styles.play} />
        </Touchable>
      )}
      <ContractSignNoticeDialog visible={isNoticeOpen} onAgree={signing.press} onClose={() => setNoticeOpen(false)} />
    </Page>
  );
}

/**
 * The progress is fixed, not read from the status: places 0 and 1 are below 2, so the numbers 1
 * and 2 are coloured as reached and 3 stays quiet. The parent must therefore draw this only while
 * the teacher is still working on the plan.
 */
function Waiting() {
  const styles = useStyles();
  return (
    <>
      <Text style={styles.waiting}>
        {'学习老师为您制定计划中~\n常规需等待'}
        <Text style={styles.days}>1~3</Text>天左右，请不要心急哦~
      </Text>
      <View style={styles.steps}>
        {['提交申请', '老师制定', '查看计划书'].map((step, place) => (
          <View key={step} style={styles.step}>
            <Text style={[styles.stepNumber, place < 2 && styles.reached]}>{place + 1}</Text>
            <Text style={styles.stepName}>{step}</Text>
          </View>
        ))}
      </View>
      <View style={styles.bar} />
      <Text style={styles.tip}>快去和老师打个招呼吧</Text>
    </>
  );
}

const useStyles = createStyles({
  body: {alignItems: 'center', gap: 0, backgroundColor: shades.paper},
  change: {justifyContent: 'center', height: '100%', paddingRight: 12},
  changeText: {fontSize: 14, color: shades.text},
  picture: {width: 220, height: 220, marginTop: 8, marginBottom: 16},
  motto: {fontSize: 18, lineHeight: 28, fontWeight: 'bold', color: shades.text},
  bar: {width: 28, height: 4, marginVertical: 18, borderRadius: 2, backgroundColor: shades.accent},
  tip: {maxWidth: 300, marginBottom: 8, fontSize: 14, lineHeight: 22, textAlign: 'center', color: shades.softText},
  gap: {flexGrow: 1, minHeight: 16},
  button: {width: 300, marginBottom: 12},
  about: {flexDirection: 'row', alignItems: 'center', height: 44},
  link: {fontSize: 14, color: shades.accentText},
  play: {fontSize: 18, color: shades.accentText},
  waiting: {fontSize: 16, lineHeight: 26, fontWeight: '500', textAlign: 'center', color: shades.text},
  days: {color: shades.urgent},
  steps: {flexDirection: 'row', marginTop: 20},
  step: {alignItems: 'center', gap: 6, width: 100},
  stepNumber: {width: 26, borderRadius: 13, overflow: 'hidden', fontSize: 13, lineHeight: 26, textAlign: 'center', color: shades.quietText, backgroundColor: shades.inset},
  reached: {color: 'white', backgroundColor: shades.accent},
  stepName: {fontSize: 12, color: shades.softText},
});
