import { requestReview } from 'expo-store-review';

/** Asks for the store's rating dialog. Whether it shows is the system's choice. */
export const requestStoreReview = (): Promise<void> => requestReview();
