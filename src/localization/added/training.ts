/*
 * Gives the training texts that `addTexts` merges over a language's catalog. Some are written here
 * in four languages and picked by `language`, others are borrowed from `catalog`. It comes last in
 * the list of features there, so its texts win over those of the other features where both set the
 * same key.
 */
import type { TextSources } from './addTexts';

/**
 * `WorkoutFinishedCoverPhoto` adds one key to a section that the catalog already has; the deep
 * merge keeps the labels beside it. The two composer labels are read from the catalog as passed
 * in, before any feature's texts are merged, so a text added by a feature cannot be borrowed this
 * way. `WorkoutShareControls` is picked as one whole object: a new position has to be added to all
 * four languages, or its key cannot be read from the joined type.
 */
export const trainingTexts = ({ language, catalog }: TextSources) => ({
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
  TrainingData: {
    seriesDone: { 'fr-FR': 'Effectuée', 'en-GB': 'Done', 'es-ES': 'Hecha', 'pt-PT': 'Feita' }[
      language
    ],
  },
  WorkoutFinishedCoverPhoto: {
    editCoverPhoto: {
      'fr-FR': 'Modifier la couverture',
      'en-GB': 'Change the cover',
      'es-ES': 'Cambiar la portada',
      'pt-PT': 'Alterar a capa',
    }[language],
  },
  WorkoutShareComposerScreen: {
    chooseLabel: catalog.WorkoutFinishedCoverPhoto.chooseLabel,
    closeLabel: catalog.WorkoutFinishedCoverPhoto.closeLabel,
  },
  /** Names of the composer's buttons, which show pictures only. */
  WorkoutShareControls: {
    'fr-FR': {
      position: 'Position des statistiques',
      background: 'Fond',
      photo: 'Ma photo',
      editPhoto: 'Choisir une photo',
      positions: {
        bottom: 'En bas',
        top: 'En haut',
        center: 'Au centre',
        'top-left': 'En haut à gauche',
        'bottom-left': 'En bas à gauche',
        'top-right': 'En haut à droite',
        'bottom-right': 'En bas à droite',
      },
    },
    'en-GB': {
      position: 'Position of the stats',
      background: 'Background',
      photo: 'My photo',
      editPhoto: 'Choose a photo',
      positions: {
        bottom: 'Bottom',
        top: 'Top',
        center: 'Centre',
        'top-left': 'Top left',
        'bottom-left': 'Bottom left',
        'top-right': 'Top right',
        'bottom-right': 'Bottom right',
      },
    },
    'es-ES': {
      position: 'Posición de las estadísticas',
      background: 'Fondo',
      photo: 'Mi foto',
      editPhoto: 'Elegir una foto',
      positions: {
        bottom: 'Abajo',
        top: 'Arriba',
        center: 'En el centro',
        'top-left': 'Arriba a la izquierda',
        'bottom-left': 'Abajo a la izquierda',
        'top-right': 'Arriba a la derecha',
        'bottom-right': 'Abajo a la derecha',
      },
    },
    'pt-PT': {
      position: 'Posição das estatísticas',
      background: 'Fundo',
      photo: 'A minha foto',
      editPhoto: 'Escolher uma foto',
      positions: {
        bottom: 'Em baixo',
        top: 'Em cima',
        center: 'Ao centro',
        'top-left': 'Em cima à esquerda',
        'bottom-left': 'Em baixo à esquerda',
        'top-right': 'Em cima à direita',
        'bottom-right': 'Em baixo à direita',
      },
    },
  }[language],
});
