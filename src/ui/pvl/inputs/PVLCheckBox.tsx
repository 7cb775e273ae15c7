import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { CheckBox, type CheckBoxProps } from '@/ui/shared/inputs/CheckBox';

export const PVLCheckBox = (box: CheckBoxProps) => (
  <CheckBox {...box}>
    <PVLIcon
      name={box.value ? 'checkbox-marked' : 'checkbox-blank-outline'}
      themeShadeAlt={box.disabled ? 'b2' : 's1i'}
    />
  </CheckBox>
);
