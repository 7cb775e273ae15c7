/*
 * Draws a header title beside an icon for the state of the saves: turning while isSaving is set, a
 * check mark otherwise. The state itself comes from the caller, and pressing the icon spells it
 * out in a toast.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { NVLIcon } from '@/ui/nvl/text/NVLIcon';
import { AnimationSpin } from '@/ui/pvl/progress/AnimationSpin';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { showToast } from '@/ui/shared/toast/toast';
import { Touchable } from '@/ui/shared/touch/Touchable';

type SaveStateTitleProps = { title: string; tintColor?: string; isSaving: boolean };

/** A header's title, with an icon that says whether every answer has reached the club. */
export function SaveStateTitle({ title, tintColor, isSaving }: SaveStateTitleProps) {
  const { localText } = useTranslation('CustomFormAnswerScreen');
  // One text serves as the accessible label and as the toast, so both say the same.
  const state = isSaving ? localText.toastOnSave : localText.toastAllSave;
  return (
    <View style={styles.row}>
      <PVLLabel tag="s2" headingLevel={1} numberOfLines={1} style={{ color: tintColor }}>
        {title}
      </PVLLabel>
      <Touchable aria-label={state} onPress={() => showToast(state)} style={styles.button}>
        <AnimationSpin isActive={isSaving}>
          <NVLIcon name={isSaving ? 'autorenew' : 'check'} size={20} color={tintColor} />
        </AnimationSpin>
      </Touchable>
    </View>
  );
}

/**
 * The button's width is also the padding on the left; 44 on either side keeps the title centred.
 */
const size = 44;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%', paddingLeft: size },
  button: { width: size, height: size, alignItems: 'center', justifyContent: 'center' },
});
