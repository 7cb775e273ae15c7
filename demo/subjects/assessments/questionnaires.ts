/*
 * Holds the questionnaires that clubs offer, in English and French, with small helpers that build
 * their elements. The array order matters beyond display: a sheet's answers refer to the elements
 * by position, and sample sheets answer with the first option of each question. The keys and names
 * also go into ids, so changing them affects more than the wording.
 */
import type { Translated } from '../../kit/language.ts';

/**
 * Only the select questions have options. Sample sheets go by their presence, not by the type: an
 * element without options is answered with null.
 */
export type FormElement = { type: string; label: string; options?: string[] };
/**
 * The description appears in the list of forms but isn't copied to a sheet. The English names must
 * differ from each other, as sample sheets derive their ids from them and would overwrite one
 * another.
 */
export type Questionnaire = { name: string; description: string; content: FormElement[] };

/**
 * A title takes up a position like a question does. In the English goals the titles are at 1 and
 * 4, so a full list of answers has null there.
 */
const section = (label: string) => ({ type: 'sectionTitle', label });
const freeText = (label: string) => ({ type: 'questionFreeText', label });
/**
 * The first option is the one a sample sheet picks: the submitted health check says 'No' to the
 * question about hard effort. Reordering the options changes that answer.
 */
const oneOf = (label: string, ...options: string[]) => ({
  type: 'questionSelectOne',
  label,
  options,
});
/**
 * Has the same shape as oneOf, so the type alone tells that several options may be chosen. The
 * answers schema doesn't check how many were.
 */
const severalOf = (label: string, ...options: string[]) => ({
  type: 'questionSelectSeveral',
  label,
  options,
});

/**
 * The key of a form, not its translated name, goes into the form's id, so the id doesn't depend on
 * the language. Both languages have the same elements in the same order; keep it so, since answers
 * carry no label, just their position. The type demands all three forms for a language, so a new
 * key needs a text in each.
 */
export const questionnaires: Translated<Record<'goals' | 'health' | 'feedback', Questionnaire>> = {
  en: {
    goals: {
      name: 'Your goals this season',
      description: 'Three minutes, so that your coach can plan the next twelve weeks with you.',
      content: [
        oneOf(
          'What matters most to you?',
          'Getting stronger',
          'Losing weight',
          'More stamina',
          'Less stress',
        ),
        section('Your week'),
        oneOf(
          'How often can you train?',
          'Twice a week',
          'Three times a week',
          'Four times or more',
        ),
        severalOf('When do you like to come?', 'Early morning', 'Lunchtime', 'Evening', 'Weekend'),
        section('Anything else'),
        freeText('Is there an event that you are training for?'),
      ],
    },
    health: {
      name: 'Health check',
      description: 'Before your first session with a coach. Only the coaching team reads it.',
      content: [
        oneOf('Has a doctor ever told you to avoid hard effort?', 'No', 'Yes'),
        severalOf('Where do you sometimes feel pain?', 'Knees', 'Lower back', 'Shoulders', 'Neck'),
        section('Everyday life'),
        oneOf('How long do you sleep?', '7 to 8 hours', 'Less than 7 hours', 'More than 8 hours'),
        freeText('What should your coach know?'),
      ],
    },
    feedback: {
      name: 'How are we doing?',
      description: 'Tell us what you love about the club, and what we could do better.',
      content: [
        oneOf('Would you recommend us to a friend?', 'Certainly', 'Probably', 'Not yet'),
        severalOf(
          'What do you enjoy most?',
          'The classes',
          'The coaches',
          'The equipment',
          'The opening hours',
        ),
        section('Your ideas'),
        freeText('What would you change first?'),
      ],
    },
  },
  fr: {
    goals: {
      name: 'Vos objectifs de la saison',
      description: 'Trois minutes pour préparer les douze prochaines semaines avec votre coach.',
      content: [
        oneOf(
          'Qu’est-ce qui compte le plus ?',
          'Gagner en force',
          'Perdre du poids',
          'Tenir plus longtemps',
          'Me détendre',
        ),
        section('Votre semaine'),
        oneOf(
          'À quel rythme pouvez-vous venir ?',
          'Deux fois par semaine',
          'Trois fois par semaine',
          'Quatre fois ou plus',
        ),
        severalOf(
          'Quand préférez-vous venir ?',
          'Tôt le matin',
          'À midi',
          'Le soir',
          'Le week-end',
        ),
        section('Pour finir'),
        freeText('Préparez-vous une épreuve ?'),
      ],
    },
    health: {
      name: 'Questionnaire de santé',
      description: 'Avant votre première séance encadrée. Seuls les coachs le lisent.',
      content: [
        oneOf('Un médecin vous a-t-il déconseillé l’effort intense ?', 'Non', 'Oui'),
        severalOf('Où avez-vous parfois mal ?', 'Genoux', 'Bas du dos', 'Épaules', 'Nuque'),
        section('Au quotidien'),
        oneOf(
          'Combien d’heures dormez-vous ?',
          '7 à 8 heures',
          'Moins de 7 heures',
          'Plus de 8 heures',
        ),
        freeText('Que doit savoir votre coach ?'),
      ],
    },
    feedback: {
      name: 'Votre avis sur le club',
      description: 'Dites-nous ce que vous aimez, et ce que nous pouvons améliorer.',
      content: [
        oneOf('Nous recommanderiez-vous ?', 'Certainement', 'Sans doute', 'Pas encore'),
        severalOf(
          'Qu’appréciez-vous le plus ?',
          'Les cours',
          'Les coachs',
          'Le matériel',
          'Les horaires',
        ),
        section('Vos idées'),
        freeText('Que changeriez-vous en premier ?'),
      ],
    },
  },
};
