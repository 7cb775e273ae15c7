/*
 * Gives title, retry and back texts for a failed load. The language picks all three at once, so
 * each language needs the same keys.
 */
import type { TextSources } from './TextSources';

export const loadFailureTexts = ({ language }: TextSources) => ({
  PVLLoadFailure: {
    'fr-FR': { title: 'Le chargement a échoué', retry: 'Réessayer', back: 'Retour' },
    'en-GB': { title: 'This could not be loaded', retry: 'Try again', back: 'Back' },
    'es-ES': { title: 'No se ha podido cargar', retry: 'Reintentar', back: 'Volver' },
    'pt-PT': { title: 'Não foi possível carregar', retry: 'Tentar novamente', back: 'Voltar' },
  }[language],
});
