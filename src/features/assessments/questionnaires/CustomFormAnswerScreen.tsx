import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import { useLoad } from '@/app/loading/useLoad';
import type { ScreenProps } from '@/app/navigation/routes';
import { useContextSession } from '@/app/session/session';
import { showFailure } from '@/features/shared/showFailure';
import { useTranslation } from '@/localization/LocalizationProvider';
import {
  type Answer,
  type Answers,
  customFormAnswerCreate,
} from '@/stores/custom-form/customFormApi';
import { useStateUntilChange } from '@/stores/filter/useStateUntilChange';
import { HeaderIconButton } from '@/ui/navigation/HeaderIconButton';
import { MediumProgress } from '@/ui/nvl/progress/MediumProgress';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { PVLLoadFailure } from '@/ui/pvl/lists/PVLLoadFailure';
import { showToast } from '@/ui/shared/toast/toast';
import {
  deleteSheet,
  loadSheet,
  saveAnswers,
  submitSheet,
  useHasUnsavedAnswers,
} from './answerSaves';
import { CustomFormAnswerDetail } from './CustomFormAnswerDetail';
import { SaveStateTitle } from './SaveStateTitle';
import { withAnswer } from './sheetRules';

type Props = ScreenProps<'CustomFormAnswerScreen'>;

const showError = (text: string) => showToast(text, { duration: 8000 });

/** The route's sheet. A route that names a form gets a new sheet of it first. */
function useSheet({ route: { params }, navigation }: Props) {
  const { errorOnCreating, errorLoading } = useTranslation('CustomFormAnswerScreen').localText;
  const { mainClubId } = useContextSession();
  const formId = 'customFormAnswerId' in params ? undefined : params.customFormId;
  const creation = useLoad(
    () => (formId && mainClubId ? customFormAnswerCreate(mainClubId, formId) : null),
    [formId],
    { onError: () => showError(errorOnCreating) },
  );
  const created = creation.value;
  useEffect(() => {
    if (created) navigation.replaceParams({ customFormAnswerId: created.id });
  }, [created, navigation]);

  const id = 'customFormAnswerId' in params ? params.customFormAnswerId : undefined;
  const load = useLoad(() => (id ? loadSheet(id) : null), [id], {
    onError: () => showError(errorLoading),
  });
  const { error, reload } = id ? load : creation;
  return { id, loaded: load.value, error, reload };
}

export function CustomFormAnswerScreen(props: Props) {
  const { navigation } = props;
  const { deleteQuestionnaire } = useTranslation('AssessmentButtons').localText;
  const { id, loaded, error, reload } = useSheet(props);
  const [edited, setEdited] = useStateUntilChange<Answers | undefined>(undefined, [loaded]);
  const sheet = loaded && { ...loaded, answers: edited ?? loaded.answers };

  const answer = (index: number, value: Answer) => {
    if (!id || !sheet) return;
    const answers = withAnswer(sheet.answers, index, value);
    setEdited(answers);
    saveAnswers(id, answers, showFailure);
  };
  const [submit, isSubmitting] = useAction(async (sheetId: string) => {
    await submitSheet(sheetId);
    if (navigation.isFocused()) navigation.goBack();
  }, showFailure);
  const [remove, isDeleting] = useAction(async (sheetId: string) => {
    await deleteSheet(sheetId);
    if (navigation.isFocused()) navigation.popTo('CustomFormScreen');
  }, showFailure);
  const isSaving = useHasUnsavedAnswers(id) || isSubmitting;

  const deleteFromHeader = useEffectEvent(remove);
  useLayoutEffect(() => {
    navigation.setOptions({
      headerTitle: ({ children, tintColor }) => (
        <SaveStateTitle title={children} tintColor={tintColor} isSaving={isSaving} />
      ),
      headerRight: ({ tintColor }) =>
        id ? (
          <HeaderIconButton
            icon="delete"
            label={deleteQuestionnaire}
            tintColor={tintColor}
            onPress={() => deleteFromHeader(id)}
          />
        ) : null,
    });
  }, [navigation, id, isSaving, deleteQuestionnaire]);

  const placeholder = error ? (
    <View style={styles.failure}>
      <PVLLoadFailure onRetry={reload} />
    </View>
  ) : (
    <MediumProgress />
  );
  return (
    <NVLScreen>
      {id && sheet && !isDeleting ? (
        <CustomFormAnswerDetail
          key={id}
          customFormAnswer={sheet}
          onAnswer={answer}
          onSubmit={() => submit(id)}
          isSubmitting={isSubmitting}
        />
      ) : (
        placeholder
      )}
    </NVLScreen>
  );
}

const styles = StyleSheet.create({ failure: { flex: 1, justifyContent: 'center' } });
