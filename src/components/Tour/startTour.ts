import type {LayoutRectangle} from 'react-native';

/** What a step points at. */
export interface TourZone {
  /** The number of its step, from 1. */
  zone: number;
  /** Where the control stands on the screen, as `measureBox` finds it. Without it the step is left out. */
  box?: LayoutRectangle;
  /** How much wider and higher than the control the highlight is. */
  maskOffset?: number;
  /** A circle round the control in place of a rounded rectangle. */
  isCircle?: boolean;
}

type Zones = readonly TourZone[];

let running: AbortController | undefined;

/** Ends the tour that shows or is about to. */
export const stopTour = () => running?.abort();

/** Leads through the zones, one at a time, and resolves when the tour has gone. It takes the place of a running one. */
export async function startTour(tourKey: string, zones: Zones | (() => Zones | Promise<Zones>)): Promise<void> {
  stopTour();
  const {signal} = (running = new AbortController());
  const {openTour} = await import('./openTour');
  const measured = typeof zones === 'function' ? await zones() : zones;
  if (!signal.aborted) await openTour(tourKey, measured, signal);
}
