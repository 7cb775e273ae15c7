import type { TextSources } from './addTexts';

/** Names of the controls that show only an icon or a picture. */
export const contentTexts = ({ language }: TextSources) => ({
  BlogArticleCommentInput: {
    send: { 'fr-FR': 'Envoyer', 'en-GB': 'Send', 'es-ES': 'Enviar', 'pt-PT': 'Enviar' }[language],
  },
  PlayerFrame: {
    fullScreen: {
      'fr-FR': 'Plein écran',
      'en-GB': 'Full screen',
      'es-ES': 'Pantalla completa',
      'pt-PT': 'Ecrã inteiro',
    }[language],
  },
});
