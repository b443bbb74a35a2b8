/*
 * Holds news items in English and French, in three lists that differ by the `screen` they are for:
 * updates, notifications and the thanks after a message of kindness. The lists are joined at the
 * end into `newsArticles`, the only export. Updates carry an age in `hoursAgo` instead of a date,
 * and mostly `categories`; the other two lists have neither. The thanks also depend on the symptom
 * tracker's action id, from which their condition and the number in their text are built. Both
 * languages of an item sit side by side, so a change to one text usually calls for the same change
 * in the other.
 */
import { selfCheckConstants } from '../appConstants';
import type { Article } from './articles';

/**
 * More updates than those in `articles`. A person in Grand Lakes gets 25 of both lists together,
 * which fill three pages.
 */
const updates: Article[] = [
  {
    name: 'update-evening-line',
    screen: 'updates',
    link: '/resources/ab96eb47-531b-4287-9543-c6f8592cf369',
    hoursAgo: 30,
    categories: ['advice'],
    priority: 'urgent',
    en: {
      title: 'Long waits on the health line tonight',
      content: 'Stay on the line: calls are answered in order. In an emergency, call 9-1-1.',
    },
    fr: {
      title: 'Longue attente ce soir à la ligne santé',
      content:
        'Restez en ligne : les appels sont pris dans l’ordre. En cas d’urgence, appelez le 9-1-1.',
    },
  },
  {
    name: 'update-breathing',
    screen: 'updates',
    link: '/resources/breathing',
    hoursAgo: 49,
    categories: ['advice'],
    en: {
      title: 'New: a one-minute breathing exercise',
      content: 'Follow a film or a few chimes when worry takes over.',
    },
    fr: {
      title: 'Nouveau : un exercice de respiration d’une minute',
      content: 'Suivez une vidéo ou quelques notes quand l’inquiétude prend le dessus.',
    },
  },
  {
    name: 'update-thank-you-nurses',
    screen: 'updates',
    link: 'https://twitter.com/',
    hoursAgo: 60,
    categories: ['community'],
    en: {
      title: 'Thank you to our night shifts',
      content: 'To every nurse, orderly and cleaner who worked last night: thank you.',
    },
    fr: {
      title: 'Merci aux équipes de nuit',
      content: 'À tout le personnel soignant et d’entretien qui a travaillé cette nuit : merci.',
    },
  },
  {
    name: 'update-border',
    screen: 'updates',
    link: 'https://travel.velmora.example/advisories',
    hoursAgo: 85,
    categories: ['travel'],
    en: {
      title: 'Travel advisories have been revised',
      content:
        'Read the advisory for your destination before you book, and again before you leave.',
    },
    fr: {
      title: 'Les avis aux voyageurs ont été révisés',
      content: 'Lisez l’avis sur votre destination avant de réserver, puis avant de partir.',
    },
  },
  {
    name: 'update-second-dose',
    screen: 'updates',
    link: '/vaccines/appointments',
    hoursAgo: 98,
    categories: ['vaccines'],
    en: {
      title: 'Is your second dose due?',
      content: 'Bring the record of your first dose to your appointment.',
    },
    fr: {
      title: 'Est-ce le moment de votre deuxième dose?',
      content: 'Apportez la preuve de votre première dose à votre rendez-vous.',
    },
  },
  {
    name: 'update-statistics',
    screen: 'updates',
    link: '/stats',
    hoursAgo: 120,
    isAnonymous: true,
    en: {
      title: 'Weekly figures are in',
      content: 'See how cases and vaccinations have changed in your region.',
    },
    fr: {
      title: 'Les chiffres de la semaine sont arrivés',
      content: 'Voyez l’évolution des cas et de la vaccination dans votre région.',
    },
  },
  {
    name: 'update-windows',
    screen: 'updates',
    link: '/resources/fresh-air',
    hoursAgo: 145,
    categories: ['advice'],
    en: {
      title: 'Open a window, even in winter',
      content: 'A few minutes of fresh air every hour make a shared room safer.',
    },
    fr: {
      title: 'Ouvrez une fenêtre, même en hiver',
      content: 'Quelques minutes d’air frais par heure rendent une pièce commune plus sûre.',
    },
  },
  {
    name: 'update-kindness',
    screen: 'updates',
    link: '/kindness',
    hoursAgo: 190,
    categories: ['community'],
    en: {
      title: 'Seen something kind lately?',
      content: 'Tell the whole country on the Wall of Kindness.',
    },
    fr: {
      title: 'Témoin d’un beau geste?',
      content: 'Racontez-le à tout le pays sur le Mur de la bienveillance.',
    },
  },
  {
    name: 'update-mask-fit',
    screen: 'updates',
    link: '/resources/8369ce23-fc4e-4061-9c9a-92d4c2da0ce0',
    hoursAgo: 215,
    categories: ['advice'],
    en: {
      title: 'A mask works best when it fits',
      content: 'It should cover nose, mouth and chin, without gaps at the sides.',
    },
    fr: {
      title: 'Un masque bien ajusté protège mieux',
      content: 'Il doit couvrir le nez, la bouche et le menton, sans espace sur les côtés.',
    },
  },
  {
    name: 'update-mobile-clinics',
    screen: 'updates',
    link: '/vaccines/appointments/locations',
    hoursAgo: 240,
    categories: ['vaccines'],
    en: {
      title: 'Mobile clinics visit smaller towns',
      content: 'Look up the clinic nearest to you with your postal code.',
    },
    fr: {
      title: 'Des cliniques mobiles dans les petites villes',
      content: 'Trouvez la clinique la plus proche grâce à votre code postal.',
    },
  },
  {
    name: 'update-scams',
    screen: 'updates',
    link: '/vaccines/faq',
    hoursAgo: 265,
    categories: ['vaccines'],
    en: {
      title: 'Nobody may charge you for a vaccine',
      content: 'Hang up on callers who ask for a card number to book your dose.',
    },
    fr: {
      title: 'Personne ne peut vous faire payer un vaccin',
      content: 'Raccrochez si l’on vous demande un numéro de carte pour réserver une dose.',
    },
  },
  {
    name: 'update-trains',
    screen: 'updates',
    link: '/resources/8369ce23-fc4e-4061-9c9a-92d4c2da0ce0',
    hoursAgo: 290,
    categories: ['travel'],
    en: {
      title: 'Taking the train or the bus',
      content: 'Travel outside the rush hour if you can, and carry a spare mask.',
    },
    fr: {
      title: 'Prendre le train ou l’autobus',
      content: 'Évitez l’heure de pointe si possible et emportez un masque de rechange.',
    },
  },
  {
    name: 'update-symptoms',
    screen: 'updates',
    link: '/resources/symptoms',
    hoursAgo: 315,
    categories: ['advice'],
    en: {
      title: 'A sore throat counts too',
      content: 'Mild symptoms are still a reason to stay home and do the self-assessment.',
    },
    fr: {
      title: 'Un mal de gorge compte aussi',
      content:
        'Même légers, des symptômes justifient de rester à la maison et de faire l’autoévaluation.',
    },
  },
  {
    name: 'update-sore-arm',
    screen: 'updates',
    link: '/resources/vaccines',
    hoursAgo: 340,
    categories: ['vaccines'],
    en: {
      title: 'A sore arm after your dose is common',
      content: 'It usually passes within two days. A cool, damp cloth helps.',
    },
    fr: {
      title: 'Un bras sensible après la dose, c’est courant',
      content: 'Cela passe en général en deux jours. Un linge frais et humide soulage.',
    },
  },
  {
    name: 'update-neighbours',
    screen: 'updates',
    link: '/resources/calm-mind',
    hoursAgo: 365,
    categories: ['community'],
    en: {
      title: 'Check on a neighbour who lives alone',
      content: 'A short call can be the best part of somebody’s day.',
    },
    fr: {
      title: 'Prenez des nouvelles d’un voisin qui vit seul',
      content: 'Un bref appel peut être le meilleur moment de sa journée.',
    },
  },
  {
    name: 'update-hands',
    screen: 'updates',
    link: '/resources/clean-hands',
    hoursAgo: 390,
    categories: ['advice'],
    en: {
      title: 'Twenty seconds with soap',
      content: 'Wash your hands when you come home and before you eat.',
    },
    fr: {
      title: 'Vingt secondes avec du savon',
      content: 'Lavez-vous les mains en rentrant et avant de manger.',
    },
  },
  {
    name: 'update-coming-home',
    screen: 'updates',
    link: '/selfcheck',
    hoursAgo: 420,
    categories: ['travel'],
    en: { title: 'Back from a trip?', content: 'Watch for symptoms in the days after you return.' },
    fr: {
      title: 'De retour de voyage?',
      content: 'Surveillez vos symptômes dans les jours qui suivent votre retour.',
    },
  },
  {
    name: 'update-appointments',
    screen: 'updates',
    link: '/resources/ab96eb47-531b-4287-9543-c6f8592cf369',
    hoursAgo: 460,
    categories: ['advice'],
    en: {
      title: 'Keep your other medical appointments',
      content: 'Clinics are open, and many visits can take place by phone.',
    },
    fr: {
      title: 'Gardez vos autres rendez-vous médicaux',
      content: 'Les cliniques sont ouvertes, et bien des consultations se font par téléphone.',
    },
  },
  {
    name: 'update-pregnancy',
    screen: 'updates',
    link: '/vaccines/faq',
    hoursAgo: 500,
    categories: ['vaccines'],
    en: {
      title: 'Pregnant and wondering about the vaccine?',
      content: 'Your midwife or doctor can go through your questions with you.',
    },
    fr: {
      title: 'Enceinte et des questions sur le vaccin?',
      content: 'Votre sage-femme ou votre médecin peut y répondre avec vous.',
    },
  },
  {
    name: 'update-school',
    screen: 'updates',
    link: '/resources/stay-home',
    hoursAgo: 540,
    categories: ['advice'],
    en: {
      title: 'When to keep a child home from school',
      content: 'A child with a fever or a new cough should stay home and rest.',
    },
    fr: {
      title: 'Quand garder un enfant à la maison',
      content:
        'Un enfant qui a de la fièvre ou une nouvelle toux devrait rester à la maison et se reposer.',
    },
  },
  {
    name: 'update-remote',
    screen: 'updates',
    link: '/resources/8369ce23-fc4e-4061-9c9a-92d4c2da0ce0',
    hoursAgo: 580,
    categories: ['travel'],
    en: {
      title: 'Visiting a remote community',
      content: 'Small health centres fill up quickly. Ask before you go.',
    },
    fr: {
      title: 'Visiter une communauté éloignée',
      content: 'Les petits centres de santé sont vite débordés. Renseignez-vous avant de partir.',
    },
  },
  {
    name: 'update-daily-check-in',
    screen: 'updates',
    link: '/selfcheck',
    hoursAgo: 620,
    categories: ['advice'],
    en: { title: 'One minute a day', content: 'A daily check-in helps you notice changes early.' },
    fr: {
      title: 'Une minute par jour',
      content: 'Un suivi quotidien aide à remarquer tôt les changements.',
    },
  },
  {
    name: 'update-app-launch',
    screen: 'updates',
    link: '/home',
    hoursAgo: 1100,
    categories: ['community'],
    en: {
      title: 'The app now speaks French and English',
      content: 'Choose your language in the settings.',
    },
    fr: {
      title: 'L’application parle français et anglais',
      content: 'Choisissez votre langue dans les paramètres.',
    },
  },
  {
    name: 'update-spring-campaign',
    screen: 'updates',
    link: '/vaccines',
    hoursAgo: 40,
    categories: ['vaccines'],
    status: 'draft',
    en: {
      title: 'Booking opens soon for the next age group',
      content: 'The dates will follow once the regions have confirmed them.',
    },
    fr: {
      title: 'Bientôt des rendez-vous pour le prochain groupe d’âge',
      content: 'Les dates suivront dès que les régions les auront confirmées.',
    },
  },
];

