/*
 * Shows the main club as a picture tile with its name, and opens the club selection when pressed.
 * The club comes from the store, and without one the tile renders nothing.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { parseBannerUrl } from '@/app/media/getURLPicturePath';
import { openRoute } from '@/app/navigation/openRoute';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useMainClub } from '@/stores/club/useMainClub';
import { NVLButtonSplitImage } from '@/ui/nvl/tiles/NVLButtonSplitImage';

/** The main club's banner, leading to the choice of another club. */
export function ClubButton({ style }: { style?: StyleProp<ViewStyle> }) {
  const { localText } = useTranslation('ClubButton');
  const club = useMainClub();
  // The hooks stand above this return because React needs the same hooks in the same order on each
  // render, with or without a club.
  if (!club) return null;
  return (
    <NVLButtonSplitImage
      imageSource={parseBannerUrl(club)}
      title={club.name}
      subTitle={localText.clubButtonSubtitle}
      numberOfLines={2}
      onPress={() => openRoute('AccountClubSelectionScreen')}
      style={style}
    />
  );
}
