/*
 * Holds the blog's sample articles as plain data in English and French, not yet tied to a club or
 * a date. `publish` in articles.ts picks one language, turns the age in days into a date and
 * builds the ids, while `articlesOf` decides how many drafts a club gets, counting from the top of
 * the array. The order of the array therefore matters twice: it is the order in which articles are
 * listed, and it decides which ones a smaller club has. Pictures inside the texts are built when
 * the module loads, above the array that reads them.
 */
import type { Translated } from '../../kit/language.ts';
import { figurePicture, type Icons, iconPicture } from '../../pictures/addresses.ts';
import type { Tint } from '../../pictures/tints.ts';

/**
 * The keys are shared with `authors` in articles.ts, which has one line for each key in both
 * languages, so a new category needs an entry there too. Readers get the label and not the key: a
 * draft marked 'club' goes out in a French club as category 'Vie du club' with author 'l’accueil'.
 * Changing a label is therefore visible in the answers, while renaming a key must be followed in
 * `authors` and in every draft that uses it.
 */
export const categories = {
  club: { en: 'Club life', fr: 'Vie du club' },
  training: { en: 'Training', fr: 'Entraînement' },
  food: { en: 'Food', fr: 'Alimentation' },
  events: { en: 'Events', fr: 'Événements' },
};

/** Text that begins with "@" is the club's own reply. */
type Comment = string;
/**
 * `publish` takes `comments` out and spreads the rest into the article, so a field added here
 * reaches the list and the single article without further code. `content` is Markdown in a
 * template literal: its lines start at the left margin because any indentation would become part
 * of the text, and a backtick or a dollar sign with a brace would need escaping. Comments are
 * matched to writers, ids and dates by their position, so both languages should hold the same
 * number in the same order, with the "@" replies in the same places.
 */
type Wording = { title: string; synopsis: string; content: string; comments?: Comment[] };

/**
 * A draft has an age instead of a date because one draft is published for many clubs, and several
 * times over in a large one. Fields left out have a meaning: no `picture` gives an article without
 * a file name, no `isPinned` gives no pinned date, and no `hasClosedComments` leaves commenting
 * open. The three are independent of each other, so a pinned article can be closed as well.
 */
export type ArticleDraft = {
  /**
   * Goes into the article's id together with the club and the round, and that id in turn feeds the
   * ids of the comments and seeds the draw of their writers. Renaming a key therefore changes all
   * of these at once. Keys must be unique in the array: two drafts with the same key would be
   * given the same id in the same round, and a lookup by id would stop at the first. Outside code
   * that calls `articleIdOf` has to pass exactly this text.
   */
  key: string;
  /**
   * Looked up twice by `publish`, once for the label and once for the author line. The type comes
   * from the keys of `categories`, so a misspelt category fails the type check instead of giving
   * an article without a label. For example, 'events' on the run club draft becomes 'Events' by
   * 'the crew' in English, and 'Événements' by 'l’équipe' in French.
   */
  category: keyof typeof categories;
  /**
   * The icons and the tint travel as a pair because `publish` takes them apart by position, icons
   * first. It adds the 16 to 9 shape itself, so a draft can't choose another. When the pair is
   * missing, as for 'lost-property', both parts are undefined, no picture is built and
   * `pictureFileName` stays undefined, which JSON leaves out of the answer.
   */
  picture?: [Icons, Tint];
  /**
   * The age in round 0; each further round adds 45 days, so 'sauna' comes out at 1, 46 and 91 days
   * and 'lost-property' at 41, 86 and 131. Nothing sorts the articles afterwards. The numbers must
   * rise down the array, and the last may exceed the first by less than 45, or a repeated article
   * would be newer than the one listed before it. Take care with 0: comments are dated after the
   * 09:30 publication, the fourth one 548 minutes later at 18:38, so today's article could show
   * comments from later in the day.
   */
  daysAgo: number;
  /**
   * Takes effect in round 0 alone, where the pinned date equals the publication date. Without that
   * limit a large club, which runs each draft twenty times, would have forty pinned articles
   * instead of two. Pinning doesn't move an article up the list; it keeps it in the answer when
   * the query asks for `isPinned=true`. A small club gets just the first draft, so its pinned list
   * depends on that draft having this flag.
   */
  isPinned?: boolean;
  /**
   * Turned round into `answerEnable`, so leaving it out means that members may comment. It stops
   * new comments with a refusal, but comments written in the draft would still be shown. The blog
   * test needs at least one draft with this flag, and a club with enough articles to reach it:
   * 'lost-property' is tenth, so a club that gets five articles never has it.
   */
  hasClosedComments?: boolean;
  /**
   * `inLanguage` picks one entry for the club, so all readers of a club see the same language
   * whatever their own. The ids don't depend on the choice, since they are built from the key and
   * the round. Numbers and facts are written out in each text, so a change such as new opening
   * hours has to be made in both.
   */
  wording: Translated<Wording>;
};

