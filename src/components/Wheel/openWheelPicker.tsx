import {REST} from '../../hooks/useRest';
import {fromHere} from '../../navigation/fromHere';
import {navigationRef} from '../../navigation/navigationRef';
import {overlays} from '../Overlay/overlays';
import {Sheet} from '../Overlay/Sheet';
import {wheelColumns, type WheelData} from './columns';
import {WheelPanel} from './WheelPanel';

export interface WheelPicker {
  title?: string;
  data: WheelData;
  /** The names where the wheels start. */
  selected?: readonly (string | number)[];
  /** Gets the chosen names and their places, one for each wheel. */
  onConfirm: (names: string[], rows: number[]) => unknown;
  /** Closed without a choice: by the button, beside the sheet, with the back key, or by a link that opened another screen. */
  onCancel?: () => unknown;
  confirmText?: string;
  cancelText?: string;
  rowHeight?: number;
}

let closeOpenOne: (() => void) | undefined;

export const hasOpenWheelPicker = (): boolean => Boolean(closeOpenOne);

/** Closes the picker that is open; nobody is told. */
export const hideWheelPicker = (): void => closeOpenOne?.();

/** Asks for one choice on wheels at the foot of the screen. While a picker is open, a second one does not open. */
export function openWheelPicker({data, selected = [], onConfirm, onCancel, ...texts}: WheelPicker): void {
  if (closeOpenOne) return;
  const id = overlays.newId();
  let chosen = selected.map(String);
  let places: number[] = [];
  /** While a wheel moves, and until it has told where it stopped. */
  let running: ReturnType<typeof setTimeout> | undefined;

  const here = fromHere();
  const stopWatching = navigationRef.addListener('state', () => here.isHere() || cancel());
  const close = () => {
    closeOpenOne = undefined;
    stopWatching();
    draw(false);
  };
  const move = () => {
    clearTimeout(running);
    running = setTimeout(() => (running = undefined), REST);
  };
  const cancel = () => {
    if (closeOpenOne !== close) return;
    close();
    void onCancel?.();
  };
  const confirm = () => {
    if (closeOpenOne !== close) return;
    // A wheel that still runs decides where it stops.
    if (running) return void setTimeout(confirm, REST / 4);
    const columns = wheelColumns(data, chosen, places);
    close();
    void onConfirm(columns.map(({names, row}) => names[row] ?? ''), columns.map(({row}) => row));
  };

  function draw(isVisible: boolean) {
    const columns = wheelColumns(data, chosen, places);
    const turn = (index: number, row: number) => {
      places = columns.map((column, place) => (place === index ? row : column.row));
      chosen = columns.map(({names}, place) => names[places[place] ?? 0] ?? '');
      if (closeOpenOne === close) draw(true);
    };
    overlays.put(
      id,
      <Sheet
        isVisible={isVisible}
        label={texts.title}
        backdropOpacity={0.5}
        onBackdropPress={cancel}
        onBackButtonPress={cancel}
        onModalHide={() => overlays.remove(id)}
        style={{justifyContent: 'flex-end', margin: 0}}
      >
        <WheelPanel {...texts} columns={columns} onTurn={turn} onMove={move} onConfirm={confirm} onCancel={cancel} />
      </Sheet>,
    );
  }

  closeOpenOne = close;
  draw(true);
}