/**
 * Notifications have no `hoursAgo` or `categories`, unlike the updates above, but they do have a
 * `picture`. A `link` is optional: the travel notification leads to the advisories, while the
 * thanks lead nowhere. The asterisks in the travel text are Markdown for bold type; keep the pairs
 * complete in both languages when editing it.
 */
const notifications: Article[] = [
  {
    name: 'notification-travel',
    screen: 'notification',
    link: 'https://travel.velmora.example/advisories',
    picture: 'mask',
    en: {
      title: 'Planning a trip?',
      content: 'Read the **latest advisory** for your destination.',
    },
    fr: { title: 'Un voyage en vue?', content: 'Lisez le **dernier avis** sur votre destination.' },
  },
  {
    name: 'notification-thanks',
    screen: 'notification',
    picture: 'kind-words',
    en: { title: 'Thank you for doing your part', content: 'Every careful day protects somebody.' },
    fr: {
      title: 'Merci de faire votre part',
      content: 'Chaque journée de prudence protège quelqu’un.',
    },
  },
];

/**
 * Path to the total of completed symptom trackers. It is built from the same constant that
 * `planDefinitions` uses as the tracker's action id, so the two stay in step if the id changes.
 * The path is used in two ways below: bare, in the `audience` condition, and wrapped as a
 * placeholder in the texts. In the placeholder the backslash keeps the outer dollar sign and brace
 * as plain text, and only the inner expression is filled in here. With an action id of `x`, the
 * condition would read `action.x.completed.total>0` and the placeholder would hold
 * `action.x.completed.total` between its braces.
 */
