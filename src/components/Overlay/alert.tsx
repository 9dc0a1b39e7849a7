import {Pressable, Text, View} from 'react-native';

import {createStyles, shade} from '../createStyles';
import {overlays} from './overlays';
import {Sheet} from './Sheet';

export interface AlertButton {
  text: string;
  onPress?: () => void;
  style?: 'cancel' | 'default';
}

/** Asks or tells something in the middle of the screen. A tap beside it closes it unless `cancelable` is false. */
export function alert(title: string, message?: string, buttons: AlertButton[] = [{text: '确定'}], {cancelable = true} = {}) {
  const id = overlays.newId();
  const show = (isVisible: boolean, chosen?: AlertButton) =>
    overlays.put(
      id,
      <Sheet
        isVisible={isVisible}
        animation="fade"
        backdropOpacity={0.5}
        onBackdropPress={() => cancelable && show(false)}
        onBackButtonPress={() => cancelable && show(false)}
        onModalHide={() => {
          overlays.remove(id);
          chosen?.onPress?.();
        }}
      >
        <AlertCard title={title} message={message} buttons={buttons} onChoose={(button) => show(false, button)} />
      </Sheet>,
    );
  show(true);
}

interface CardProps {
  title: string;
  message?: string;
  buttons: AlertButton[];
  onChoose: (button: AlertButton) => void;
}

function AlertCard({title, message, buttons, onChoose}: CardProps) {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <Text style={styles.title}>{title}</Text>
      {message && <Text style={styles.message}>{message}</Text>}
      <View style={styles.buttons}>
        {buttons.map((button) => (
          <Pressable key={button.text} role="button" style={styles.button} onPress={() => onChoose(button)}>
            <Text style={button.style === 'cancel' ? styles.cancel : styles.choose}>{button.text}</Text>
          </Pressable>
        ))}
      </View>
    </View>
  );
}

const useStyles = createStyles({
  card: {alignSelf: 'center', width: 290, paddingTop: 22, borderRadius: 14, backgroundColor: shade('#fff', '#323232')},
  title: {paddingHorizontal: 20, fontSize: 17, fontWeight: '600', textAlign: 'center', color: shade('#2B2B2B', '#D1D1D1')},
  message: {marginTop: 8, paddingHorizontal: 20, fontSize: 14, lineHeight: 21, textAlign: 'center', color: shade('#666', '#B7B7B7')},
  buttons: {flexDirection: 'row', marginTop: 20, borderTopWidth: 1, borderColor: shade('#EFEFEF', '#5A5A5A')},
  button: {flex: 1, alignItems: 'center', paddingVertical: 14},
  cancel: {fontSize: 16, color: shade('#7A818D', '#999')},
  choose: {fontSize: 16, fontWeight: '500', color: '#3A74FF'},
});
