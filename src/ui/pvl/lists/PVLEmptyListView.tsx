/*
 * Fills the place of a list's rows with either a progress sign or an optional icon, texts and a
 * button. The caller decides which parts appear by the props it passes.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { ProgressPill } from '@/ui/pvl/progress/PVLProgress';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';

type PVLEmptyListViewProps = {
  icon?: ComponentProps<typeof PVLIcon>['name'];
  title?: string;
  subTitle?: string;
  isLoading?: boolean;
  /**
   * The button appears only if this is given. It is called without arguments, so the press event
   * does not reach it.
   */
  resetFilter?: () => void;
};

/** What a list shows while it has no rows. */
export function PVLEmptyListView({
  icon,
  title,
  subTitle,
  isLoading,
  resetFilter,
}: PVLEmptyListViewProps) {
  const { localText } = useTranslation('PVLEmptyListView');
  // Loading comes first: the icon, texts and button stay hidden even if they are given.
  if (isLoading) {
    return (
      <View aria-busy style={styles.column}>
        <ProgressPill themeShadeBorder="b1" />
      </View>
    );
  }
  // The box around the texts is left out if both are missing, since even an empty one would add
  // another gap of 16 to the column.
  return (
    <View style={styles.column}>
      {icon ? <PVLIcon name={icon} size={42} odd="t2" /> : null}
      {title || subTitle ? (
        <View style={styles.texts}>
          <PVLLabel empty tag="h6" odd="t2" textAlign="center">
            {title}
          </PVLLabel>
          <PVLLabel empty tag="b1" odd="t2" textAlign="center">
            {subTitle}
          </PVLLabel>
        </View>
      ) : null}
      {resetFilter ? (
        <PVLButton title={localText.resetFilter} onPress={() => resetFilter()} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 16, paddingVertical: 32, paddingHorizontal: 24 },
  texts: { gap: 4 },
});
