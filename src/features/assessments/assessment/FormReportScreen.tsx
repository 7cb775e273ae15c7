/*
 * Shows the member's assessment as a list of lines, some edited in place, some computed and some
 * leading to a chart or another screen. Values, drafts and the two save functions come from
 * useAssessment, which in turn is given a question it can put to the member through a dialog on
 * this screen. Calories and body mass index are derived from the assessment on each render and not
 * edited. The dialogs are driven through refs and sit beside the list, outside the loader.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useNow } from '@/app/loading/useNow';
import type { ScreenProps } from '@/app/navigation/routes';
import { birthdateValidationRule } from '@/app/validation';
import { CustomFormButtonLabel } from '@/features/shared/CustomFormButtonLabel';
import { genderList } from '@/features/shared/genderList';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { BiometricType } from '@/stores/assessments/assessmentApi';
import { NVLLineInformation } from '@/ui/nvl/editors/NVLLineInformation';
import {
  NVLModalAlert,
  type NVLModalAlertHandle,
  NVLModalConfirm,
  type NVLModalConfirmHandle,
} from '@/ui/nvl/modal/NVLModalAlert';
import { NVLLoaderWrapper } from '@/ui/nvl/progress/NVLProgress';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { RoundedTop } from '../RoundedTop';
import { bodyMassIndex, restingCalories } from './bodyFigures';
import { AttachedDocumentButton, BilanBookingLinksButton } from './ClubLinkButtons';
import { useAssessment } from './useAssessment';

const hourInMs = 3_600_000;
/**
 * The const assertion keeps the literal types, so the label keys built below are known to be
 * activityLabel0, activityLabel1 and activityLabel2.
 */
const activities = [0, 1, 2] as const;

