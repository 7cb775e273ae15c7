/*
 * Draws one button per step in a bordered row and hands the pressed step to the caller, which
 * keeps the number itself.
 */
import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import { formatLocalNumber } from '@/localization/formats';
import { PVLSeparator } from '@/ui/pvl/surfaces/PVLSeparator';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { Touchable } from '@/ui/shared/touch/Touchable';

/**
 * Each step doubles as a React key, so `steps` must not repeat a number. A positive one gets a
 * plus sign in front, so 5 reads `+5`.
 */
type ButtonSteppersProps = { steps: readonly number[]; onStep: (step: number) => void };

/** Buttons side by side that each add their own step. */
export function ButtonSteppers({ steps, onStep }: ButtonSteppersProps) {
  // Without this, an empty list would still draw the bordered surface.
  if (steps.length === 0) return null;
  return (
    <PVLViewSurface themeShade="s1" themeShadeBorder="b1" style={styles.group}>
      {steps.map((step, index) => (
        <Fragment key={step}>
          {index > 0 ? <PVLSeparator type="v" size={1} style={styles.separator} /> : null}
          <Touchable style={styles.button} onPress={() => onStep(step)}>
            <PVLLabel tag="b2" textAlign="center">
              {step > 0 ? `+${formatLocalNumber(step)}` : formatLocalNumber(step)}
            </PVLLabel>
          </Touchable>
        </Fragment>
      ))}
    </PVLViewSurface>
  );
}

/**
 * The separators are half as high as the buttons, 22 to 44, and `flexGrow` shares out the width
 * left over.
 */
const styles = StyleSheet.create({
  group: { flexDirection: 'row', alignItems: 'center', borderRadius: 6 },
  separator: { alignSelf: 'center', height: 22 },
  button: { flexGrow: 1, minWidth: 44, minHeight: 44, justifyContent: 'center' },
});
