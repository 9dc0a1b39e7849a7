/** What follows a failure that costs the student nothing: `report().catch(harmless)`. */
export const harmless = (): undefined => undefined;
