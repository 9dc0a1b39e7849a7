import {KEY, normalStudyCopilotStep, StudyStepConfig, vipStudyCopilotStep, type TourConfig} from './StudyStepConfig';

const registry = new Map<string, Record<string, TourConfig>>();
/** Under which key of the registry a tour is found. */
const registryKeys = new Map<string, string>();

/** Makes the tours known; only those can start. */
export function registerCopilot() {
  registry.set(KEY, StudyStepConfig);
  for (const tourKey of [vipStudyCopilotStep, normalStudyCopilotStep]) registryKeys.set(tourKey, KEY);
}

export const findTour = (tourKey: string): TourConfig | undefined => registry.get(registryKeys.get(tourKey) ?? '')?.[tourKey];
