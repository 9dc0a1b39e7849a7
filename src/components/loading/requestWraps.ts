import {navigationHelper} from '../../navigation';
import {harmless} from '../../utils/harmless';

/**
 * Covers the whole app while a request is under way. The covered method tells its caller nothing:
 *
 *     const load = loadingWrap()(async () => show(await api.list()));
 */
export const loadingWrap =
  () =>
  <Self, Args extends unknown[]>(method: (this: Self, ...args: Args) => unknown) =>
    function (this: Self, ...args: Args): void {
      navigationHelper.showLoading();
      const run = async () => method.apply(this, args);
      // Whoever wrote the method deals with its failure.
      void run().catch(harmless).finally(navigationHelper.hideLoading);
    };

/** A page that is just opening asks for its content by itself. */
const PAUSE = 2000;

/**
 * Leaves a method as it is, and makes it what the app does to try again:
 *
 *     const load = retryWrap(classID)(showClass);
 */
export const retryWrap =
  <Argument>(argument: Argument) =>
  <Method extends (argument: Argument) => unknown>(method: Method): Method => {
    setTimeout(() => navigationHelper.retryFunction(() => method(argument)), PAUSE);
    return method;
  };
