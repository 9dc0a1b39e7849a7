let volume = 0.5;
let brightness = 0.8;

/** The phone's own volume and brightness. A browser can't set either, but a page can silence its videos. */
export const levels = {
  GettingVolume: () => String(volume),
  GettingBrightness: () => String(brightness),
  SettingVolume(level: number) {
    volume = level;
    document.querySelectorAll('video').forEach((video) => (video.muted = level === 0));
  },
  SettingBrightness(level: number) {
    brightness = level;
  },
};
