/*
 * Draws the tile that opens MemberAreaGate.
 */
import { openRoute } from '@/app/navigation/openRoute';
import { useTranslation } from '@/localization/LocalizationProvider';
import { FeatureTile, type TileProps } from './FeatureTile';

export function MemberAreaButton(given: TileProps) {
  const { localText } = useTranslation('MemberAreaButton');
  // A null or empty title falls back to the translated one, so a template cannot blank this tile's
  // title.
  return (
    <FeatureTile
      given={{ ...given, title: given.title || localText.title }}
      icon="storefront-outline"
      shade="c5"
      onPress={() => openRoute('MemberAreaGate')}
    />
  );
}