export function FormReportScreen({ navigation }: ScreenProps<'FormReportScreen'>) {
  const { localText } = useTranslation('FormReportScreen');
  const alert = useRef<NVLModalAlertHandle>(null);
  const question = useRef<NVLModalConfirmHandle>(null);

  // Turns the confirm dialog into a plain yes or no for useAssessment. Whatever the member does,
  // the outcome is a boolean and not an error.
  const askToSpread = async () => {
    const answer = question.current?.displayConfirm({
      title: localText.spreadAthleteDataTitle,
      text: localText.spreadAthleteDataText,
      continueLabel: localText.spreadAthleteDataConfirm,
      cancelLabel: localText.spreadAthleteDataCancel,
    });
    // The dialog isn't mounted when the screen shows its load error, and the optional call then
    // gives undefined. That counts as a no.
    if (!answer) return false;
    // A dialog that resolves means yes and one that rejects means no. Without the second handler,
    // a cancel would surface in useAssessment as a rejected promise.
    return answer.then(
      () => true,
      () => false,
    );
  };
  // The assessment holds the values to display, while entered holds drafts for the birth date, the
  // height and the notes. A draft reaches the line apart from the value, so text that could not be
  // saved can wait in the editor without being shown as saved.
  const { assessment, entered, load, isBusy, saveAccountField, saveClubField } =
    useAssessment(askToSpread);
  // The time is a second input beside the assessment, so the result can change although no field
  // was edited.
  const calories = restingCalories(assessment, useNow(hourInMs));
  // Like the calories, the index comes with either a value or a reason. The reason is a key into
  // the translations and becomes the placeholder, telling the member why there is no figure.
  const index = bodyMassIndex(assessment);

  // Called while rendering, it returns the handler for one type; navigation happens on the press.
  // Passing openChart itself as a handler would only create another function.
  const openChart = (type: BiometricType) => () =>
    navigation.navigate('BiometricChartScreen', { type });
  const explainIndex = () =>
    alert.current?.displayConfirm({ title: localText.labelImc, text: localText.alertImc });

  // The error replaces the screen only when nothing was ever loaded. If a reload fails while a
  // value is at hand, the form stays. The return comes after the hooks, which must run in the same
  // order on each render.
  if (load.error && !load.value) {
    return (
      <NVLScreen>
        <LoadState load={load} />
      </NVLScreen>
    );
  }
  // Gender and birth date are saved through saveAccountField; height, activity and notes through
  // saveClubField. The guard on a choice tests the chosen object and not its value, so activity 0
  // is saved like 1 or 2. The height must be a finite number, which keeps an emptied field (null,
  // undefined or NaN) from being sent. The birth date has no such guard because its editor allows
  // null, so clearing it is saved too.
  return (
    <NVLScreen>
      <NVLLoaderWrapper isLoading={isBusy}>
        <View style={styles.list}>
          <RoundedTop />
          <ScrollView contentContainerStyle={styles.content}>
            <View style={styles.group}>
              <CustomFormButtonLabel textStyle={styles.linkTitle} />
              <BilanBookingLinksButton />
              <AttachedDocumentButton textStyle={styles.linkTitle} />
            </View>
            <View style={styles.group}>
              <NVLLineInformation
                type="choice"
                label={localText.labelGender}
                value={assessment.gender}
                choiceList={genderList.map((value) => ({
                  value,
                  label: localText.gender[`${value}`],
                }))}
                onChange={(choice) => choice && saveAccountField({ gender: choice.value })}
              />
              <NVLLineInformation
                type="date"
                label={localText.labelBirthDate}
                value={assessment.birthdate}
                draft={entered.birthdate}
                placeHolder={localText.missingBirthDate}
                dateProps={birthdateValidationRule()}
                enableNullValue
                onChange={(birthdate) => saveAccountField({ birthdate })}
              />
              <NVLLineInformation
                type="action"
                label={localText.labelWeight}
                value={assessment.weight}
                unit={localText.unitWeight}
                placeHolder={localText.missingWeight}
                onPress={openChart('TYPE_WEIGHT')}
              />
              <NVLLineInformation
                type="integer"
                label={localText.labelHeight}
                value={assessment.height}
                draft={entered.height}
                unit={localText.unitHeight}
                placeHolder={localText.missingHeight}
                onChange={(height) => Number.isFinite(height) && saveClubField({ height })}
              />
              <NVLLineInformation
                type="choice"
                label={localText.labelActivity}
                value={assessment.activity}
                choiceList={activities.map((value) => ({
                  value,
                  label: localText[`activityLabel${value}`],
                }))}
                onChange={(choice) => choice && saveClubField({ activity: choice.value })}
              />
            </View>
            <View style={styles.group}>
              <NVLLineInformation
                type="noAction"
                label={localText.labelCalories}
                value={calories.value}
                unit={localText.unitCalories}
                placeHolder={calories.reason && localText[calories.reason]}
              />
              <NVLLineInformation
                type="action"
                label={localText.labelImc}
                value={index.value}
                placeHolder={index.reason && localText[index.reason]}
                onPress={explainIndex}
              />
            </View>
            <View style={styles.group}>
              <NVLLineInformation
                type="action"
                label={localText.labelFat}
                onPress={openChart('TYPE_FAT')}
              />
              <NVLLineInformation
                type="action"
                label={localText.labelMuscle}
                onPress={openChart('TYPE_MUSCLE')}
              />
              <NVLLineInformation
                type="action"
                label={localText.labelWater}
                onPress={openChart('TYPE_WATER')}
              />
              <NVLLineInformation
                type="action"
                label={localText.labelMeasure}
                onPress={() => navigation.navigate('MeasureListScreen')}
              />
              <NVLLineInformation
                type="action"
                label={localText.labelFcm}
                value={assessment.fcm}
                unit={localText.unitFcm}
                placeHolder={localText.missingFCM}
                onPress={openChart('TYPE_FCM')}
              />
            </View>
            <NVLLineInformation
              type="text"
              label={localText.labelNotes}
              value={assessment.notes}
              draft={entered.notes}
              onChange={(notes) => saveClubField({ notes })}
            />
          </ScrollView>
        </View>
      </NVLLoaderWrapper>
      <NVLModalAlert ref={alert} />
      <NVLModalConfirm ref={question} />
    </NVLScreen>
  );
}

/**
 * The list's zIndex of 0 confines the zIndex of 1 on RoundedTop: the mask lies over the scrolling
 * rows beside it, without competing with views outside the list.
 */
const styles = StyleSheet.create({
  list: { flex: 1, zIndex: 0 },
  content: { paddingHorizontal: 16, paddingBottom: 24, gap: 24 },
  linkTitle: { fontSize: 14 },
  group: { gap: 8 },
});
