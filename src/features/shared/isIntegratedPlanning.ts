/** One provider has no planning that the app could show, only web pages of its own. */
export const isIntegratedPlanning = (provider: string | null | undefined): boolean =>
  provider !== 'heitz';
