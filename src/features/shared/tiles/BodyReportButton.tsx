/*
 * Draws the tile that opens InbodyScreen and titles it after the first body provider of the main
 * club, unless the given title is non-empty.
 */
import { openRoute } from '@/app/navigation/openRoute';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useMainClub } from '@/stores/club/useMainClub';
import { FeatureTile, type TileProps } from './FeatureTile';

/** Bears the name of the club's body analyser. */
export function BodyReportButton(given: TileProps) {
  const { localText } = useTranslation('BodyReportButton');
  const club = useMainClub();
  const analyser = club?.bodyProvider?.[0];
  // An analyser other than these two, or none, gets the general title. While there is no club the
  // title is empty and FeatureTile shows a blank line.
  const key = analyser === 'inbody' || analyser === 'visbody' ? analyser : 'title';
  return (
    <FeatureTile
      given={{ ...given, title: given.title || (club ? localText[key] : '') }}
      icon="human"
      shade="c3"
      hasAltShade
      onPress={() => openRoute('InbodyScreen')}
    />
  );
}
