import {useNavigation} from '@react-navigation/native';
import {useContext, useEffect, useEffectEvent} from 'react';

import {HiddenScreen} from '../../hooks/useInFront';
import {replace} from '../../navigation';

interface Way {
  /** Opened by "继续": back leads on, to the question bank of the subject unless `lead` says otherwise. */
  isReopened?: boolean;
  subjectID?: number;
  lead?: () => void;
  /** Asked before the screen goes, whichever way; false keeps it. */
  mayLeave?: () => boolean;
}

/** Where a screen of the question bank leads when the student goes back. */
export function useWayBack({isReopened, subjectID, lead, mayLeave = () => true}: Way): void {
  const navigation = useNavigation();
  const isHidden = useContext(HiddenScreen);
  const onRemove = useEffectEvent((action: string, stay: () => void) => {
    // Whoever is not shown the screen can't be asked on it.
    if (isHidden) return;
    if (!mayLeave()) return stay();
    if (!isReopened || action !== 'GO_BACK') return;
    stay();
    if (lead) lead();
    else replace('Tiku', {subjectID, fromContinueLearning: true});
  });
  useEffect(() => navigation.addListener('beforeRemove', (event) => onRemove(event.data.action.type, event.preventDefault)), [navigation]);
}