const checkIns = `action.${selfCheckConstants.SYMPTOM_TRACKER_ACTION_ID}.completed.total`;
/** The app replaces this placeholder by the number of the person's check-ins. */
const checkInCount = `\${${checkIns}}`;

/**
 * Two items for the same screen. The first has no condition and so suits everybody; the second is
 * meant for people who have used the symptom tracker, and is marked urgent. Its condition is `>0`,
 * so a total of 0 does not meet it and a total of 1 does. That matters for the text, which quotes
 * the number of check-ins and would read oddly with none. The first item must stay without an
 * `audience`, or people with no check-ins would have no thanks written for them.
 */
const kindnessThanks: Article[] = [
  {
    name: 'kindness-thanks',
    screen: 'kindness:complete',
    picture: 'kind-words',
    en: { title: 'Thank you for sharing', content: 'Your words may brighten somebody’s day.' },
    fr: {
      title: 'Merci de votre message',
      content: 'Vos mots illumineront peut-être la journée de quelqu’un.',
    },
  },
  {
    name: 'kindness-thanks-regular',
    screen: 'kindness:complete',
    picture: 'calm-mind',
    priority: 'urgent',
    audience: `${checkIns}>0`,
    en: {
      title: 'Thank you for caring, every day',
      content: `You look after others and yourself. Your check-ins so far: ${checkInCount}.`,
    },
    fr: {
      title: 'Merci de votre attention, jour après jour',
      content: `Vous prenez soin des autres et de vous. Vos suivis à ce jour : ${checkInCount}.`,
    },
  },
];

/**
 * Joins the lists in the order they are written, without sorting or filtering. The updates are
 * therefore not strictly from new to old: the spring campaign, 40 hours old, comes after the app
 * launch at 1100 hours. That campaign is also in the array although its `status` is `draft`, so
 * code that reads the array has to look at `status` and `hoursAgo` itself rather than rely on
 * position. The items are the same objects as in the lists above, not copies.
 */
export const newsArticles: Article[] = [...updates, ...notifications, ...kindnessThanks];
