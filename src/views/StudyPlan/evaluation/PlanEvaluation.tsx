import {useState} from 'react';
import {Image, StyleSheet} from 'react-native';

import Touchable from '../../../components/Touchable';
import {useOnePress} from '../../../hooks/useOnePress';
import {useRequest} from '../../../hooks/useRequest';
import {eduApi, type EvaluatePlanTemplate, type GivenPlanEvaluation} from '../../../services/eduApi';
import {userApi} from '../../../services/userApi';
import {inMilliseconds} from '../../../utils/dates/serverTime';
import {Toast} from '../../../utils/Toast';
import {pictures} from '../pictures';
import {dueTemplates} from './answers';
import {RemindStudyPlanEvaluatedDialog} from './RemindStudyPlanEvaluatedDialog';
import {RemindStudyPlanEvaluationDialog} from './RemindStudyPlanEvaluationDialog';

/** What a list leaves free at its end, so that its last row can come out from under the button. */
export const BUTTON_ROOM = 122;

/** The plans to judge, and the name by which the form greets the student. */
async function load() {
  const {nickname} = await userApi.getUserInfo();
  const templates = await eduApi.getToEvaluatePlanTemplateList().catch(() => []);
  return {nickname, templates, due: dueTemplates(templates, ({endDate}) => inMilliseconds(endDate))};
}

/** Reminds of plans that end soon, and keeps a button for the others. */
export function PlanEvaluation() {
  const {data, reload} = useRequest(load, [], {quiet: true});
  const {nickname = '', templates = [], due = []} = data ?? {};
  /** The plans that the button has opened the form for, none once it is closed. Until then it opens by itself for those that are due. */
  const [chosen, setChosen] = useState<EvaluatePlanTemplate[]>();
  const asked = chosen ?? due;
  const [given, setGiven] = useState<GivenPlanEvaluation[]>();

  const open = useOnePress(async () => {
    const waiting = templates.filter(({evaluateStatus}) => evaluateStatus === 1);
    if (waiting.length) return setChosen(waiting);
    const templateIdList = templates.filter(({evaluateStatus}) => evaluateStatus === 2).map(({templateId}) => templateId);
    if (!templateIdList.length) return;
    setGiven(await eduApi.getPlanEvaluateInfo({templateIdList}));
  });
  const close = () => setChosen([]);
  const thank = async () => {
    Toast.show({text: '评价成功'});
    close();
    if (await reload()) setChosen(undefined);
  };
  return (
    <>
      {templates.length > 0 && (
        <Touchable aria-label="评价学习计划" style={styles.button} onPress={open.press}>
          <Image source={pictures.evaluate} style={styles.picture} />
        </Touchable>
      )}
      {asked.length > 0 && (
        // The form for other plans begins without the answers of the last.
        <RemindStudyPlanEvaluationDialog
          key={asked.map(({templateId}) => templateId).join()}
          nickName={nickname}
          evaluatePlanTemplateModel={asked}
          submitSuccess={() => void thank()}
          dismiss={close}
        />
      )}
      {given && <RemindStudyPlanEvaluatedDialog nickName={nickname} planEvaluateInfoModels={given} dismiss={() => setGiven(undefined)} />}
    </>
  );
}

const styles = StyleSheet.create({
  button: {position: 'absolute', right: 20, bottom: 54, zIndex: 2},
  picture: {width: 56, height: 56},
});
