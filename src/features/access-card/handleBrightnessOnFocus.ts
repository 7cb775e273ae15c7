import { followAppState } from '@/platform/appState';
import { getBrightness, setBrightness } from '@/platform/brightness';

const userDefaultBrightness = 0.5;

/**
 * Makes the screen as bright as it gets, because the door's reader fails on a dim one, until the
 * answer is called. Whoever leaves the app meanwhile has the usual brightness there.
 */
export function handleBrightnessOnFocus(): () => void {
  let isHeld = true;
  let usualLevel: number | undefined;
  const set = (level: number) => setBrightness(level).catch(() => {});
  const raise = () => isHeld && usualLevel !== undefined && set(1);
  const restore = () => usualLevel !== undefined && set(usualLevel);

  // Read once: from then on the level is the one set here.
  getBrightness()
    .catch(() => userDefaultBrightness)
    .then((level) => {
      usualLevel = level;
      raise();
    });
  const stopFollowing = followAppState((isActive) => (isActive ? raise() : restore()));
  return () => {
    isHeld = false;
    stopFollowing();
    restore();
  };
}
