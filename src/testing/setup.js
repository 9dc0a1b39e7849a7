// What jsdom lacks and the libraries ask for when they load.
window.matchMedia = () => ({matches: false, addEventListener() {}, removeEventListener() {}, addListener() {}, removeListener() {}});
// The methods do nothing, so no callback ever reports a size.
window.ResizeObserver = class {
  observe() {}
  unobserve() {}
  disconnect() {}
};
window.CSSFontFaceRule = class {};
/**
 * An own property hides the getter that jsdom inherits, which reports 0 for sizes. It stays
 * configurable so that a test can define it again.
 */
const define = (target, key, value) => Object.defineProperty(target, key, {configurable: true, value});
define(document.documentElement, 'clientWidth', 375);
define(document.documentElement, 'clientHeight', 812);
define(navigator, 'permissions', {query: async () => ({state: 'prompt', addEventListener() {}, removeEventListener() {}})});
define(navigator, 'mediaDevices', {
  // Rejects as a browser without a camera does, so that path can be tested.
  getUserMedia: async () => {
    throw new Error('no camera');
  },
  enumerateDevices: async () => [],
});
define(HTMLMediaElement.prototype, 'play', async () => undefined);
define(HTMLMediaElement.prototype, 'pause', () => undefined);
