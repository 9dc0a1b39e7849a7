/** A host that works has answered by then. */
const PATIENCE = 1500;

/** What the host answers; nothing where it fails or stays silent, so that whatever waits for it goes on without. */
export function inTime<Answer>(asked: Promise<Answer> | undefined): Promise<Answer | undefined> {
  if (!asked) return Promise.resolve(undefined);
  return new Promise((resolve) => {
    const giveUp = () => resolve(undefined);
    const timer = setTimeout(giveUp, PATIENCE);
    asked.then(resolve, giveUp).finally(() => clearTimeout(timer));
  });
}
