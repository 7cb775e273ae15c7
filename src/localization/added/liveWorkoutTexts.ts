import type { TextSources } from './TextSources';

export const liveWorkoutTexts = ({ language, catalog }: TextSources) => ({
  ModalBlocksNavigation: {
    title: { 'fr-FR': 'Blocs', 'en-GB': 'Blocks', 'es-ES': 'Bloques', 'pt-PT': 'Blocos' }[language],
  },
  ModalWorkoutReportNotes: { comment: catalog.WorkoutReportExerciseComment.editComment },
  TrainingSaving: {
    offline: catalog.AppSwitchNavigator.networkConnexionFailed,
    quit: catalog.WorkoutPerformEmpty.quit,
    ...{
      'fr-FR': {
        loadFailed: 'Le chargement a échoué',
        retry: 'Réessayer',
        unsaved: 'Modifications non enregistrées',
      },
      'en-GB': { loadFailed: 'Loading failed', retry: 'Try again', unsaved: 'Changes not saved' },
      'es-ES': {
        loadFailed: 'Error al cargar',
        retry: 'Reintentar',
        unsaved: 'Cambios sin guardar',
      },
      'pt-PT': {
        loadFailed: 'Falha ao carregar',
        retry: 'Tentar de novo',
        unsaved: 'Alterações não guardadas',
      },
    }[language],
  },
  WorkoutPerformCountdown: {
    skip: { 'fr-FR': 'Passer', 'en-GB': 'Skip', 'es-ES': 'Saltar', 'pt-PT': 'Saltar' }[language],
  },
});
