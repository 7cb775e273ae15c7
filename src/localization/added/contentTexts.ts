import type { TextSources } from './TextSources';

/** Names of the controls that show only an icon or a picture. */
export const contentTexts = ({ language }: TextSources) => ({
  BlogArticleCommentInput: {
    send: { 'fr-FR': 'Envoyer', 'en-GB': 'Send', 'es-ES': 'Enviar', 'pt-PT': 'Enviar' }[language],
  },
  ImageThumbnail: {
    enlarge: {
      'fr-FR': 'Agrandir l’image',
      'en-GB': 'Enlarge the picture',
      'es-ES': 'Ampliar la imagen',
      'pt-PT': 'Ampliar a imagem',
    }[language],
  },
  ImageViewerScreen: {
    picture: { 'fr-FR': 'Image', 'en-GB': 'Picture', 'es-ES': 'Imagen', 'pt-PT': 'Imagem' }[
      language
    ],
  },
  PlayerFrame: {
    'fr-FR': { close: 'Fermer', fullScreen: 'Plein écran' },
    'en-GB': { close: 'Close', fullScreen: 'Full screen' },
    'es-ES': { close: 'Cerrar', fullScreen: 'Pantalla completa' },
    'pt-PT': { close: 'Fechar', fullScreen: 'Ecrã inteiro' },
  }[language],
});
