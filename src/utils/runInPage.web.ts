// @ts-expect-error -- React Native has it no more, the browser's kit still goes by it.
import {AppRegistry, InteractionManager} from 'react-native';

type Load = (paths: string | readonly string[]) => Promise<void>;

const TRIES = 60;
const PAUSE = 1000;

/**
 * Parts of the app load when they are first needed. One that fails would take the whole page with it,
 * so without a connection it waits for the next try.
 */
function patiently(load: Load): Load {
  const tryAgain = async (paths: Parameters<Load>[0], tries = TRIES): Promise<void> => {
    try {
      await load(paths);
    } catch (failure) {
      if (tries === 0) throw failure;
      await new Promise((resolve) => setTimeout(resolve, PAUSE));
      await tryAgain(paths, navigator.onLine ? tries - 1 : tries);
    }
  };
  // The loader's own marks stay.
  return Object.assign((paths: Parameters<Load>[0]) => tryAgain(paths), load);
}

/** The page is the host's window: show the app at once. */
export function runInPage(name: string): void {
  const page = globalThis as {__loadBundleAsync?: Load};
  if (page.__loadBundleAsync) page.__loadBundleAsync = patiently(page.__loadBundleAsync);
  // No browser calls a page idle while it is scrolled, and lists would wait that long with their next rows.
  InteractionManager.setDeadline(16);
  // What was asked of the school ahead goes out before the first picture is drawn.
  setTimeout(() => AppRegistry.runApplication(name, {rootTag: document.getElementById('root') as never, initialProps: {}}));
}
