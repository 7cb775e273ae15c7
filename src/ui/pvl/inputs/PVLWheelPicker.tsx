import { PVLSeparator } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { type WheelKit, WheelPicker, type WheelPickerProps } from '@/ui/shared/wheel/WheelPicker';

/** How the first kit renders a wheel. */
export const pvlWheelKit: WheelKit = {
  separator: <PVLSeparator />,
  renderLabel: (label) => (
    <PVLLabel
      tag="b1"
      numberOfLines={1}
      maxFontSizeMultiplier={1.4}
      style={{ fontSize: 20, lineHeight: 28 }}
    >
      {label}
    </PVLLabel>
  ),
};

/** A drum-like picker that reports a value once it has come to rest. */
export const PVLWheelPicker = <Value extends string | number>(props: WheelPickerProps<Value>) => (
  <WheelPicker {...pvlWheelKit} {...props} />
);
