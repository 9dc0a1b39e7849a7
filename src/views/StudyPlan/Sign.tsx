/*
 * Holds the student until the agreements and contracts are dealt with, then moves on to the study
 * tab. The list starts from the store's signInfo and is replaced by whatever a later check finds.
 * That check runs through useReturn and useWebPageClosed, and also from the button once nothing is
 * waiting, so signing that happens elsewhere is noticed here.
 */
import {useState} from 'react';
import {Image, Text, View} from 'react-native';

import {createStyles} from '../../components/createStyles';
import {Page} from '../../components/Page';
import {shades} from '../../components/shades';
import {WideButton} from '../../components/WideButton';
import {useApp, useAppDispatch} from '../../hooks/useApp';
import {useInFront} from '../../hooks/useInFront';
import {useReturn} from '../../hooks/useReturn';
import {useWebPageClosed} from '../../hooks/useWebPageClosed';
import ImageRes from '../../image/ImageRes';
import type {AgreementArticle} from '../../models/app/types';
import {navigate} from '../../navigation';
import {fromHere} from '../../navigation/fromHere';
import {commonStudyPlanApi} from '../../services/studyPlanApi';
import {splitAgreements, userIsVerified} from './agreements/agreements';

const PAUSE = 500;

/** Agreements to read, or contracts to sign, before the student may study. */
export default function Sign() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const known = useApp((app) => app.signInfo);
  const [left, setLeft] = useState<AgreementArticle[]>();
  // Until a check has found something, left is undefined and the store's list counts; afterwards
  // the found list wins.
  const waiting = left ?? (known || []);
  const {contracts} = splitAgreements(waiting);

  /** Signing goes on outside of the app; the school knows what is left. A broken answer holds nobody here. */
  const check = async () => {
    const here = fromHere();
    const found = await commonStudyPlanApi.getCommonStudyPlanStatus().catch(() => []);
    if (found.length) return setLeft(found);
    // The student may have left while the request ran, and must not be pulled to the study tab
    // from another page.
    if (!here.isHere()) return;
    here.goMainTabWithName('Study');
    // The timer is not tied to the page, so the dispatch still happens 500 ms later if this page
    // is gone by then.
    setTimeout(() => void dispatch({type: 'app/hasStudyPlan'}), PAUSE);
  };
  useReturn(check);
  // A page that was opened from an agreement closes over that.
  useWebPageClosed(check, useInFront());

  // Contracts go before agreements: if both are waiting, the first contract is opened. With
  // agreements alone, the whole list goes to the Agreement page.
  const start = () => {
    if (!waiting.length) return check();
    if (contracts.length) return userIsVerified(contracts[0]);
    navigate('Agreement', {unAgreedArticleList: waiting, electronicProtocolList: [], normalSign: true});
  };
  return (
    <Page title="签约" style={styles.body}>
      <Image source={ImageRes.upPlm} style={styles.picture} />
      <Text style={styles.words}>{'不管脚步有多慢都不要紧\n只要你在走 总会看到进步'}</Text>
      <View style={styles.bar} />
      <Text style={styles.notice}>为了更好的保障您的权益，需要与您签署一份协议，所有协议都具有法律效益；</Text>
      <WideButton label={`立即${contracts.length ? '签署' : '阅读'}协议`} style={styles.button} onPress={start} />
    </Page>
  );
}

const useStyles = createStyles({
  body: {alignItems: 'center', gap: 20, paddingTop: 40},
  picture: {width: 180, height: 180},
  words: {fontSize: 16, lineHeight: 28, fontWeight: '500', textAlign: 'center', color: shades.text},
  bar: {width: 28, height: 4, borderRadius: 2, backgroundColor: '#91B2FF'},
  notice: {paddingHorizontal: 12, fontSize: 14, lineHeight: 23, textAlign: 'center', color: shades.softText},
  button: {alignSelf: 'stretch', marginTop: 12},
});
