/*
 * Turns pans over the picture into jumps, brightness and volume. Each listener passes through
 * `guesture`, shows its value on `player.operation` while the finger moves, and settles the result
 * when the pan ends. Progress and brightness count from the player's state, volume from the level
 * the phone reports during the pan. The pans share one hiding timer, which `stop` clears.
 */
import {Upgrade} from '../../host/Upgrade';
import {levelAfter, secondsOf, SHORTEST_JUMP, timeFastForward} from './gestures';
import type {Player} from './Player';

/** How long a new level stays in view. */
const LEVEL_STAYS = 1000;

/**
 * Failures are caught here, so callers can drop the promise. Text such as "0.4" gives 0.4; text
 * without a leading number gives undefined. Zero is a real level, hence the callers' comparison
 * with undefined.
 */
const ask = async (question?: () => Promise<string>): Promise<number | undefined> => {
  const level = parseFloat((await question?.().catch(() => '')) ?? '');
  return Number.isNaN(level) ? undefined : level;
};

/** What pans over the picture do: jump, and set the phone's brightness and volume. */
export function createPans(player: Player) {
  let hiding: ReturnType<typeof setTimeout> | undefined;
  /** The phone's volume as the pan began. It is asked once a pan; moves that come before the answer are dropped. */
  let firstVolume: number | 'asked' | undefined;

  const hide = () => player.operation?.setVisible(false);
  const hideSoon = () => {
    // A second pan within the second restarts the wait, so an older timer cannot hide the newer
    // level.
    clearTimeout(hiding);
    hiding = setTimeout(hide, LEVEL_STAYS);
  };
  const setBrightness = (level: number) => void Upgrade.SettingBrightness?.(level);
  const setVolume = (level: number) => void Upgrade.SettingVolume?.(level);

  /** A locked screen takes no pan; else the picture is cleared for it. */
  const guesture = (follow: (part: number) => unknown) => (part: number) => {
    if (player.state.lockOrientation) return;
    if (player.state.isShowControl) player.show();
    follow(part);
  };

  return {
    readLevels() {
      void ask(Upgrade.GettingBrightness).then((brightness) => brightness !== undefined && player.set({brightness}));
      void ask(Upgrade.GettingVolume).then((volume) => volume !== undefined && player.set({volume}));
    },
    stop: () => clearTimeout(hiding),

    listeners: {
      onProgress: guesture((part) => player.operation?.setData(true, secondsOf(part), 0)),
      onProgressEnd: guesture((part) => {
        // A shorter pan moves nothing, yet the display below still goes away.
        if (Math.abs(secondsOf(part)) > SHORTEST_JUMP) {
          const currentTime = timeFastForward(secondsOf(part), player.state.currentTime, player.state.duration);
          player.props.onSliderValueChange?.(currentTime);
          player.seek(currentTime);
          // Set at once, since the next pan counts from the state's time.
          player.set({currentTime});
        }
        clearTimeout(hiding);
        hide();
      }),

      onLeftProgress: guesture((part) => {
        // The state keeps its old level until the pan ends, so every move counts from the same
        // base.
        const brightness = levelAfter(player.state.brightness, part);
        setBrightness(brightness);
        player.operation?.setData(true, brightness, 2);
      }),
      onLeftProgressEnd: guesture((part) => {
        const brightness = levelAfter(player.state.brightness, part);
        player.set({brightness});
        setBrightness(brightness);
        hideSoon();
      }),

      onRightProgress: guesture(async (part) => {
        if (!Upgrade.GettingVolume || firstVolume === 'asked') return;
        if (firstVolume === undefined) {
          firstVolume = 'asked';
          // Without a readable answer the player's own volume is the base.
          const level = (await ask(Upgrade.GettingVolume)) ?? player.state.volume;
          // The finger may have gone meanwhile.
          if (firstVolume !== 'asked') return;
          firstVolume = level;
        }
        const volume = levelAfter(firstVolume, part);
        setVolume(volume);
        player.operation?.setData(true, volume, 1);
      }),
      onRightProgressEnd: guesture((part) => {
        // A pan that ends before the answer counts from the player's volume.
        const volume = levelAfter(typeof firstVolume === 'number' ? firstVolume : player.state.volume, part);
        // Makes a late answer return without effect, and lets the next pan ask again.
        firstVolume = undefined;
        player.set({volume});
        setVolume(volume);
        hideSoon();
      }),
    },
  };
}
