/*
 * Draws the shared CheckBox with an icon as its content, picking the glyph from the shape and the
 * value.
 */
import { NVLIcon } from '@/ui/nvl/text/NVLIcon';
import { CheckBox, type CheckBoxProps } from '@/ui/shared/inputs/CheckBox';
import type { NVLShade } from '@/ui/theme/NVLThemeProvider';

/**
 * Takes isDisable in place of the shared disabled, as the flag does two things here: it disables
 * the box and turns the icon neutral.
 */
type NVLCheckBoxProps = Omit<CheckBoxProps, 'disabled'> & {
  isCircle?: boolean;
  themeShadeAlt?: NVLShade;
  isDisable?: boolean;
};

const square = { marked: 'checkbox-marked', blank: 'checkbox-blank-outline' };
const circle = { marked: 'checkbox-marked-circle', blank: 'checkbox-blank-circle-outline' };

export function NVLCheckBox({
  isCircle = false,
  themeShadeAlt = 'c2',
  isDisable = false,
  ...box
}: NVLCheckBoxProps) {
  const { marked, blank } = isCircle ? circle : square;
  return (
    <CheckBox {...box} disabled={isDisable}>
      <NVLIcon
        name={box.value ? marked : blank}
        themeShadeAlt={isDisable ? 'neutral' : themeShadeAlt}
      />
    </CheckBox>
  );
}
