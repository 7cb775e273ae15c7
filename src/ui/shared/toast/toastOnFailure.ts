import { isCalledOff } from '@/app/loading/pending';
import { showToast } from './toast';

/** A rejection handler that shows `text`. A cancelled request is no failure, and shows nothing. */
export const toastOnFailure =
  (text: string) =>
  (error: unknown): void => {
    if (!isCalledOff(error)) void showToast(text);
  };
