
/*
 * Builds the entries of Home's menu and hands them to HeaderMenu, with the scanner's gate drawn
 * beside it. Each entry first reports the visit and then acts, so a tap is counted even when it
 * ends at the login. Whether an entry acts at once or sends the student to sign in follows the
 * login flag of the app state.
 */
import {HeaderMenu} from '../../../components/HeaderMenu';
import {useApp} from '../../../hooks/useApp';
import {useScanner} from '../../../hooks/useScanner';
import {AppSet} from '../../../host/AppSet';
import {checkLogin, navigate} from '../../../navigation';
import {goLogin} from '../../../navigation/signInGate';
import {isIOS} from '../../../utils/device/deviceUtils';
import {marginTop} from '../../../utils/device/statusBarRoom';
import {appConfig} from '../../../utils/request/appConfig';
import {useHomeReport, visits} from '../reports';

const scan = require('../img/scan.png') as number;
const redeem = require('../img/redeem.png') as number;
const questions = require('../img/questions.png') as number;

/** The menu under Home's "+". */
export function PlusBulletBox({isVisible, onClose}: {isVisible: boolean; onClose: () => void}) {
  const isSignedIn = useApp((app) => app.login);
  const {tell} = useHomeReport();
  const scanner = useScanner();

  const entries = [
    {
      text: '扫一扫',
      icon: scan,
      onPress() {
        tell(visits.scan);
        // Signed out, the tap only leads to the login: nothing is passed along that would resume
        // the scan afterwards.
        if (isSignedIn) scanner.scan();
        else navigate('Login');
      },
    },
    // The App Store wants courses to be bought there.
    ...(isIOS()
      ? []
      : [
          {
            text: '兑换课程',
            icon: redeem,
            onPress() {
              tell(visits.redeem);
              // The web view is called only where the host offers it; elsewhere a signed-in tap
              // does no more than report.
              if (isSignedIn) void AppSet.openWebView?.(`${appConfig.BASE_URL}/i/user/userExchangeCode`);
              else void goLogin();
            },
          },
        ]),
    {
      text: '常见问题',
      icon: questions,
      onPress() {
        tell(visits.questions);
        void checkLogin({routeName: 'NewUserGuidance', params: {}});
      },
    },
  ];
  return (
    <>
      {scanner.gate}
      <HeaderMenu
        isVisible={isVisible}
        label="更多功能"
        entries={entries}
        top={marginTop + 52}
        dim={0.2}
        onClose={onClose}
      />
    </>
  );
}
