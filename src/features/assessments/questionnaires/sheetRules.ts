/*
 * Sorts sheets into open and answered, groups a sheet's content under headings, and puts single
 * answers in place. Content and answers are parallel arrays: the index that grouping records for a
 * question is the one to give when its answer is stored.
 */
import type {
  Answer,
  Answers,
  CustomFormAnswer,
  CustomFormAnswerSummary,
  FormElement,
} from '@/stores/assessments/customFormApi';
import { instantOf } from '@/stores/categories';

/**
 * `index` counts within the whole content, not within the section.
 */
export type Question = { index: number; content: FormElement };
type Section = { key: string; title?: string | null; data: Question[] };

/**
 * Any other status, null included, counts as answered.
 */
export const isOpen = ({ status }: CustomFormAnswerSummary): boolean =>
  status === 'draft' || status === 'sent';

/** The open sheets, the longest waiting first, and the answered ones, the latest first. */
export const splitSheets = (sheets: CustomFormAnswerSummary[]) => ({
  open: sheets
    .filter(isOpen)
    .sort((one, other) => instantOf(one.openedDate) - instantOf(other.openedDate)),
  answered: sheets
    .filter((sheet) => !isOpen(sheet))
    .sort((one, other) => instantOf(other.submittedDate) - instantOf(one.submittedDate)),
});

/** The questions under their headings. The first heading is the sheet's name. */
export function questionSections({
  name,
  content,
}: Pick<CustomFormAnswer, 'name' | 'content'>): Section[] {
  // The key 'name' cannot clash with the later keys, which are numbers. This section also ensures
  // that a question before any heading has a place.
  const sections: Section[] = [{ key: 'name', title: name, data: [] }];
  content.forEach((element, index) => {
    if (element?.type === 'sectionTitle')
      sections.push({ key: `${index}`, title: element.label, data: [] });
    else if (element) sections.at(-1)?.data.push({ index, content: element });
  });
  return sections;
}

/**
 * Returns a new array and leaves the old one as it was. One answer and index 3 give length 4, with
 * null at 1 and 2; a lower index keeps the answers after it.
 */
export const withAnswer = (answers: Answers, index: number, answer: Answer): Answers =>
  Array.from({ length: Math.max(answers.length, index + 1) }, (_, place) =>
    place === index ? answer : (answers[place] ?? null),
  );