/**
 * Must stay above `articleDrafts`: the template literals there read it as soon as the array is
 * built, and a `const` read before its own line throws. One picture serves both languages, and
 * just the description in the square brackets is translated. The value lands between the round
 * brackets of a Markdown image, so it has to be an address that can stand there unescaped.
 */
const squat = figurePicture('goblet-squat', { tint: 'teal', aspect: 16 / 9 });
/**
 * Shows the first move of the 'desk' routine and takes the violet of that article's lead picture.
 * The shape is the same 16 to 9 that `publish` gives lead pictures, so pictures inside a text and
 * above it have equal proportions.
 */
const stretch = figurePicture('hip-flexor-stretch', { tint: 'violet', aspect: 16 / 9 });
/**
 * Drawn from icons instead of a figure, as it shows food: the banana stands for the table's
 * 15-minute row, bread and honey for the 45-minute one. If those rows change, the icons and both
 * descriptions have to follow. It is separate from the article's lead picture, which `publish`
 * builds from the draft's own icons.
 */
const snack = iconPicture(['banana', 'bread', 'honey-pot'], { tint: 'amber', aspect: 16 / 9 });

/** The newest first. */
export const articleDrafts: ArticleDraft[] = [
  {
    key: 'sauna',
    category: 'club',
    picture: [['person-in-steamy-room', 'droplet', 'herb'], 'teal'],
    daysAgo: 1,
    isPinned: true,
    wording: {
      en: {
        title: 'The sauna is back',
        synopsis: 'New benches, a new stove and a cold shower that is properly cold.',
        content: `Six weeks of drilling are over. Thank you for putting up with the dust: the sauna is open again, and it smells of fresh alder.

## What is new

- **Two tiers of benches**, with room for twelve
- A quieter stove that holds 85 °C all day
- A bucket shower next door, for the brave

## When to come

| Day | Hours |
| --- | --- |
| Weekdays | 7am to 9.30pm |
| Saturday | 9am to 7pm |
| Sunday | 9am to 5pm |

## Three house rules

1. Shower first, and sit on a towel.
2. Fifteen minutes is plenty. Cool down, drink, then go again.
3. Phones stay in the locker.

> If you are pregnant or have a heart condition, ask your doctor first.

It is included in every membership and there is *no need to book*.`,
        comments: [
          'Went in after circuits last night. Best sleep I have had in weeks.',
          'Any chance of a women-only hour?',
          '@Yes! Thursdays from 6 to 7pm, starting next week.',
          'Can confirm that the bucket is properly cold.',
        ],
      },
      fr: {
        title: 'Le sauna rouvre ses portes',
        synopsis: 'Des bancs neufs, un nouveau poêle et une douche vraiment froide.',
        content: `Six semaines de travaux, c’est fini. Merci d’avoir supporté la poussière : le sauna est rouvert et il sent bon l’aulne.

## Ce qui change

- **Deux niveaux de bancs**, pour douze personnes
- Un poêle plus silencieux, à 85 °C toute la journée
- Un seau d’eau froide à côté, pour les plus courageux

## Quand venir

| Jour | Horaires |
| --- | --- |
| En semaine | 7h à 21h30 |
| Samedi | 9h à 19h |
| Dimanche | 9h à 17h |

## Trois règles

1. Une douche avant, une serviette dessous.
2. Quinze minutes suffisent. Rafraîchissez-vous, buvez, recommencez.
3. Le téléphone reste au vestiaire.

> En cas de grossesse ou de problème cardiaque, demandez l’avis de votre médecin.

L’accès est compris dans tous les abonnements, *sans réservation*.`,
        comments: [
          'Testé hier après le circuit. Je n’avais pas aussi bien dormi depuis longtemps.',
          'Un créneau réservé aux femmes est-il prévu ?',
          '@Oui ! Le jeudi de 18h à 19h, dès la semaine prochaine.',
          'Je confirme : le seau est vraiment froid.',
        ],
      },
    },
  },
  {
    key: 'squat',
    category: 'training',
    picture: [['person-lifting-weights', 'flexed-biceps', 'light-bulb'], 'coral'],
    daysAgo: 2,
    wording: {
      en: {
        title: 'Four cues for a better squat',
        synopsis: 'What our coaches say most often by the racks, in the order in which it helps.',
        content: `Nobody needs a perfect squat. You need one that feels the same on the tenth rep as on the first. Pick one cue a session and leave the rest alone.

## Start with a kettlebell

Holding the weight in front keeps you upright without thinking about it.

![A goblet squat](${squat})

1. **Find three points.** Heel, big toe and little toe stay on the floor.
2. **Breathe into your belt.** Fill up at the top, let go on the way up.
3. **Knees follow toes.** They may travel forward; they should not fall inward.
4. **Own the way down.** Count two seconds, then stand up briskly.

## How heavy?

Three sets of eight, with two good reps left in you. When that feels easy twice in a row, add 2 kg.

> Film one set from the side and show it to any coach on the floor. We like being asked.`,
        comments: [
          'The three points sorted out my wobbly left knee in one session.',
          'My heels always lift. Shoes or ankles?',
          '@Often both. Put a small plate under each heel for now and come and find us.',
        ],
      },
      fr: {
        title: 'Quatre repères pour un meilleur squat',
        synopsis: 'Ce que nos coachs répètent le plus près des racks, dans le bon ordre.',
        content: `Inutile de viser le squat parfait : il en faut un qui soit le même à la dixième répétition qu’à la première. Choisissez un repère par séance.

## Commencez avec un kettlebell

La charge tenue devant vous garde le buste droit sans y penser.

![Un goblet squat](${squat})

1. **Trois appuis.** Talon, gros orteil et petit orteil restent au sol.
2. **Respirez dans la ceinture.** Inspirez en haut, soufflez en remontant.
3. **Les genoux suivent les pieds.** Ils peuvent avancer, pas rentrer.
4. **Maîtrisez la descente.** Deux secondes, puis remontez franchement.

## Quelle charge ?

Trois séries de huit, avec deux répétitions en réserve. Facile deux fois de suite ? Ajoutez 2 kg.

> Filmez une série de profil et montrez-la à un coach. Nous aimons qu’on nous le demande.`,
        comments: [
          'Les trois appuis ont réglé mon genou gauche en une séance.',
          'Mes talons décollent toujours. Chaussures ou chevilles ?',
          '@Souvent les deux. Glissez un petit disque sous chaque talon et venez nous voir.',
        ],
      },
    },
  },
  {
    key: 'run',
    category: 'events',
    picture: [['running-shoe', 'sunrise', 'croissant'], 'sky'],
    daysAgo: 4,
    isPinned: true,
    wording: {
      en: {
        title: 'Saturday run club: 5 km and a coffee',
        synopsis: 'Three paces along the water, and nobody finishes alone.',
        content: `Every Saturday we leave from the front door at **9.15am**. The route is flat, follows the water and ends at the coffee machine.

## Choose your group

- **Walk and run:** two minutes of each, about 45 minutes
- **Chatting pace:** 6:30 a kilometre
- **Brisk:** 5:15 a kilometre, with a faster last one

A coach stays at the back of each group. Bags can wait behind reception, and friends who are not members are welcome.

We go in the rain, but not on ice. Afterwards there is a stretch class: see the [timetable](com.vireloft://planning).`,
        comments: ['First 5 km without stopping last week. Thank you, back markers!'],
      },
      fr: {
        title: 'Le samedi, 5 km et un café',
        synopsis: 'Trois allures le long de l’eau, et personne ne finit seul.',
        content: `Chaque samedi, départ devant le club à **9h15**. Le parcours est plat, suit les quais et se termine à la machine à café.

## Choisissez votre groupe

- **Marche et course :** deux minutes de chaque, environ 45 minutes
- **Allure bavardage :** 6 min 30 au kilomètre
- **Soutenu :** 5 min 15, dernier kilomètre plus vif

Un coach ferme chaque groupe. Les sacs restent à l’accueil et vos amis sont les bienvenus.

Nous sortons sous la pluie, pas sur le verglas. Un cours d’étirements suit : voir le [planning](com.vireloft://planning).`,
        comments: ['Mes premiers 5 km sans m’arrêter samedi dernier. Merci aux serre-files !'],
      },
    },
  },
  {
    key: 'snack',
    category: 'food',
    picture: [['bowl-with-spoon', 'banana', 'alarm-clock'], 'amber'],
    daysAgo: 6,
    wording: {
      en: {
        title: 'What to eat before an early class',
        synopsis: 'Something small, something plain, and the real breakfast afterwards.',
        content: `At half past six your stomach is still asleep. Give it little to do.

## By the clock

| Time to go | Try |
| --- | --- |
| 15 minutes | Half a banana |
| 45 minutes | Toast with honey |
| 2 hours | Porridge and yoghurt |

![Banana, bread and honey](${snack})

Drink a large glass of water when you get up. If you feel fine on nothing at all, that works too for anything under an hour.

## Afterwards

Aim for a palm of protein: two eggs, a pot of skyr, or beans on toast.`,
        comments: [
          'Two dates and an espresso. Never fails.',
          'Learned the porridge one the hard way.',
        ],
      },
      fr: {
        title: 'Que manger avant un cours matinal ?',
        synopsis: 'Peu, simple, et le vrai petit-déjeuner après.',
        content: `À six heures et demie, l’estomac dort encore. Donnez-lui peu de travail.

## Selon l’heure

| Délai | À essayer |
| --- | --- |
| 15 minutes | Une demi-banane |
| 45 minutes | Une tartine de miel |
| 2 heures | Porridge et yaourt |

![Banane, pain et miel](${snack})

Buvez un grand verre d’eau au lever. Si vous êtes bien à jeun, cela convient aussi pour moins d’une heure d’effort.

## Et après

Visez une paume de protéines : deux œufs, un skyr ou du fromage blanc.`,
        comments: [
          'Deux dattes et un expresso. Infaillible.',
          'Le porridge, je l’ai appris à mes dépens.',
        ],
      },
    },
  },
  {
    key: 'desk',
    category: 'training',
    picture: [['person-in-lotus-position', 'laptop', 'hourglass-done'], 'violet'],
    daysAgo: 9,
    wording: {
      en: {
        title: 'Six minutes to undo a desk day',
        synopsis: 'Three moves, no kit, and you can keep your work clothes on.',
        content: `Sitting is not the enemy; staying still is. Do this once a day, breathing slowly.

## The routine

1. **Kneeling hip stretch**, a minute a side. Tuck the tailbone under before you lean.
2. **Doorway chest opener**, a minute a side, elbow at shoulder height.
3. **Cat and cow**, two minutes, as slowly as you can bear.

![The kneeling hip stretch](${stretch})

A stretch should feel like a good yawn. If it pinches or tingles, ease off.`,
      },
      fr: {
        title: 'Six minutes pour oublier le bureau',
        synopsis: 'Trois mouvements, sans matériel et sans se changer.',
        content: `Le problème n’est pas d’être assis, mais de rester immobile. Une fois par jour, en respirant lentement.

## La routine

1. **Fente à genou**, une minute par côté. Rentrez le bassin avant d’avancer.
2. **Ouverture des épaules** dans une porte, une minute par côté.
3. **Dos rond, dos creux**, deux minutes, le plus lentement possible.

![La fente à genou](${stretch})

Un étirement doit ressembler à un bon bâillement. Si ça pince, relâchez.`,
      },
    },
  },
  {
    key: 'rowing',
    category: 'events',
    picture: [['person-rowing-boat', 'trophy', 'water-wave'], 'indigo'],
    daysAgo: 13,
    wording: {
      en: {
        title: 'A million metres, together',
        synopsis: 'Every stroke on the rowers this month counts for the food bank.',
        content: `If the club rows **1,000 km** by the end of the month, we give the food bank a pound for every one of them.

## How to join in

1. Row any distance. A warm-up counts.
2. Write it on the board by the water fountain.
3. Come back and do it again.

New to it? Legs, body, arms on the way out; arms, body, legs on the way in. Set the damper to 4, whatever your neighbour does.`,
        comments: [
          '12 km so far. My hands would like a word.',
          '@412 km on the board this morning. Keep going!',
        ],
      },
      fr: {
        title: 'Un million de mètres, ensemble',
        synopsis: 'Ce mois-ci, chaque coup de rame compte pour la banque alimentaire.',
        content: `Si le club rame **1 000 km** d’ici la fin du mois, nous versons un euro par kilomètre à la banque alimentaire.

## Pour participer

1. Ramez la distance de votre choix. L’échauffement compte.
2. Notez-la au tableau, près de la fontaine.
3. Revenez et recommencez.

Vous débutez ? Jambes, buste, bras à l’aller ; bras, buste, jambes au retour. Réglez le volet sur 4, quoi que fasse votre voisin.`,
        comments: [
          '12 km pour l’instant. Mes mains protestent.',
          '@412 km au tableau ce matin. On continue !',
        ],
      },
    },
  },
  {
    key: 'rest',
    category: 'training',
    picture: [['crescent-moon', 'zzz', 'teacup-without-handle'], 'slate'],
    daysAgo: 18,
    wording: {
      en: {
        title: 'Rest days are training days',
        synopsis: 'How to tell ordinary stiffness from a body that needs a break.',
        content: `A workout only asks the question. You get stronger in the two days after it.

## Go ahead when

- the stiffness eases once you are warm
- both sides feel about the same

## Take the day off when

- the pain is sharp, or sits in a joint
- you have slept badly three nights running
- the warm-up weight feels like the working one

A day off can still be a walk, a swim or ten minutes on the foam roller.`,
        comments: ['Needed to read this today.'],
      },
      fr: {
        title: 'Le repos fait partie du programme',
        synopsis: 'Simples courbatures ou vrai besoin de pause : faire la différence.',
        content: `La séance pose la question ; le corps y répond dans les deux jours qui suivent.

## Allez-y si

- la raideur passe à l’échauffement
- les deux côtés se ressemblent

## Reposez-vous si

- la douleur est vive ou logée dans une articulation
- vous dormez mal depuis trois nuits
- la charge d’échauffement paraît déjà lourde

Un jour de repos peut rester une marche, quelques longueurs ou dix minutes de rouleau.`,
        comments: ['J’avais besoin de lire ça aujourd’hui.'],
      },
    },
  },
  {
    key: 'protein',
    category: 'food',
    picture: [['cooking', 'beans', 'cheese-wedge'], 'lime'],
    daysAgo: 24,
    wording: {
      en: {
        title: 'Enough protein, without the powder',
        synopsis: 'Twenty grams at each meal is easier than it sounds.',
        content: `If you train a few times a week, about 1.4 g for each kilo you weigh covers the day. Spread it over your meals.

## Twenty grams looks like

- three eggs
- a large pot of skyr
- a small tin of tuna
- half a block of firm tofu
- a generous bowl of lentils

Powder is handy, not magic. Most people only need to mend **breakfast**.`,
      },
      fr: {
        title: 'Assez de protéines, sans poudre',
        synopsis: 'Vingt grammes par repas, c’est plus simple qu’il n’y paraît.',
        content: `Avec quelques séances par semaine, environ 1,4 g par kilo de poids couvre la journée. Répartissez-les entre les repas.

## Vingt grammes, c’est

- trois œufs
- un grand pot de skyr
- une petite boîte de thon
- un demi-bloc de tofu ferme
- un bon bol de lentilles

La poudre est pratique, pas magique. Le plus souvent, il suffit de revoir le **petit-déjeuner**.`,
      },
    },
  },
  {
    key: 'intervals',
    category: 'training',
    picture: [['person-biking', 'stopwatch', 'high-voltage'], 'rose'],
    daysAgo: 33,
    wording: {
      en: {
        title: 'Only twenty minutes? Take the bike',
        synopsis: 'A lunchtime session that leaves time for lunch.',
        content: `## The session

1. Five easy minutes.
2. Eight rounds of **30 seconds hard**, 60 seconds gentle.
3. Three minutes to get your breath back.

Hard means that you could say three words, not a sentence. The last round should be as fast as the first, so start a little below what you fancy. Twice a week is enough.`,
      },
      fr: {
        title: 'Vingt minutes ? Prenez le vélo',
        synopsis: 'Une séance de midi qui laisse le temps de déjeuner.',
        content: `## La séance

1. Cinq minutes faciles.
2. Huit fois **30 secondes fort**, 60 secondes doucement.
3. Trois minutes pour reprendre son souffle.

Fort, c’est pouvoir dire trois mots, pas une phrase. Le dernier tour doit valoir le premier : partez un peu en dessous. Deux fois par semaine suffisent.`,
      },
    },
  },
  {
    key: 'lost-property',
    category: 'club',
    daysAgo: 41,
    hasClosedComments: true,
    wording: {
      en: {
        title: 'Is one of these bottles yours?',
        synopsis: 'Lost property is kept at reception for a month.',
        content: `We are looking after 23 bottles, nine padlocks and one left shoe. Ask at reception if something is missing.

After a month, clothes are washed and go to charity. Keys and jewellery stay in the safe for a year.`,
      },
      fr: {
        title: 'Une de ces gourdes est à vous ?',
        synopsis: 'Les objets trouvés restent un mois à l’accueil.',
        content: `Nous hébergeons 23 gourdes, neuf cadenas et une chaussure gauche. Passez à l’accueil s’il vous manque quelque chose.

Après un mois, les vêtements sont lavés puis donnés. Clés et bijoux restent un an au coffre.`,
      },
    },
  },
];
