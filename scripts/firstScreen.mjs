// Runs the scripts that `npm run bundle` wrote with the least of a phone around them. The first tab must show, nothing
// may fail, and no text may follow the system's font size: the tests can't see that, for they draw texts of their own.
import {readFileSync} from 'node:fs';
import {createContext, runInContext} from 'node:vm';

/**
 * The folder must be the root that bundle.mjs was given: the scripts are read from its subfolder
 * scripts.
 */
const [folder = 'dist'] = process.argv.slice(2);
const EXPECTED = '首页';
const LONGEST = 30_000;
const window = {width: 375, height: 812, scale: 2, fontScale: 2};

const {dependencies} = JSON.parse(readFileSync(new URL('../package.json', import.meta.url), 'utf8'));
/**
 * Expects a bare version: 0.80.1 gives 0, 80 and 1, while a leading caret would turn major into
 * NaN.
 */
const [major, minor, patch] = dependencies['react-native'].split('.').map(Number);
const constants = {
  PlatformConstants: {Version: 34, osVersion: '18', interfaceIdiom: 'phone', reactNativeVersion: {major, minor, patch}},
  DeviceInfo: {Dimensions: {window, screen: window, windowPhysicalPixels: window, screenPhysicalPixels: window}},
  I18nManager: {},
  StatusBarManager: {HEIGHT: 24},
  RNCSafeAreaContext: {initialWindowMetrics: {frame: {x: 0, y: 0, width: 375, height: 812}, insets: {top: 24, right: 0, bottom: 0, left: 0}}},
  AppState: {initialAppState: 'active'},
  BlobModule: {BLOB_URI_SCHEME: 'content'},
};

/** Offers every operation; those that nobody looks at do nothing. */
const anything = (own = {}, operation = () => undefined) =>
  new Proxy(own, {get: (target, key) => (key in target || typeof key !== 'string' || key === 'then' ? target[key] : operation)});

/**
 * Native modules answer after the call has returned. Answering at once would run callbacks before
 * their caller is ready.
 */
const later = (run) => setImmediate(run);

/** Runs a task when the engine is free; a task that has more to do answers with the rest. */
const scheduler = {
  unstable_ImmediatePriority: 1,
  unstable_UserBlockingPriority: 2,
  unstable_NormalPriority: 3,
  unstable_LowPriority: 4,
  unstable_IdlePriority: 5,
  unstable_getCurrentPriorityLevel: () => 3,
  unstable_now: () => performance.now(),
  unstable_shouldYield: () => false,
  unstable_requestPaint: () => undefined,
  // The queued turn still comes, but finds nothing to run.
  unstable_cancelCallback: (task) => (task.run = undefined),
  // The priority is ignored: tasks take their turns in the order in which they were scheduled.
  unstable_scheduleCallback(priority, run) {
    const task = {run};
    later(function work() {
      // False says that the task hasn't run out of time. A function that comes back is the rest
      // and gets another turn; anything else ends the task.
      task.run = task.run?.(false);
      if (task.run) later(work);
    });
    return task;
  },
};

/**
 * Starts with the welcome and the agreement done, for either would keep the first tab away. Each
 * call makes a store of its own, so the platforms share nothing.
 */
function storage() {
  const stored = new Map([['isLoadWelcome', '1'], ['Agreement', '1']]);
  return {
    // Callbacks take the error first, so null means success; a key that was never stored also
    // reads as null.
    multiGet: (keys, done) => later(() => done(null, keys.map((key) => [key, stored.get(key) ?? null]))),
    multiSet: (pairs, done) => later(() => done(null, pairs.forEach(([key, value]) => stored.set(key, value)))),
    multiRemove: (keys, done) => later(() => done(null, keys.forEach((key) => stored.delete(key)))),
  };
}

/** React Native's own modules, and none of the school's host. */
function nativeModules() {
  const own = {
    PlatformLocalStorage: storage(),
    NativeMicrotasksCxx: {queueMicrotask},
    RNCNetInfo: {getCurrentState: async () => ({type: 'wifi', isConnected: true, isInternetReachable: true, details: {}})},
  };
  const missing = /^(AppSet|ImShow|EXDevLauncher|NativeReactNativeFeatureFlagsCxx)$/;
  // Keeps one object for each name, so that asking twice gives the same module.
  const offered = new Map();
  return new Proxy({}, {
    get(_, name) {
      if (typeof name !== 'string' || name === '__esModule' || missing.test(name)) return undefined;
      // What own holds is spread last and wins. StatusBarManager, for instance, answers
      // getConstants with a HEIGHT of 24, and its other operations with a promise of undefined.
      if (!offered.has(name)) offered.set(name, anything({getConstants: () => constants[name] ?? {}, ...own[name]}, async () => undefined));
      return offered.get(name);
    },
  });
}

