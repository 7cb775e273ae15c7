/*
 * Builds texts for showing a password, changing the avatar and reading a QR code from a picture,
 * in the one language passed in.
 */
import type { TextSources } from './TextSources';

/**
 * `QRCodeCamera` is picked as a whole object, so each language there needs both keys; the other
 * sections pick text by text.
 */
export const accountTexts = ({ language }: TextSources) => ({
  PasswordValidation: {
    showPassword: {
      'fr-FR': 'Afficher le mot de passe',
      'en-GB': 'Show password',
      'es-ES': 'Mostrar la contraseña',
      'pt-PT': 'Mostrar a palavra-passe',
    }[language],
  },
  RoundedAvatar: {
    editLabel: {
      'fr-FR': 'Changer la photo de profil',
      'en-GB': 'Change profile photo',
      'es-ES': 'Cambiar la foto de perfil',
      'pt-PT': 'Alterar a foto de perfil',
    }[language],
  },
  QRCodeCamera: {
    'fr-FR': { readFile: 'Choisir une image du code', noCode: 'Aucun QR code dans cette image' },
    'en-GB': { readFile: 'Choose a picture of the code', noCode: 'No QR code in this picture' },
    'es-ES': {
      readFile: 'Elegir una imagen del código',
      noCode: 'No hay ningún código QR en esta imagen',
    },
    'pt-PT': {
      readFile: 'Escolher uma imagem do código',
      noCode: 'Não há nenhum código QR nesta imagem',
    },
  }[language],
});
