/*
 * Reuses the cover photo's choose and close labels for the share composer.
 */
import type { TextSources } from './TextSources';

export const reportTexts = ({ catalog }: TextSources) => ({
  WorkoutShareComposerScreen: {
    chooseLabel: catalog.WorkoutFinishedCoverPhoto.chooseLabel,
    closeLabel: catalog.WorkoutFinishedCoverPhoto.closeLabel,
  },
});
