import { getToastState } from '@/ui/shared/toast/toast';

/** The texts of the toasts that show now. */
export const toasts = (): string[] => getToastState().toasts.map(({ message }) => message);
