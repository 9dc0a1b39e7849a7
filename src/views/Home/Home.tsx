import {useEffect} from 'react';

import {ComingTab} from '../../components/ComingTab';
import {globalFlags} from '../../globalFlags';
import {openModule} from '../../utils/navigation/openModule';
import {QuestionBankCard} from './QuestionBankCard';

/** What the tapped launch advert leads to opens once. */
function openAdvert() {
  const request = globalFlags.state.LaunchScreenParams;
  globalFlags.set({LaunchScreenParams: null});
  if (request) openModule(request);
}

export default function Home() {
  useEffect(openAdvert, []);
  return (
    <ComingTab title="Pelimor" text="课程正在准备中">
      <QuestionBankCard />
    </ComingTab>
  );
}
