import type {ComponentRef} from 'react';
import type {View} from 'react-native';

import {measureBox} from '../../../components/measureBox';
import {startTour, type TourZone} from '../../../components/Tour/startTour';
import type {StudyIconPosition} from '../../../models/app/types';
import {normalStudyCopilotStep, vipStudyCopilotStep} from '../../../utils/copilotConfigList/StudyStepConfig';
import {ask} from '../../../utils/events';
import {harmless} from '../../../utils/harmless';
import {studyProductStore} from '../../../utils/storage/tikuStores';

type Control = ComponentRef<typeof View> | null;

/** The controls that the steps point at; step 1 is the tab's own icon. */
const controls = [
  {zone: 2, maskOffset: 8},
  {zone: 3, maskOffset: 18},
  {zone: 4},
  {zone: 5},
  {zone: 6},
] as const;
type StudyZone = (typeof controls)[number]['zone'];

async function findIcon(): Promise<TourZone> {
  const icon = (await ask('getIconPosition')?.().catch(harmless)) as StudyIconPosition | undefined;
  const box = icon && {x: icon.pageX, y: icon.pageY, width: icon.width, height: icon.height};
  return {zone: 1, box, maskOffset: 10, isCircle: true};
}

/** Shows a student what the controls of the study tab are for: once on each phone, whichever form of the tab he uses. */
export class StudyTour {
  /** It was started here and has not been ended by the student. */
  private isShown = false;
  private readonly views = new Map<StudyZone, Control>();

  constructor(private readonly uid: string) {}

  /** The `ref` of a control. */
  at = (zone: StudyZone) => (view: Control) => void this.views.set(zone, view);

  /** Nobody is led about who has left the tab meanwhile, or has something to answer first. */
  async startTourGuide(hasPlan: boolean, isFree: () => boolean): Promise<void> {
    const key = `${this.uid}TourGuide`;
    const seen = await studyProductStore.get<string>(key).catch(() => '1');
    if (String(seen) === '1' || !isFree()) return;
    this.isShown = true;
    studyProductStore.set(key, '1').catch(harmless);
    await this.handleStart(hasPlan);
  }

  /** The student has seen enough. */
  end(): void {
    this.isShown = false;
  }

  /** The controls stand elsewhere. */
  async startAnew(hasPlan: boolean): Promise<void> {
    if (this.isShown) await this.handleStart(hasPlan);
  }

  private handleStart(hasPlan: boolean): Promise<void> {
    const measure = controls.map(async (look): Promise<TourZone> => ({...look, box: await measureBox(this.views.get(look.zone) ?? null)}));
    return startTour(hasPlan ? vipStudyCopilotStep : normalStudyCopilotStep, () => Promise.all([findIcon(), ...measure]));
  }
}
