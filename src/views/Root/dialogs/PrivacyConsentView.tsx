/*
 * Draws the text of the consent dialog with its two linked articles and the buttons for agreeing
 * and refusing. It keeps no state and decides nothing: each press and each link goes to the caller
 * through a callback.
 */
import {ScrollView, Text} from 'react-native';

import {createStyles, shade} from '../../../components/createStyles';
import {DialogButton} from '../../../components/Overlay/DialogButton';
import {shades} from '../../../components/shades';
import {setSpText} from '../../../utils/device/deviceUtils';
import {appConfig} from '../../../utils/request/appConfig';

export interface LinkedArticle {
  url: string;
  title: string;
}
/**
 * Id 12 gives a path ending in /i/article/12. The same two ids are sent with the consent by
 * AgreementDialog, so a change here has to be made there too, or the student agrees to something
 * other than he could read.
 */
const articleOf = (id: number, title: string): LinkedArticle => ({url: `${appConfig.BASE_URL}/i/article/${id}`, title});

interface Props {
  /**
   * Called at each press on the agreeing button; joining several presses into one is the caller's
   * part.
   */
  onPress: () => void;
  onRefuse: () => void;
  /**
   * The title goes along because the caller hands it on when it opens the article outside iOS.
   */
  goToServer: (article: LinkedArticle) => void;
}

export function PrivacyConsentView({onPress, onRefuse, goToServer}: Props) {
  const styles = useStyles();
  // A text within a text, so that the link flows and breaks with the sentence around it.
  const link = (text: string, article: LinkedArticle) => (
    <Text role="link" style={styles.link} onPress={() => goToServer(article)}>
      {text}
    </Text>
  );
  return (
    <>
      <Text style={styles.title}>亲爱的Pelimor用户</Text>
      <ScrollView showsVerticalScrollIndicator={false} style={styles.scroll}>
        <Text style={styles.text}>
          感谢您使用Pelimor！我们非常重视您的个人信息和隐私安全。为了更好地保障您的个人权益，请您在使用Pelimor网校前仔细阅读
          {link('《Pelimor用户服务条款》', articleOf(12, 'Pelimor用户服务条款'))}和{link('《隐私政策》', articleOf(500, '隐私政策'))}
          ，并在您充分理解并同意全部内容后开始使用我们的产品和服务。我们将严格按照法律法规及协议政策约定收集、使用和保护您的个人信息，感谢您的信任！{' '}
        </Text>
      </ScrollView>
      <DialogButton text="同意" onPress={onPress} style={[styles.button, styles.agree]} textStyle={[styles.buttonText, styles.agreeText]} />
      <DialogButton
        text="不同意并退出APP"
        onPress={onRefuse}
        style={[styles.button, styles.refuse]}
        textStyle={[styles.buttonText, styles.refuseText]}
      />
    </>
  );
}

/**
 * The card's height is limited, so the scrolling part has to shrink: a long text then scrolls, and
 * the buttons below stay in reach.
 */
const useStyles = createStyles({
  title: {fontSize: 18, fontWeight: '900', textAlign: 'center', color: shade('#000', '#D1D1D1')},
  scroll: {flexGrow: 1, flexShrink: 1, marginTop: 15, marginBottom: 24},
  text: {fontSize: 14, lineHeight: 25, textAlign: 'justify', color: shade('#3C3C3C', '#B7B7B7')},
  link: {color: shades.accentText},
  button: {borderRadius: 8},
  buttonText: {fontSize: setSpText(15), fontWeight: '600'},
  agree: {marginBottom: 12, backgroundColor: shades.accent},
  agreeText: {color: '#fff'},
  refuse: {backgroundColor: shades.page},
  refuseText: {color: shade('#7A818D', '#999999')},
});
