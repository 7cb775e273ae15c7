import type { TextSources } from './addTexts';

/** Names of the buttons that show only an icon. */
export const assessmentsTexts = ({ language }: TextSources) => ({
  AssessmentButtons: {
    'fr-FR': {
      periods: 'Choix de la période',
      addMeasurement: 'Ajouter une mesure',
      editMeasurement: 'Modifier la mesure',
      deleteMeasurement: 'Supprimer la mesure',
      deleteQuestionnaire: 'Supprimer le questionnaire',
      openPdf: 'Ouvrir le PDF',
    },
    'en-GB': {
      periods: 'Choice of period',
      addMeasurement: 'New measurement',
      editMeasurement: 'Change the measurement',
      deleteMeasurement: 'Delete the measurement',
      deleteQuestionnaire: 'Delete the questionnaire',
      openPdf: 'Open the PDF',
    },
    'es-ES': {
      periods: 'Elegir el periodo',
      addMeasurement: 'Añadir una medida',
      editMeasurement: 'Modificar la medida',
      deleteMeasurement: 'Eliminar la medida',
      deleteQuestionnaire: 'Eliminar el cuestionario',
      openPdf: 'Abrir el PDF',
    },
    'pt-PT': {
      periods: 'Escolha do período',
      addMeasurement: 'Adicionar uma medida',
      editMeasurement: 'Alterar a medida',
      deleteMeasurement: 'Eliminar a medida',
      deleteQuestionnaire: 'Eliminar o questionário',
      openPdf: 'Abrir o PDF',
    },
  }[language],
});
