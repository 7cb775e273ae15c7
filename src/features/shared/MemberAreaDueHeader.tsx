/*
 * Shows a banner about unpaid invoices with a button to the member area, in two forms that differ
 * in texts and corners. Both forms render one shared banner, which reads the due from its context
 * and reports back there whether a banner is on the focused screen. Nothing is drawn unless the
 * member area is enabled and there is a due.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { openRoute } from '@/app/navigation/openRoute';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextCustomView } from '@/stores/club/CustomViewProvider';
import { useContextDue } from '@/stores/member-area/DueProvider';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';

type Styled = { style?: StyleProp<ViewStyle> };

/**
 * The section picks the translations, so both must offer mainTitle, text and buttonText.
 */
function DueBanner({
  section,
  style,
}: Styled & { section: 'MemberAreaDueHeader' | 'MemberAreaDueAlert' }) {
  const { localText } = useTranslation(section);
  const { memberAreaEnabled } = useContextCustomView().customViewMap;
  const { due, setIsActive } = useContextDue();
  const isFocused = useIsFocused();

  // The banner that comes into view has the last word, whichever screen renders first.
  useEffect(() => {
    // A banner out of focus sets nothing and leaves no cleanup, so it cannot switch off the flag
    // that the focused one has set.
    if (!isFocused) return;
    setIsActive(true);
    return () => setIsActive(false);
  }, [isFocused, setIsActive]);

  // Comes after the hooks, which must run on every render. The active flag is therefore set even
  // while the banner draws nothing.
  if (!memberAreaEnabled || !due) return null;
  return (
    <PVLViewSurface themeShade="s1" style={[styles.banner, style]}>
      <PVLLabel tag="h6" themeShadeAlt="md" textAlign="center">
        {localText.mainTitle}
      </PVLLabel>
      <PVLLabel tag="b3" odd="t2" textAlign="center">
        {localText.text}
      </PVLLabel>
      <PVLButton
        tag="p"
        size="l"
        title={localText.buttonText}
        onPress={() => openRoute('MemberAreaGate', { nextRoute: 'MemberAreaDueScreen' })}
      />
    </PVLViewSurface>
  );
}

/** Warns of overdue invoices, from edge to edge at the top of a screen. */
export const MemberAreaDueHeader = ({ style }: Styled) => (
  <DueBanner section="MemberAreaDueHeader" style={[styles.square, style]} />
);

/** The same warning as a card, for a club's templates. */
export const MemberAreaDueAlert = () => <DueBanner section="MemberAreaDueAlert" />;

/**
 * The header passes square after banner, so its radius of 0 wins.
 */
const styles = StyleSheet.create({
  banner: { padding: 16, gap: 16 },
  square: { borderRadius: 0 },
});
