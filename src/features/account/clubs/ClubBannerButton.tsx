import { StyleSheet } from 'react-native';
import { parseBannerUrl } from '@/app/media/webAddresses';
import { openRoute } from '@/app/navigation/openRoute';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useMainClub } from '@/stores/club/StoreClubProvider';
import { PVLButtonImage } from '@/ui/pvl/buttons/PVLButtonImage';

/** A club's template may set any of these. */
type ClubBannerButtonProps = {
  imageUrl?: string;
  /** Only a whole number frees the banner from its fixed height. */
  aspectRatio?: number;
  hideShadow?: boolean;
  iconName?: string;
  title?: string;
  surTitle?: string;
  /** Stands above the title too, and wins over `surTitle`. */
  subTitle?: string;
};

/** The main club's picture and name, leading to its practical information. */
export function ClubBannerButton(props: ClubBannerButtonProps) {
  const { imageUrl, aspectRatio, hideShadow, iconName, title, surTitle, subTitle } = props;
  const { localText } = useTranslation('ClubBannerButton');
  const club = useMainClub();
  if (!club) return null;
  return (
    <PVLButtonImage
      imageUrl={imageUrl ?? parseBannerUrl(club)}
      title={title ?? club.name}
      surTitle={subTitle ?? surTitle ?? localText.bannerSurTitle}
      iconName={iconName}
      hideShadow={hideShadow}
      aspectRatio={aspectRatio}
      onPress={() => openRoute('ClubDetailScreen')}
      style={Number.isInteger(aspectRatio) ? undefined : styles.fixedHeight}
    />
  );
}

const styles = StyleSheet.create({ fixedHeight: { height: 160 } });
