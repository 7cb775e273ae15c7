import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { formColumn } from '@/ui/shared/layout/formColumn';
import { useSafeAreaStyle } from '@/ui/shared/layout/useSafeAreaStyle';
import { useContextGeometry } from '@/ui/theme/GeometryProvider';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { AccessCardQrcode } from './AccessCardQrcode';

type MinimalQRCodeScreenProps = {
  /** The app behind the card is ready to be used. */
  isReady: boolean;
  onSkip: () => void;
};

/** Lets a member through the door while the app is still trying to reach the server. */
export function MinimalQRCodeScreen({ isReady, onSkip }: MinimalQRCodeScreenProps) {
  const { localText } = useTranslation('MinimalQRCodeScreen');
  const { palette } = useContextTheme();
  const { setColorStatusBarForce } = useContextGeometry();
  const surface = palette.sw.raw;
  useEffect(() => setColorStatusBarForce(surface), [setColorStatusBarForce, surface]);
  return (
    <PVLScreen
      themeShade="sw"
      disableSafeViewArea
      style={useSafeAreaStyle(styles.screen, { keyStyle: 'paddingVertical' })}
    >
      <PVLLabel tag="h5" headingLevel={1} themeShade="sw" textAlign="center">
        {localText.screenTitle}
      </PVLLabel>
      <AccessCardQrcode />
      <View style={styles.foot}>
        {/* A busy button hides its title. The line keeps its place, so that the code never moves. */}
        <PVLLabel
          aria-hidden
          tag="b1"
          themeShade="sw"
          textAlign="center"
          style={{ opacity: isReady ? 0 : 1 }}
        >
          {localText.isLoading}
        </PVLLabel>
        <PVLButton
          tag="p"
          themeShade="c1"
          size="l"
          loading={!isReady}
          title={isReady ? localText.skipButton : localText.isLoading}
          onPress={onSkip}
        />
      </View>
    </PVLScreen>
  );
}

const styles = StyleSheet.create({
  screen: { padding: 24, gap: 16 },
  foot: { ...formColumn, gap: 12 },
});
