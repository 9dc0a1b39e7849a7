import {AlertCard, type AlertButton} from './AlertCard';
import {Dialog} from './Dialog';
import {overlays} from './overlays';

/** Asks or tells something in the middle of the screen. A tap beside it closes it unless `cancelable` is false. */
export function alert(title: string, message?: string, buttons: AlertButton[] = [{text: '确定'}], {cancelable = true} = {}) {
  const id = overlays.newId();
  const show = (visible: boolean, chosen?: AlertButton) =>
    overlays.put(
      id,
      <Dialog
        visible={visible}
        label={title}
        onBackdropPress={() => cancelable && show(false)}
        onBackButtonPress={() => cancelable && show(false)}
        onModalHide={() => {
          overlays.remove(id);
          void chosen?.onPress?.();
        }}
      >
        <AlertCard
          title={title}
          message={message}
          buttons={buttons.map((button) => ({...button, onPress: () => show(false, button)}))}
        />
      </Dialog>,
    );
  show(true);
}
