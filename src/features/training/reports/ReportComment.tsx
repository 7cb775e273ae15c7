import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { promiseOf } from '@/app/loading/pending';
import { inTurn } from '@/app/loading/requestTurns';
import { useAction } from '@/app/loading/useAction';
import { useTranslation } from '@/localization/LocalizationProvider';
import { type WorkoutReportChanges, workoutReportEdit } from '@/stores/training/workoutReportApi';
import { useStateUntilChange } from '@/stores/useFilters';
import { useContextModal } from '@/ui/pvl/modal/ModalProvider';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { type LabelShadeOdd, PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { toastOnFailure } from '@/ui/shared/toast/toastOnFailure';
import { Touchable } from '@/ui/shared/touch/Touchable';

type ReportCommentProps = {
  workoutReportId: string;
  comment?: string | null;
  /** The stored comment replaces the member's text whenever this changes. By default, itself. */
  source?: unknown;
  toChanges: (text: string) => WorkoutReportChanges;
  actionTitle: string;
  dialogTitle?: string | null;
  dialogLabel?: string;
  odd?: LabelShadeOdd;
  style?: StyleProp<ViewStyle>;
};

/** The member's comment on a workout, a superset or an exercise, with the action that edits it. */
export function ReportComment({
  workoutReportId,
  comment,
  source,
  toChanges,
  actionTitle,
  dialogTitle,
  dialogLabel,
  odd,
  style,
}: ReportCommentProps) {
  const { saveFailure } = useTranslation('General').localText;
  const { displayEditText } = useContextModal();
  const [text, setText] = useStateUntilChange(comment ?? '', [source ?? comment]);

  const [edit] = useAction(async () => {
    const confirmed = await displayEditText({
      title: dialogTitle ?? '',
      label: dialogLabel,
      textValue: text,
      multiline: true,
    });
    // The text also stays when the save fails, so that the member can confirm it again.
    setText(confirmed);
    // In turn, so that neither an earlier comment nor a reload overtakes it.
    const save = () => promiseOf(workoutReportEdit(workoutReportId, toChanges(confirmed)));
    inTurn(workoutReportId, save).catch(toastOnFailure(saveFailure));
  });

  return (
    <View style={style}>
      <PVLLabel empty odd={odd}>
        {text}
      </PVLLabel>
      <Touchable style={styles.action} onPress={() => edit()}>
        <PVLIcon name="pencil-circle" />
        <PVLLabel tag="s1">{actionTitle}</PVLLabel>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  action: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-end',
    gap: 6,
    minHeight: 44,
  },
});
