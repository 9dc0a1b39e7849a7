/*
 * Shows groups of frequent questions as cards, where a tap on a question opens its page in the web
 * view. Two buttons at the foot lead on to customer service and to the feedback form. The groups
 * come from a single request, and the foot does not depend on it.
 */
import {Image, StyleSheet, Text, View} from 'react-native';

import {Card} from '../../components/Card';
import {createStyles} from '../../components/createStyles';
import {DialogButton} from '../../components/Overlay/DialogButton';
import {Page} from '../../components/Page';
import {shades} from '../../components/shades';
import Touchable from '../../components/Touchable';
import {useRequest} from '../../hooks/useRequest';
import ImageRes from '../../image/ImageRes';
import {goCustomer, goWebview} from '../../navigation';
import {userApi} from '../../services/userApi';
import {appConfig} from '../../utils/request/appConfig';

/** Answers to what new students ask, and whom they can ask else. */
export default function NewUserGuidance() {
  const styles = useStyles();
  // Asks once for page 1 with room for 100 groups and has no paging, so a hundred and first group
  // would not appear.
  const {data} = useRequest(() => userApi.getNoviceHelpList({page: 1, size: 100}), [], {quiet: true});
  // The feedback form is opened with `needLogin`, while the questions below are opened without it.
  const foot = (
    <View style={styles.buttons}>
      <DialogButton
        text="在线客服"
        style={[styles.button, styles.service]}
        textStyle={styles.serviceText}
        onPress={() => goCustomer({pageUrl: '/page/NewUserGuidance', pageTitle: '常见问题'})}
      />
      <DialogButton
        text="产品建议"
        style={[styles.button, styles.feedback]}
        textStyle={styles.feedbackText}
        onPress={() => goWebview({needLogin: true, url: appConfig.FEEDBACK_FORM_URL})}
      />
    </View>
  );
  // Until the answer is there, `data` is undefined and the page has just its title and foot. A
  // group without questions still gets a card with its name.
  return (
    <Page title="常见问题" foot={foot}>
      {(data?.list ?? []).map((group) => (
        <Card key={group.id}>
          <Text role="heading" style={styles.name}>
            {group.name}
          </Text>
          {(group.novice_help_list ?? []).map(({id, title, short_url: url}) => (
            <Touchable key={id} style={styles.topic} onPress={() => void goWebview({url})}>
              <Text style={styles.title}>{title}</Text>
              <Image source={ImageRes.arrow_right2} style={styles.arrow} />
            </Touchable>
          ))}
        </Card>
      ))}
    </Page>
  );
}

/**
 * `flex: 1` on both buttons splits the foot evenly; on a question's title it pushes the arrow to
 * the right edge.
 */
const useStyles = createStyles({
  name: {marginBottom: 4, fontSize: 16, lineHeight: 23, fontWeight: '600', color: shades.text},
  topic: {flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 40},
  title: {flex: 1, fontSize: 14, lineHeight: 20, color: shades.softText},
  arrow: {width: 10, height: 10},
  buttons: {flexDirection: 'row', gap: 12},
  button: {flex: 1, borderRadius: 22},
  service: {borderWidth: StyleSheet.hairlineWidth, borderColor: shades.accentText, backgroundColor: shades.paleAccent},
  serviceText: {color: shades.accentText},
  feedback: {backgroundColor: shades.accent},
  feedbackText: {color: 'white'},
});
