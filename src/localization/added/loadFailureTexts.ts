import type { TextSources } from './TextSources';

export const loadFailureTexts = ({ language }: TextSources) => ({
  PVLLoadFailure: {
    'fr-FR': { title: 'Le chargement a échoué', retry: 'Réessayer' },
    'en-GB': { title: 'This could not be loaded', retry: 'Try again' },
    'es-ES': { title: 'No se ha podido cargar', retry: 'Reintentar' },
    'pt-PT': { title: 'Não foi possível carregar', retry: 'Tentar novamente' },
  }[language],
});
