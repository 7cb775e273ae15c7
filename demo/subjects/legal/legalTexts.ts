/*
 * Holds the wording of the two legal pages, each once in English and once in French. legalSubject
 * picks the language from the request, puts the title on the page and turns each section into a
 * heading with one paragraph, in the order written here.
 */
import type { Translated } from '../../kit/language.ts';

/**
 * A section is a pair, heading first and text second; both are strings, so swapping them would
 * still compile. Each text fills a single paragraph, in which HTML runs line breaks together, so a
 * longer passage is better split into another section. The list may have any length, so the
 * compiler does not notice when one language has a section more than the other.
 */
export type LegalText = { title: string; sections: [heading: string, text: string][] };

/**
 * These sentences describe how the server behaves: data held in memory, passwords kept as salted
 * hashes, codes shown in the terminal instead of mailed. Whoever changes such behaviour has to
 * change the matching sentence in both languages. The sections stand in the same order in each,
 * which makes the pairs easy to find.
 */
export const privacyPolicy: Translated<LegalText> = {
  en: {
    title: 'Privacy policy',
    sections: [
      [
        'A demonstration',
        'The clubs, coaches and members on this server are made up. Please enter no real personal or payment details.',
      ],
      [
        'What is kept',
        'Your account, the clubs that you join, and what you book, train, weigh, write and order there. Passwords are kept only as salted hashes.',
      ],
      [
        'For how long',
        'Everything is held in memory and is gone when the server stops. Your phone keeps your session and settings until you sign out or remove the app.',
      ],
      [
        'Who sees it',
        'Other members see your comments with your name. No e-mail is sent: codes appear in the terminal of whoever runs the server.',
      ],
      [
        'Your choices',
        'You can correct your profile, switch off a club’s notifications, leave a club or delete your account in the app at any time.',
      ],
    ],
  },
  fr: {
    title: 'Politique de confidentialité',
    sections: [
      [
        'Une démonstration',
        'Les clubs, coachs et membres de ce serveur sont fictifs. N’y saisissez aucune vraie donnée personnelle ou bancaire.',
      ],
      [
        'Ce qui est conservé',
        'Votre compte, les clubs que vous rejoignez, vos réservations, séances, mesures, commentaires et commandes. Seule une empreinte salée de votre mot de passe est gardée.',
      ],
      [
        'Pour combien de temps',
        'Tout reste en mémoire et disparaît à l’arrêt du serveur. Votre téléphone garde votre session et vos réglages jusqu’à la déconnexion ou la désinstallation.',
      ],
      [
        'Qui y a accès',
        'Les autres membres voient vos commentaires avec votre nom. Aucun e-mail n’est envoyé : les codes s’affichent dans le terminal du serveur.',
      ],
      [
        'Vos choix',
        'Vous pouvez à tout moment corriger votre profil, couper les notifications d’un club, le quitter ou supprimer votre compte dans l’application.',
      ],
    ],
  },
};

/**
 * Shown at /terms under the path of the privacy policy. The sentence on classes promises a freed
 * place to the first person waiting, so it has to stay in step with the booking rules.
 */
export const membershipTerms: Translated<LegalText> = {
  en: {
    title: 'Terms of membership',
    sections: [
      [
        'A demonstration',
        'These terms belong to a made-up club. They bind nobody, and no money changes hands.',
      ],
      [
        'Access',
        'Your membership and your access card are personal. They open the club during its opening hours.',
      ],
      [
        'Classes',
        'Book in the app, and cancel as soon as you know that you cannot come: your place goes to the first person on the waiting list.',
      ],
      [
        'Payment',
        'Fees are due in advance for each period. Invoices and open amounts are shown in your member area.',
      ],
      [
        'Health and safety',
        'Train within your limits, tell your coach about injuries, and put the weights back when you are done.',
      ],
    ],
  },
  fr: {
    title: 'Conditions d’abonnement',
    sections: [
      [
        'Une démonstration',
        'Ces conditions sont celles d’un club fictif. Elles n’engagent personne et aucun paiement n’a lieu.',
      ],
      [
        'Accès',
        'Votre abonnement et votre carte d’accès sont personnels. Ils ouvrent le club pendant ses horaires.',
      ],
      [
        'Cours',
        'Réservez dans l’application et annulez dès que vous avez un empêchement : votre place revient à la première personne en liste d’attente.',
      ],
      [
        'Paiement',
        'Chaque période est payable d’avance. Vos factures et les sommes dues figurent dans votre espace membre.',
      ],
      [
        'Santé et sécurité',
        'Respectez vos limites, signalez toute blessure à votre coach et rangez les poids après votre séance.',
      ],
    ],
  },
};
