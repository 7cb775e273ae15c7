/*
 * Builds the texts of a running workout for one language, from literals written here and one
 * catalog text.
 */
import type { TextSources } from './TextSources';

/**
 * `comment` is read from the catalog passed in, so it follows any change to `editComment` there.
 */
export const liveWorkoutTexts = ({ language, catalog }: TextSources) => ({
  ModalBlocksNavigation: {
    title: { 'fr-FR': 'Blocs', 'en-GB': 'Blocks', 'es-ES': 'Bloques', 'pt-PT': 'Blocos' }[language],
  },
  ModalWorkoutReportNotes: { comment: catalog.WorkoutReportExerciseComment.editComment },
  UnsavedNotice: {
    title: {
      'fr-FR': 'Modifications non enregistrées',
      'en-GB': 'Changes not saved',
      'es-ES': 'Cambios sin guardar',
      'pt-PT': 'Alterações não guardadas',
    }[language],
  },
  WorkoutPerformCountdown: {
    skip: { 'fr-FR': 'Passer', 'en-GB': 'Skip', 'es-ES': 'Saltar', 'pt-PT': 'Saltar' }[language],
  },
});
