/*
 * Provides the common frame for sheets about an exercise: a fixed header with title, exercise name
 * and close button, above a scrolling body. The caller controls visibility through the sheet props
 * that are passed on, and the close button only asks for it to be hidden. While data is pending,
 * the separate loader can fill the body.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Load } from '@/app/loading/useLoad';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLModalSheet } from '@/ui/pvl/modal/PVLModalSheet';
import { PVLSeparator } from '@/ui/pvl/surfaces/PVLSeparator';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { DialogScrollView } from '@/ui/shared/modal/DialogScrollView';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { PendingLoad } from '../blocks/PendingLoad';

export type ExerciseSubject = { exerciseId: string; exerciseName?: string | null };

/**
 * Accepts everything the modal sheet does. Full height and the accessible label are set after
 * these props are spread, so a caller cannot override them.
 */
type ExerciseSheetProps = ComponentProps<typeof PVLModalSheet> & {
  title: string;
  exerciseName?: string | null;
  children: ReactNode;
};

/**
 * Serves as the close button's width and the header's left padding, which keeps the titles
 * centred: 56 on either side.
 */
const closeWidth = 56;

/** A sheet of information about one exercise. */
export function ExerciseSheet({ title, exerciseName, children, ...sheet }: ExerciseSheetProps) {
  const { closeLabel } = useTranslation('NVLLineInformation').localText;
  return (
    <PVLModalSheet {...sheet} fullHeight aria-label={title}>
      <View style={styles.header}>
        <View style={styles.titles}>
          <PVLLabel tag="h6" textAlign="center">
            {title}
          </PVLLabel>
          <PVLLabel empty odd="t2" textAlign="center">
            {exerciseName}
          </PVLLabel>
        </View>
        <Touchable
          aria-label={closeLabel}
          onPress={() => sheet.setVisible?.(false)}
          style={styles.close}
        >
          <PVLIcon name="close" size={24} />
        </Touchable>
      </View>
      <PVLSeparator />
      <DialogScrollView tabIndex={0} contentContainerStyle={styles.body}>
        {children}
      </DialogScrollView>
    </PVLModalSheet>
  );
}

/**
 * Takes a load of unknown data because it only shows the load's state and never reads the result.
 */
export const ExerciseSheetLoader = ({ load }: { load: Load<unknown> }) => (
  <View style={styles.loader}>
    <PendingLoad load={load} />
  </View>
);

/**
 * The loader's minimum height keeps space in the body before there is content, and minHeight on
 * the close button lets it grow with a taller header.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', paddingLeft: closeWidth, paddingBottom: 12 },
  titles: { flex: 1 },
  close: { alignItems: 'center', justifyContent: 'center', width: closeWidth, minHeight: 44 },
  body: { padding: 16 },
  loader: { minHeight: 200 },
});
