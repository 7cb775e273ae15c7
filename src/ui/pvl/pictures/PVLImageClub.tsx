/*
 * Shows a club's picture as a banner, with a fixed localized line and the title over its shaded
 * lower edge.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import type { PictureSource } from '@/ui/shared/pictures/usePicture';
import { PVLImageShadow } from './PVLImageShadow';

type PVLImageClubProps = {
  title?: string;
  picture?: PictureSource | null;
  style?: StyleProp<ViewStyle>;
};

export function PVLImageClub({ title, picture, style }: PVLImageClubProps) {
  const { localText } = useTranslation('PVLImageClub');
  return (
    <PVLImageShadow
      imageSource={picture}
      styleGradient={styles.shadow}
      containerStyle={styles.texts}
      style={[styles.banner, style]}
    >
      <PVLLabel tag="b1" themeShade="sb" numberOfLines={2}>
        {localText.clubButtonSubtitle}
      </PVLLabel>
      <PVLLabel tag="h5" themeShade="sb">
        {title}
      </PVLLabel>
    </PVLImageShadow>
  );
}

/**
 * The banner is at least 160 high and grows when the texts need more. `flex-end` can push them to
 * the bottom because `PVLImageShadow` stretches their container over the free height.
 */
const styles = StyleSheet.create({
  banner: { minHeight: 160, flexGrow: 0, borderRadius: 24 },
  shadow: { opacity: 0.8 },
  texts: { justifyContent: 'flex-end', padding: 16 },
});
