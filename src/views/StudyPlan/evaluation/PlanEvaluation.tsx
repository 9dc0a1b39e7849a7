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

/** Who has no name needs no reminder; without templates there is nothing to judge. */
async function load() {
  const {nickname} = await userApi.getUserInfo();
  const templates = await eduApi.getToEvaluatePlanTemplateList().catch(() => []);
  return {nickname, templates, due: dueTemplates(templates, ({endDate}) => inMilliseconds(endDate))};
}

/** Reminds of plans that end soon, and keeps a button for the others. */
export function PlanEvaluation() {
  const {data, reload} = useRequest(load, [], {quiet: true, eachCounts: true});
  const {nickname = '', templates = []} = data ?? {};
  const [asked, setAsked] = useState<EvaluatePlanTemplate[]>([]);
  const [given, setGiven] = useState<GivenPlanEvaluation[]>();

  const [seen, setSeen] = useState(data);
  if (data !== seen) {
    setSeen(data);
    setAsked(data?.due ?? []);
  }

  const open = useOnePress(async () => {
    const waiting = templates.filter(({evaluateStatus}) => evaluateStatus === 1);
    if (waiting.length) return setAsked(waiting);
    const templateIdList = templates.filter(({evaluateStatus}) => evaluateStatus === 2).map(({templateId}) => templateId);
    if (!templateIdList.length) return;
    setGiven(await eduApi.getPlanEvaluateInfo({templateIdList}));
  });
  const thank = () => {
    Toast.show({text: '评价成功'});
    setAsked([]);
    void reload();
  };
  return (
    <>
      {templates.length > 0 && (
        <Touchable aria-label="评价学习计划" style={styles.button} onPress={open.press}>
          <Image source={pictures.evaluate} style={styles.picture} />
        </Touchable>
      )}
      {asked.length > 0 && (
        // Other plans are other questions.
        <RemindStudyPlanEvaluationDialog
          key={asked.map(({templateId}) => templateId).join()}
          nickName={nickname}
          evaluatePlanTemplateModel={asked}
          submitSuccess={thank}
          dismiss={() => setAsked([])}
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
