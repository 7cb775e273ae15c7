import { createSharedValue } from '@/app/events/createSharedValue';

const count = createSharedValue(0);

/** Notifies whatever shows the member's products that they have changed. */
export const notePurchase = (): void => count.set(count.get() + 1);

export const usePurchaseCount = count.useValue;
