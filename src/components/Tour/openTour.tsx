/*
 * Joins the zones a page has measured to the texts registered under the tour's key and shows the
 * steps that result in one sheet. The tour's own end and an abort take the same way out: the sheet
 * is told to hide, and its onModalHide removes the overlay and resolves the promise.
 */
import {findTour} from '../../utils/copilotConfigList';
import {overlays} from '../Overlay/overlays';
import {Sheet} from '../Overlay/Sheet';
import {highlightOf} from './highlight';
import type {TourZone} from './startTour';
import {Tour} from './Tour';

/** Shows the tour above the app until its last step, a skip or the signal ends it. */
export function openTour(tourKey: string, zones: readonly TourZone[], signal: AbortSignal): Promise<void> {
  const texts = findTour(tourKey)?.orderList ?? [];
  // Zones count from 1 and texts from 0, so zone 4 needs texts[3].
  const steps = zones
    .filter(({zone}) => texts[zone - 1])
    .sort((one, other) => one.zone - other.zone)
    .flatMap(({zone, box, ...look}) => (box ? {order: zone, highlight: highlightOf(box, look)} : []));
  // An unknown key or no measured control ends here, without an overlay.
  if (steps.length === 0) return Promise.resolve();

  return new Promise((resolve) => {
    const id = overlays.newId();
    const close = () => show(false);
    const onGone = () => {
      signal.removeEventListener('abort', close);
      overlays.remove(id);
      resolve();
    };
    const show = (isVisible: boolean) =>
      overlays.put(
        id,
        <Sheet isVisible={isVisible} label="新手引导" animation="fade" backdropOpacity={0} onModalHide={onGone} style={{margin: 0}}>
          <Tour tourKey={tourKey} steps={steps} onEnd={close} />
        </Sheet>,
      );
    signal.addEventListener('abort', close);
    show(true);
  });
}
