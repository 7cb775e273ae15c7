/*
 * Draws the row that opens the questionnaires screen, with texts and an icon that a club's
 * settings may replace.
 */
import { openRoute } from '@/app/navigation/openRoute';
import { useTranslation } from '@/localization/LocalizationProvider';
import { NVLButtonLabel, type NVLButtonLabelProps } from '@/ui/nvl/buttons/NVLButtonLabel';
import type { NVLShade } from '@/ui/theme/NVLThemeProvider';

/**
 * The optional fields also accept null, which has the same effect as leaving them out.
 */
type CustomFormButtonLabelProps = Pick<NVLButtonLabelProps, 'textStyle'> & {
  title?: string | null;
  subTitle?: string | null;
  iconName?: string | null;
  iconThemeShadeAlt?: NVLShade | null;
};

/** The row that leads to the club's questionnaires. */
export function CustomFormButtonLabel({
  title,
  subTitle,
  iconName,
  iconThemeShadeAlt,
  textStyle,
}: CustomFormButtonLabelProps) {
  const { localText } = useTranslation('CustomFormButtonLabel');
  // Title and icon fall back only on null or undefined, so an empty title stays empty. A null
  // shade becomes undefined before it reaches the icon.
  return (
    <NVLButtonLabel
      title={title ?? localText.title}
      subTitle={subTitle}
      textStyle={textStyle}
      iconProps={{
        name: iconName ?? 'clipboard-text-multiple-outline',
        themeShadeAlt: iconThemeShadeAlt ?? undefined,
      }}
      onPress={() => openRoute('CustomFormScreen')}
    />
  );
}
