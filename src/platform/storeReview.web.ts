/** A page is in no store. */
export const requestStoreReview = async (): Promise<void> => {};
