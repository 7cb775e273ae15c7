/*
 * Asks for the device's position when nearby clubs are wanted, and hands the measured list back
 * through `setClubs`. Two refs keep a second request from starting and a late toast from
 * appearing.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { getBundleConfigValue } from '@/app/config/getBundleConfigValue';
import { useTranslation } from '@/localization/LocalizationProvider';
import { DevicePosition } from '@/platform/position';
import { showToast } from '@/ui/shared/toast/toast';
import type { ClubEntry } from './ClubEntry';
import { measureClubs } from './measureClubs';

/** Gives a list of clubs their distances once the member asks for those nearby. */
export function useClubGeolocalisationDecorator(
  geolocation: boolean | undefined,
  clubs: ClubEntry[] | undefined,
  setClubs: (clubs: ClubEntry[]) => void,
): void {
  const { localText } = useTranslation('useClubGeolocalisationDecorator');
  const isAsking = useRef(false);
  const isShown = useRef(false);

  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);

  const measure = useEffectEvent(async (list: ClubEntry[]) => {
    // An empty list also stops here, since `every` holds for it. Measuring gives every club a
    // distance, if only Infinity, so the effect's next run with the measured list ends here
    // instead of asking again.
    if (isAsking.current || list.every(({ geoDistance }) => geoDistance !== undefined)) return;
    isAsking.current = true;
    try {
      const { coords } = await DevicePosition.askCurrentPosition();
      setClubs(measureClubs(list, coords));
    } catch {
      // The answer may come after the member has left, when the message would make no sense.
      if (isShown.current) void showToast(localText.permissionDenied);
    }
    isAsking.current = false;
  });

  useEffect(() => {
    if (!geolocation || !clubs) return;
    if (!getBundleConfigValue('clubSelectionHideGeolocation', false)) void measure(clubs);
  }, [geolocation, clubs]);
}
