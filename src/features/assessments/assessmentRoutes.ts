/*
 * Merges the assessment screens and their parameters into `OpenRoutes`, so that navigating to them
 * is type-checked; `undefined` marks a screen without parameters.
 */
import type { BiometricType } from '@/stores/assessments/assessmentApi';

declare module '@/app/navigation/routes' {
  interface OpenRoutes {
    FormReportScreen: undefined;
    BiometricChartScreen: { type: BiometricType };
    MeasureListScreen: undefined;
    CustomFormScreen: undefined;
    CustomFormAnswerScreen: { customFormAnswerId: string } | { customFormId: string };
    TimerScreen: undefined;
    InbodyScreen: { reportId?: string; dateTimes?: string[] } | undefined;
  }
}
