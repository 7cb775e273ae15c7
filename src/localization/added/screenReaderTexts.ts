import type { TextSources } from './TextSources';

/** Names of controls that show none. */
export const screenReaderTexts = ({ language }: TextSources) => ({
  ScreenReader: {
    'fr-FR': {
      loading: 'Chargement',
      actions: 'Actions',
      choice: 'Choix',
      dialog: 'Boîte de dialogue',
      date: 'Date',
    },
    'en-GB': {
      loading: 'Loading',
      actions: 'Actions',
      choice: 'Choice',
      dialog: 'Dialog',
      date: 'Date',
    },
    'es-ES': {
      loading: 'Cargando',
      actions: 'Acciones',
      choice: 'Selección',
      dialog: 'Cuadro de diálogo',
      date: 'Fecha',
    },
    'pt-PT': {
      loading: 'A carregar',
      actions: 'Ações',
      choice: 'Escolha',
      dialog: 'Caixa de diálogo',
      date: 'Data',
    },
  }[language],
  DateWheel: {
    'fr-FR': { day: 'Jour', month: 'Mois', year: 'Année', hour: 'Heure', minute: 'Minute' },
    'en-GB': { day: 'Day', month: 'Month', year: 'Year', hour: 'Hour', minute: 'Minute' },
    'es-ES': { day: 'Día', month: 'Mes', year: 'Año', hour: 'Hora', minute: 'Minuto' },
    'pt-PT': { day: 'Dia', month: 'Mês', year: 'Ano', hour: 'Hora', minute: 'Minuto' },
  }[language],
});
