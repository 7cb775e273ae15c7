/*
 * Draws the planning tile, which opens PlanningScreen when the main club's provider has integrated
 * planning and PlanningWebGate otherwise.
 */
import { openRoute } from '@/app/navigation/openRoute';
import { isIntegratedPlanning } from '@/features/shared/isIntegratedPlanning';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useMainClub } from '@/stores/club/useMainClub';
import { FeatureTile, type TileProps } from './FeatureTile';

/** Waits for the club, whose provider decides which planning opens. */
export function PlanningButton(given: TileProps) {
  const { localText } = useTranslation('PlanningButton');
  const club = useMainClub();
  // The tile is disabled without a club, because an undefined provider would still pick one of the
  // two routes. Unlike in BookingButton, a null subtitle removes the line.
  return (
    <FeatureTile
      given={given}
      title={localText.planningTitle}
      subTitle={localText.planningSubTitle}
      icon="calendar-multiselect"
      shade="c4"
      disabled={!club}
      onPress={() =>
        openRoute(isIntegratedPlanning(club?.provider) ? 'PlanningScreen' : 'PlanningWebGate')
      }
    />
  );
}
