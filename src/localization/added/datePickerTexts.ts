/*
 * Gives the date picker's one text in the language that the caller passes in.
 */
import type { TextSources } from './TextSources';

export const datePickerTexts = ({ language }: TextSources) => ({
  NVLDatePicker: {
    pickDate: {
      'fr-FR': 'Choisir une date',
      'en-GB': 'Choose a date',
      'es-ES': 'Elegir una fecha',
      'pt-PT': 'Escolher uma data',
    }[language],
  },
});
