/*
 * Gives the account texts that `addTexts` lays over a catalog, picked by language. The import is
 * of a type only, so no import cycle with `addTexts` remains at run time.
 */
import type { TextSources } from './addTexts';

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
});
