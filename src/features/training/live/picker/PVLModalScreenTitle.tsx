/*
 * Draws the picker's title row, with a close button on the left and a centred title above an
 * optional subtitle.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { Touchable } from '@/ui/shared/touch/Touchable';

type PVLModalScreenTitleProps = { title: string; subTitle?: string; onClose(): void };

/**
 * Used as the button's width and again as the row's right padding. With 56 on each side, the texts
 * are centred on the whole row and not just on the space beside the button; change both together.
 */
const buttonSize = 56;

export function PVLModalScreenTitle({ title, subTitle, onClose }: PVLModalScreenTitleProps) {
  const { localText } = useTranslation('NVLLineInformation');
  return (
    <View style={styles.row}>
      <Touchable aria-label={localText.closeLabel} onPress={() => onClose()} style={styles.button}>
        <PVLIcon name="chevron-down" size={20} />
      </Touchable>
      <View style={styles.texts}>
        <PVLLabel tag="s2" headingLevel={1} textAlign="center" numberOfLines={1}>
          {title}
        </PVLLabel>
        <PVLLabel empty tag="c1" odd="t2" textAlign="center" numberOfLines={1}>
          {subTitle}
        </PVLLabel>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingRight: buttonSize },
  button: { alignItems: 'center', justifyContent: 'center', width: buttonSize, height: buttonSize },
  texts: { flex: 1 },
});
