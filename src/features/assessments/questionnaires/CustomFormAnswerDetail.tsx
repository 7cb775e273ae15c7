/*
 * Lays out a sheet as a sectioned list of questions with the submit button below them. Answers and
 * submission go straight to the callbacks, so the owner has to pass the changed sheet back in for
 * a new answer to show.
 */
import { SectionList, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { Answer, CustomFormAnswer } from '@/stores/custom-form/customFormApi';
import { NVLButton } from '@/ui/nvl/buttons/NVLButton';
import { NVLSectionListHeaderBottomMasked } from '@/ui/nvl/masks/NVLSectionListHeaderBottomMasked';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { AnswerLine } from './AnswerLine';
import { isOpen, toSections } from './sheetRules';

type CustomFormAnswerDetailProps = {
  customFormAnswer: CustomFormAnswer;
  /**
   * The index is the question's own index, not its place within a section; the same number finds
   * its answer in sheet.answers.
   */
  onAnswer: (index: number, answer: Answer) => void;
  onSubmit: () => void;
  isSubmitting: boolean;
};

export function CustomFormAnswerDetail({
  customFormAnswer: sheet,
  onAnswer,
  onSubmit,
  isSubmitting,
}: CustomFormAnswerDetailProps) {
  // The footer does not depend on the sections: a sheet without content shows its empty text
  // there, and the button is present as long as isOpen accepts the sheet.
  const { localText } = useTranslation('CustomFormAnswerDetail');
  return (
    <SectionList
      sections={toSections(sheet)}
      stickySectionHeadersEnabled
      keyboardShouldPersistTaps="handled"
      initialNumToRender={30}
      keyExtractor={({ index }) => String(index)}
      renderSectionHeader={({ section }) => (
        <View>
          <NVLSectionListHeaderBottomMasked
            title={section.title}
            padding={[16, 0]}
            styleLabel={section.key === 'name' && styles.name}
          />
        </View>
      )}
      renderItem={({ item }) => (
        <AnswerLine
          item={item}
          answer={sheet.answers[item.index]}
          onChange={onAnswer}
          style={styles.row}
        />
      )}
      ListFooterComponent={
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

/**
 * The name style is for the heading of the section whose key is 'name'.
 */
const styles = StyleSheet.create({
  name: { fontSize: 16, textTransform: 'uppercase' },
  row: { marginHorizontal: 16, marginBottom: 16 },
  footer: { gap: 24, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 24 },
});
