import type { TextSources } from './TextSources';

export const accountTexts = ({ language }: TextSources) => ({
  PasswordValidation: {
    showPassword: {
      'fr-FR': 'Afficher le mot de passe',
      'en-GB': 'Show password',
      'es-ES': 'Mostrar la contraseña',
      'pt-PT': 'Mostrar a palavra-passe',
    }[language],
  },
});
