import { fillPluralRules } from '@/localization/formats';
import type { PerformTools } from './PerformTools';

/** Asks before ticked series are removed, and rejects when the member keeps them. */
export async function confirmDeleteReportSeries({ modals, texts }: PerformTools, count: number) {
  if (count === 0) return;
  await modals.displayConfirm({
    iconName: 'delete-sweep-outline',
    // The singular has no place for the number.
    title: fillPluralRules(texts.deleteReportSeriesTitle, count, () => (count > 1 ? count : '')),
    text: texts.deleteReportSeriesDescription,
    confirmLabel: texts.deleteLabel,
    confirmThemeShade: 'md',
  });
}
