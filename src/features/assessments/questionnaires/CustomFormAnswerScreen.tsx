/*
 * Shows one questionnaire sheet for answering, submitting or deleting. useSheet turns the route
 * into a sheet: a form's id first creates one, then the route changes to the sheet's id, which
 * starts the load. From there each answer is kept as a local edit over the loaded sheet and handed
 * to saveAnswers, while the header tells whether saves are pending. Submitting and deleting run as
 * actions that leave the screen once they succeed.
 */
import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { asList } from '@/app/http/checkedQueries';
import { isRefusal } from '@/app/http/QueryManager';
import { useAction } from '@/app/loading/useAction';
import { useLoad } from '@/app/loading/useLoad';
import type { ScreenProps } from '@/app/navigation/routes';
import { useContextSession } from '@/app/session';
import { showFailure } from '@/features/shared/showFailure';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { Answer, Answers, CustomFormAnswer } from '@/stores/assessments/customFormApi';
import { useStateUntilChange } from '@/stores/useFilters';
import { HeaderIconButton } from '@/ui/navigation/HeaderIconButton';
import { NVLButton } from '@/ui/nvl/buttons/NVLButton';
import { NVLLineInformation } from '@/ui/nvl/editors/NVLLineInformation';
import { NVLSectionListHeaderBottomMasked } from '@/ui/nvl/masks/NVLSectionListHeaderBottomMasked';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { NVLIcon } from '@/ui/nvl/text/NVLIcon';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { AnimationSpin } from '@/ui/pvl/progress/AnimationSpin';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { PinnedSections } from '@/ui/shared/lists/PinnedSections';
import { showToast } from '@/ui/shared/toast/toast';
import { Touchable } from '@/ui/shared/touch/Touchable';
import {
  deleteSheet,
  loadSheet,
  saveAnswers,
  startSheet,
  submitSheet,
  useHasUnsavedAnswers,
} from './answerSaves';
import { isOpen, type Question, questionSections, withAnswer } from './sheetRules';

type Props = ScreenProps<'CustomFormAnswerScreen'>;

/** The screen itself says what becomes of any other failure. */
const tellRefusal = (text: string) => (error: unknown) => {
  if (isRefusal(error)) void showToast(text, { duration: 8000 });
};

/** The route's sheet. A route that names a form gets a new sheet of it first. */
function useSheet({ route: { params }, navigation }: Props) {
  const { errorOnCreating, errorLoading } = useTranslation('CustomFormAnswerScreen').localText;
  const { mainClubId } = useContextSession();
  // The presence of customFormAnswerId decides which kind of route this is. With it, formId stays
  // undefined and no sheet is created.
  const formId = 'customFormAnswerId' in params ? undefined : params.customFormId;
  const creation = useLoad(
    () => (formId && mainClubId ? startSheet(mainClubId, formId) : null),
    [formId],
    { retriesOffline: true, onError: tellRefusal(errorOnCreating) },
  );
  const created = creation.value;
  // Replacing the parameters keeps this screen in place. From then on id is set and formId is not,
  // so the route loads the sheet it now names instead of starting a second one.
  useEffect(() => {
    if (created) navigation.replaceParams({ customFormAnswerId: created.id });
  }, [created, navigation]);

  const id = 'customFormAnswerId' in params ? params.customFormAnswerId : undefined;
  const load = useLoad(() => (id ? loadSheet(id) : null), [id], {
    retriesOffline: true,
    onError: tellRefusal(errorLoading),
  });
  // Until the sheet's id is known, progress and failure are those of the creation.
  return { id, loaded: load.value, load: id ? load : creation };
}

export function CustomFormAnswerScreen(props: Props) {
  const { navigation } = props;
  const { deleteQuestionnaire } = useTranslation('AssessmentButtons').localText;
  const { id, loaded, load } = useSheet(props);
  const [edited, setEdited] = useStateUntilChange<Answers | undefined>(undefined, [loaded]);
  // The edits lie over the loaded sheet. An undefined edit means that nothing was changed yet,
  // which differs from an empty list of answers: that one would replace the loaded answers.
  const sheet = loaded && { ...loaded, answers: edited ?? loaded.answers };

  const answer = (index: number, value: Answer) => {
    if (!id || !sheet) return;
    // Starts from the edited answers, so questions changed earlier keep their new values. The
    // whole list is passed on, which is why a newer save can take the place of one that is still
    // waiting.
    const answers = withAnswer(sheet.answers, index, value);
    setEdited(answers);
    saveAnswers(id, answers, showFailure);
  };
  const [submit, isSubmitting] = useAction(async (sheetId: string) => {
    await submitSheet(sheetId);
    // The member may have left during the request, and going back then would close a different
    // screen.
    if (navigation.isFocused()) navigation.goBack();
  }, showFailure);
  const [remove, isDeleting] = useAction(async (sheetId: string) => {
    await deleteSheet(sheetId);
    // A sheet opened by a link may have no list below it. popTo then puts the list in place of
    // this screen, where goBack would lead elsewhere.
    if (navigation.isFocused()) navigation.popTo('CustomFormScreen');
  }, showFailure);
  // A submission counts as saving too, so the header's icon keeps turning until it has ended.
  const isSaving = useHasUnsavedAnswers(id) || isSubmitting;

  // Read through an effect event, remove need not be a dependency, which would set the header's
  // options again whenever the function changes.
  const deleteFromHeader = useEffectEvent(remove);
  // A layout effect puts the title and the button into the header before the screen is painted.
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

  // The key gives a different sheet fresh rows and editors. The questions are hidden during a
  // deletion, so no answer can be entered meanwhile; the edits live in this component, not in the
  // rows, and so outlast that.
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
        <LoadState load={load} />
      )}
    </NVLScreen>
  );
}

