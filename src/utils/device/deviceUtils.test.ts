/*
 * Checks the sizes and flags that deviceUtils works out while it loads, and the dark flag's way
 * through the host. Since those sizes never change after loading, each row gets a fresh copy of
 * the module through `load`, which sets up window and phone first.
 */
import {phone} from '../../host/phone';

const root = document.documentElement;

/** The device facts as they load in a window of this size. */
async function load(width: number, height: number, platform: 'android' | 'ios', isTablet = false) {
  // Window and screen must both be set before the import below, for the module measures them as it
  // loads.
  Object.defineProperty(root, 'clientWidth', {configurable: true, value: width});
  Object.defineProperty(root, 'clientHeight', {configurable: true, value: height});
  Object.defineProperty(window, 'screen', {configurable: true, value: {width, height}});
  let device!: typeof import('./deviceUtils'); // eslint-disable-line @typescript-eslint/consistent-type-imports
  await jest.isolateModulesAsync(async () => {
    // Inside the isolated registry this is a copy of its own, not the phone imported above, and it
    // must be filled before deviceUtils reads it.
    const {phone: own} = await import('../../host/phone/phone');
    Object.assign(own, {platform, isTablet});
    device = await import('./deviceUtils');
  });
  return device;
}

// At 414 wide, 16 becomes 16 × 414 / 375 = 17.66, so 18. A tablet takes 16 × 1.2 = 19.2, so 19,
// whatever its width.
test.each([
  ['the design\'s own phone', 375, 812, 'ios', false, {size: 16, text: 13, notch: true, pad: false}],
  ['a wider phone', 414, 896, 'ios', false, {size: 18, text: 14, notch: true, pad: false}],
  ['an iPhone with an island', 393, 852, 'ios', false, {size: 17, text: 14, notch: true, pad: false, island: true}],
  ['an iPhone of a size of its own', 402, 874, 'ios', false, {size: 17, text: 14, notch: true, pad: false}],
  ['an older iPhone', 375, 667, 'ios', false, {size: 16, text: 13, notch: false, pad: false}],
  ['an iPhone that lies on its side at the start', 896, 414, 'ios', false, {size: 18, text: 14, notch: true, pad: false}],
  ['an Android phone that does', 812, 375, 'android', false, {size: 16, text: 13, notch: false, pad: false}],
  ['a tablet that does', 1024, 768, 'android', true, {size: 19, text: 16, notch: false, pad: true}],
  ['an Android phone of the same size', 375, 812, 'android', false, {size: 16, text: 13, notch: false, pad: false}],
  ['a tablet', 768, 1024, 'android', true, {size: 19, text: 16, notch: false, pad: true}],
] as const)('%s', async (_, width, height, platform, isTablet, expected) => {
  const device = await load(width, height, platform, isTablet);
  // Rows that don't name the island expect none.
  expect({
    size: device.scaleSize(16),
    text: device.setSpText(13),
    notch: device.isIphoneX(),
    pad: device.isPad,
    island: device.isLiveActivity(),
  }).toEqual({island: false, ...expected});
  expect(device.scaleSize(16, false)).toBe(16);
});

test('the theme follows the answer of the phone, and stays without one', async () => {
  const {changeDarkModel, getDarkMode} = await import('./darkMode');
  expect(getDarkMode()).toBe(false);
  await changeDarkModel(2);
  expect(getDarkMode()).toBe(true);
  // The refusal comes before the flag is assigned, so the dark value from the step before stays.
  phone.answer('AppSet', 'getDarkMode', () => Promise.reject(new Error('busy')));
  await expect(changeDarkModel(3)).rejects.toThrow('busy');
  expect(getDarkMode()).toBe(true);
});