function expoModules() {
  class EventEmitter {
    addListener = () => ({remove() {}});
  }
  class SharedObject extends EventEmitter {
    uri = 'file:///phone/';
    constructor() {
      super();
      // Returning the proxy makes it the result of new, and also the this of a subclass, so
      // operations that nobody defined can be called on either.
      return anything(this);
    }
  }
  // A name with a capital first is taken for a class that can be constructed or extended; other
  // names fall through to operations that do nothing.
  const ofModule = {get: (target, key) => (typeof key === 'string' && /^[A-Z]/.test(key) ? SharedObject : anything(target)[key])};
  const modules = new Proxy({}, {get: () => new Proxy(new EventEmitter(), ofModule)});
  return {EventEmitter, SharedObject, SharedRef: SharedObject, NativeModule: EventEmitter, modules, getViewConfig: () => ({validAttributes: {}, directEventTypes: {}})};
}

/** Keeps what is drawn last. */
function drawing() {
  const screen = {shown: []};
  // The copy is shallow: unless children are replaced, both nodes share one array.
  const copy = (node, changed) => ({...node, ...changed});
  screen.manager = anything({
    createNode: (tag, view, root, props) => ({view, props, children: []}),
    cloneNode: copy,
    // Children come with the call or are appended afterwards. The fresh array keeps appended ones
    // out of the node that was copied.
    cloneNodeWithNewChildren: (node, children = []) => copy(node, {children}),
    // React passes only the props that changed. Without the merge a text would lose its
    // allowFontScaling on an update.
    cloneNodeWithNewProps: (node, props) => copy(node, {props: {...node.props, ...props}}),
    cloneNodeWithNewChildrenAndProps: (node, props) => copy(node, {children: [], props: {...node.props, ...props}}),
    appendChild: (parent, child) => parent.children.push(child),
    createChildSet: () => [],
    appendChildToSet: (set, child) => set.push(child),
    // Each set is the whole tree, so the last one replaces what was shown before.
    completeRoot: (root, set) => (screen.shown = set),
  });
  return screen;
}

const flat = (nodes) => nodes.flatMap((node) => [node, ...flat(node.children)]);

/**
 * Runs one platform's script in a context of its own, polls the drawn tree until the tab's text
 * shows, and gathers failures on the way. Answers true when there are none.
 */
async function start(platform) {
  const failures = [];
  const screen = drawing();
  const context = createContext({
    setTimeout, clearTimeout, setInterval, clearInterval, setImmediate, clearImmediate, queueMicrotask, atob, btoa,
    requestAnimationFrame: (draw) => setTimeout(draw, 16, 0),
    cancelAnimationFrame: clearTimeout,
    performance: {now: () => performance.now()},
    console: anything(),
    RN$Bridgeless: true,
    RN$registerCallableModule: () => undefined,
    // An error that React Native reports lands here and also ends the waiting below.
    RN$handleException: ({message, stack}) => failures.push(`${message}\n${stack}`),
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => undefined,
    __nativeComponentRegistry__hasComponent: (name) => name !== 'RCTSplashView',
    nativeModuleProxy: nativeModules(),
    nativeFabricUIManager: screen.manager,
    nativeRuntimeScheduler: scheduler,
    expo: expoModules(),
    // The native halves of what moves: they take everything and give something back.
    __workletsModuleProxy: anything({}, () => ({})),
    __reanimatedModuleProxy: anything({}, () => ({})),
  });
  // Has to come before the script, which looks for these names while it loads.
  runInContext('globalThis.global = globalThis.window = globalThis', context);
  runInContext(readFileSync(`${folder}/scripts/${platform}.js`, 'utf8'), context, {filename: `${platform}.js`});
  // The script itself sets RN$AppRegistry, so this works only after it has run.
  context.RN$AppRegistry.runApplication('plmApp', {rootTag: 1, initialProps: {}}, 0);

  // A node with a text of its own gives that; others join their children's, so a label split into
  // two pieces still equals the expected one.
  const textOf = (node) => node.props.text ?? node.children.map(textOf).join('');
  const texts = () => flat(screen.shown).filter(({view}) => view === 'RCTText');
  const hasStarted = () => texts().some((text) => textOf(text) === EXPECTED);
  const limit = Date.now() + LONGEST;
  while (!hasStarted() && !failures.length && Date.now() < limit) await new Promise((resolve) => setTimeout(resolve, 50));
  if (!hasStarted()) failures.push(`"${EXPECTED}" never showed`);
  // Only an explicit false passes: a text that leaves the prop out follows the system's size.
  texts()
    .filter(({props}) => props.allowFontScaling !== false)
    .forEach((text) => failures.push(`"${textOf(text)}" grows with the system's font size`));
  console.log(`${platform}: ${failures.join('\n') || `${texts().length} texts, all keep their size`}`);
  return failures.length === 0;
}

/**
 * Stops at the first platform that fails, so iOS isn't tried after Android.
 */
const isGood = (await start('android')) && (await start('ios'));
// Timers that the app left running would keep the process alive without this.
process.exit(isGood ? 0 : 1);