type CustomFormAnswerDetailProps = {
  /**
   * The sheet with the local edits already applied, so a row shows a new answer before it is
   * stored.
   */
  customFormAnswer: CustomFormAnswer;
  onAnswer: (index: number, answer: Answer) => void;
  onSubmit: () => void;
  isSubmitting: boolean;
};

/**
 * The sections are passed as finished elements, not as render functions, so the rows of the whole
 * sheet are created on each render. Their key is the question's index, which also finds the answer
 * and goes back with a change.
 */
function CustomFormAnswerDetail({
  customFormAnswer: sheet,
  onAnswer,
  onSubmit,
  isSubmitting,
}: CustomFormAnswerDetailProps) {
  const { localText } = useTranslation('CustomFormAnswerDetail');
  return (
    <PinnedSections
      keyboardShouldPersistTaps="handled"
      sections={questionSections(sheet).map(({ key, title, data }) => ({
        key,
        title: (
          <NVLSectionListHeaderBottomMasked
            title={title}
            padding={[16, 0]}
            styleLabel={key === 'name' && styles.name}
          />
        ),
        content: data.map((item) => (
          <AnswerLine
            key={item.index}
            item={item}
            answer={sheet.answers[item.index]}
            onChange={onAnswer}
            style={styles.row}
          />
        )),
      }))}
      footer={
        <View style={styles.footer}>
          {sheet.content.length === 0 && <NVLLabel>{localText.emptyContainer}</NVLLabel>}
          {isOpen(sheet) && (
            <NVLButton title={localText.submitLabel} isLoading={isSubmitting} onPress={onSubmit} />
          )}
        </View>
      }
    />
  );
}

type AnswerLineProps = {
  item: Question;
  answer?: Answer | null;
  onChange: (index: number, answer: Answer) => void;
  style?: StyleProp<ViewStyle>;
};

function AnswerLine({ item: { index, content }, answer, onChange, style }: AnswerLineProps) {
  const { inputPlaceHolder } = useTranslation('AnswerLine').localText;
  // A missing answer and one whose value is null both become undefined for the editor.
  const line = { label: content.label ?? '', value: answer?.value ?? undefined, style };
  const choiceList = asList(content.options).map((value) => ({ value, label: value }));

  switch (content.type) {
    // The chosen value is put into a list of one, so that both kinds of choice store their answer
    // in the same shape.
    case 'questionSelectOne':
      return (
        <NVLLineInformation
          {...line}
          type="select"
          choiceList={choiceList}
          enableMultiSelect={false}
          onChange={({ value }) => onChange(index, { value: [value] })}
        />
      );
    // Keeps the bare values of the choices: [{ value: 'a' }, { value: 'b' }] is reported as {
    // value: ['a', 'b'] }.
    case 'questionSelectSeveral':
      return (
        <NVLLineInformation
          {...line}
          type="select"
          enableMultiSelect
          choiceList={choiceList}
          onChange={(choices) => onChange(index, { value: choices.map(({ value }) => value) })}
        />
      );
    // Any other type is answered as text, with the plain value instead of a list.
    default:
      return (
        <NVLLineInformation
          {...line}
          type="text"
          inputPlaceHolder={inputPlaceHolder}
          onChange={(value) => onChange(index, { value })}
        />
      );
  }
}

type SaveStateTitleProps = { title: string; tintColor?: string; isSaving: boolean };

/** A header's title, with an icon that says whether every answer has reached the club. */
function SaveStateTitle({ title, tintColor, isSaving }: SaveStateTitleProps) {
  const { localText } = useTranslation('CustomFormAnswerScreen');
  // The same text is the icon's accessible label and the toast shown on a press.
  const state = isSaving ? localText.toastOnSave : localText.toastAllSave;
  return (
    <View style={styles.header}>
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
 * The button's width is used again as padding on the left, so 44 on both sides keeps the title in
 * the middle.
 */
const size = 44;

const styles = StyleSheet.create({
  name: { fontSize: 16, textTransform: 'uppercase' },
  row: { marginHorizontal: 16, marginBottom: 16 },
  footer: { gap: 24, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 24 },
  header: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%', paddingLeft: size },
  button: { width: size, height: size, alignItems: 'center', justifyContent: 'center' },
});
