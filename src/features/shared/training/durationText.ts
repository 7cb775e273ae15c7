import { fillString } from '@/localization/textFunctions';

/** A workout's duration in minutes, rounded up. */
export const durationText = (asMinutes: string, seconds: number | null | undefined): string =>
  fillString(asMinutes, Math.ceil((seconds ?? 0) / 60));
