/*
 * Holds the editorial texts of the sample feed in English and French, written by hand in one list
 * for each screen and joined in `articles`. What an article leaves out has a meaning: no region
 * means the whole country, no age means just published. Ages are given in hours and not as dates,
 * so the content does not grow old with the code. Both languages sit in the same article and share
 * its link, picture, region and age, so a change to one of these applies to both.
 */
import { type FeedItem, selfCheckConstants } from '../appConstants';
import type { CategoryName } from './categories';
import type { Locale } from './text';

/** One piece of editorial content, as its editors keep it. */
export type Article = {
  /**
   * Identifies the article within the code and is not a text for readers. The names differ across
   * all five lists, and apart from one they start with the kind of article, such as 'home-' or
   * 'status-'. The exception is an id that the app itself knows, so that name must stay exactly as
   * it is.
   */
  name: string;
  /**
   * The value by which a feed request selects its items, as in `/feed/feed-items?screen=home`. The
   * lists below use 'home', 'alert', 'updates', 'status' and 'notification'. The type is a plain
   * string, so a misspelled screen still compiles, and the article then does not turn up where it
   * is expected.
   */
  screen: string;
  /** If absent, the article is for the whole country. */
  region?: string;
  /**
   * Taken from the app's own feed type, so a value that the app does not know fails to compile.
   * The articles here use 'critical', 'urgent', 'normal' and 'low', and most of them leave it out.
   */
  priority?: FeedItem['priority'];
  /**
   * A path within the app, without a host. After '/resources/' comes the id of a library page, and
   * a test asks the back end for each of these: '/resources/clean-hands' needs a composition with
   * the id 'clean-hands'. Add that page together with a new link, or the test fails. The test does
   * not look at links to other screens, such as '/vaccines/faq' or '/resources' alone, so check
   * those by hand.
   */
  link?: string;
  /**
   * A bare name without folder or extension. Articles may share a picture: both testing articles
   * use 'testing', and the three status reports use 'trends'.
   */
  picture?: string;
  /** Age of the article. If absent, the article always counts as just published. */
  hoursAgo?: number;
  /**
   * Set on every article in `updates` and on none in the other lists. An article can be in several
   * categories, as the one about travel is in 'travel' and 'advice'.
   */
  categories?: CategoryName[];
  /** Comma-separated tags. If absent, the article is for everyone. */
  audience?: string;
  /**
   * Leave this out to publish the article. The feed returns drafts only to a request with
   * `includeDraftContent=true`. No article below is a draft, so the tests bring their own.
   */
  status?: 'draft';
  /** Published without an author. */
  isAnonymous?: boolean;
} & Record<Locale, { title: string; content: string; pictureText?: string }>;

/**
 * Ten articles for the whole country come first, then three for VM-EV and two for VM-GL. The order
 * in this list is not the order of age: 'home-kind-words' is 130 hours old and stands before
 * 'home-clean-hands' with 75. To make an article newer or older, change `hoursAgo`, not its place.
 * The regional ones are between 20 and 28 hours old, so they are among the newest on their screen.
 * Topics that differ by region, such as testing, have one article for each region, with its own
 * link.
 */
const home: Article[] = [
  {
    name: 'home-urgent-signs',
    screen: 'home',
    priority: 'critical',
    link: '/r/composition/symptoms',
    picture: 'urgent-signs',
    hoursAgo: 24,
    en: {
      title: 'Know when to call 9-1-1',
      content: 'Great trouble breathing, strong chest pain or new confusion can’t wait.',
    },
    fr: {
      title: 'Quand appeler le 9-1-1',
      content:
        'Une grande difficulté à respirer, une forte douleur à la poitrine ou une confusion soudaine n’attendent pas.',
    },
  },
  {
    name: 'home-feeling-sick',
    screen: 'home',
    priority: 'urgent',
    link: '/selfcheck',
    picture: 'stay-home',
    hoursAgo: 30,
    en: {
      title: 'Feeling sick? Check your symptoms',
      content: 'A few questions tell you what to do next. Stay home until you know.',
    },
    fr: {
      title: 'Vous vous sentez malade? Vérifiez vos symptômes',
      content: 'Quelques questions vous disent quoi faire. Restez à la maison en attendant.',
    },
  },
  {
    name: 'home-your-status',
    screen: 'home',
    link: '/yourstatus',
    picture: 'your-status',
    hoursAgo: 40,
    en: {
      title: 'Check in before you go to work',
      content: 'Does your organization ask for your status? Four questions give it to you.',
    },
    fr: {
      title: 'Faites votre bilan avant d’aller au travail',
      content: 'Votre organisation veut connaître votre état? Quatre questions suffisent.',
    },
  },
  {
    name: 'home-vaccine-for-someone-else',
    screen: 'home',
    link: selfCheckConstants.VACCINE_SCREENING_OTHER_URL,
    picture: 'helping-someone',
    hoursAgo: 46,
    en: {
      title: 'Help someone find out when they can get a vaccine',
      content: 'Answer for a parent or a neighbour. Your own results stay as they are.',
    },
    fr: {
      title: 'Aidez un proche à savoir quand se faire vacciner',
      content: 'Répondez pour un parent ou un voisin. Vos propres résultats ne changent pas.',
    },
  },
  {
    name: 'home-vaccines',
    screen: 'home',
    link: '/vaccines',
    picture: 'vaccine',
    hoursAgo: 52,
    en: {
      title: 'Stay up to date with your vaccines',
      content: 'See who can get a dose now, and find a clinic near you.',
    },
    fr: {
      title: 'Gardez vos vaccins à jour',
      content: 'Voyez qui peut recevoir une dose et trouvez une clinique près de chez vous.',
    },
  },
  {
    // The app recognises this item by its name, and links it to the trends of the person's region.
    name: 'bb64e3a1-292a-4b8f-bb57-1f20ff1bed27',
    screen: 'home',
    picture: 'trends',
    hoursAgo: 60,
    en: {
      title: 'COVID-19 trends in your area',
      content: 'See whether there is more of it around you than last week, or less.',
    },
    fr: {
      title: 'La COVID-19 dans votre région',
      content: 'Voyez si elle circule plus ou moins que la semaine dernière.',
    },
  },
  {
    name: 'home-kind-words',
    screen: 'home',
    priority: 'low',
    link: '/kindness',
    picture: 'kind-words',
    hoursAgo: 130,
    en: {
      title: 'A kind word goes a long way',
      content: 'Read what people across Velmora wish each other, and add your own.',
    },
    fr: {
      title: 'Un mot gentil fait du bien',
      content: 'Lisez ce que les gens de partout en Velmora se souhaitent, et ajoutez votre mot.',
    },
  },
  {
    name: 'home-clean-hands',
    screen: 'home',
    link: '/resources/clean-hands',
    picture: 'clean-hands',
    hoursAgo: 75,
    en: {
      title: 'Clean hands, healthy you',
      content: 'Twenty seconds with soap and water. See how to do it well.',
    },
    fr: {
      title: 'Des mains propres, une meilleure santé',
      content: 'Vingt secondes avec de l’eau et du savon. Voyez comment bien faire.',
    },
  },
  {
    name: 'home-fresh-air',
    screen: 'home',
    link: '/resources/fresh-air',
    picture: 'fresh-air',
    hoursAgo: 100,
    en: {
      title: 'Let fresh air in',
      content: 'A few minutes with the windows open make any visit safer.',
    },
    fr: {
      title: 'Faites entrer l’air frais',
      content: 'Quelques minutes, fenêtres ouvertes, rendent toute visite plus sûre.',
    },
  },
  {
    name: 'home-calm-mind',
    screen: 'home',
    priority: 'low',
    link: '/resources/calm-mind',
    picture: 'calm-mind',
    hoursAgo: 122,
    en: {
      title: 'Look after your mind',
      content: 'It is normal to worry. Small things help when it gets too much.',
    },
    fr: {
      title: 'Prenez soin de votre moral',
      content: 'Il est normal de s’inquiéter. De petits gestes aident quand c’est trop.',
    },
  },
  {
    name: 'home-evening-clinics-estrevale',
    screen: 'home',
    region: 'VM-EV',
    link: '/vaccines/appointments/locations',
    picture: 'evening-clinic',
    hoursAgo: 20,
    en: {
      title: 'Get your vaccine after work',
      content: 'Several clinics in Estrevale now stay open until 8 p.m.',
    },
    fr: {
      title: 'Faites-vous vacciner après le travail',
      content: 'Plusieurs cliniques d’Estrevale restent maintenant ouvertes jusqu’à 20 h.',
    },
  },
  {
    // The province's edition has no other link to the tracker.
    name: 'home-tracker-estrevale',
    screen: 'home',
    region: 'VM-EV',
    link: '/selfcheck/symptomTracker',
    picture: 'health-line',
    hoursAgo: 24,
    en: {
      title: 'Track how you feel',
      content: 'One minute a day shows whether your symptoms are getting better.',
    },
    fr: {
      title: 'Suivez vos symptômes',
      content: 'Une minute par jour suffit pour voir si votre état s’améliore.',
    },
  },
  {
    name: 'home-mobile-clinic-grand-lakes',
    screen: 'home',
    region: 'VM-GL',
    link: '/vaccines/appointments/locations',
    picture: 'mobile-clinic',
    hoursAgo: 22,
    en: {
      title: 'The vaccine clinic comes to you',
      content: 'A mobile clinic stops in towns all over Grand Lakes. No appointment needed.',
    },
    fr: {
      title: 'La clinique de vaccination vient à vous',
      content: 'Une clinique mobile visite les villes des Grands-Lacs. Aucun rendez-vous requis.',
    },
  },
  {
    name: 'home-testing-estrevale',
    screen: 'home',
    region: 'VM-EV',
    link: '/resources/testing-VM-EV',
    picture: 'testing',
    hoursAgo: 26,
    en: {
      title: 'Getting tested in Estrevale',
      content: 'When a test makes sense, what to bring, and what to do while you wait.',
    },
    fr: {
      title: 'Se faire tester en Estrevale',
      content: 'Quand un test est utile, quoi apporter et que faire en attendant le résultat.',
    },
  },
  {
    name: 'home-testing-grand-lakes',
    screen: 'home',
    region: 'VM-GL',
    link: '/resources/testing-VM-GL',
    picture: 'testing',
    hoursAgo: 28,
    en: {
      title: 'Getting tested in Grand Lakes',
      content: 'When a test makes sense, what to bring, and what to do while you wait.',
    },
    fr: {
      title: 'Se faire tester dans les Grands-Lacs',
      content: 'Quand un test est utile, quoi apporter et que faire en attendant le résultat.',
    },
  },
];

/**
 * Feed items for the 'alert' screen. They are not the alerts in ./alerts, which form a collection
 * of their own: replacing `feedItems` through the controls sends no notice to open banners,
 * replacing `alerts` does. There is one article for each of the two regions and none for the whole
 * country. The titles are full sentences that make sense alone, and the content only adds to them.
 */
const alerts: Article[] = [
  {
    name: 'alert-health-line-estrevale',
    screen: 'alert',
    region: 'VM-EV',
    priority: 'urgent',
    link: '/resources/ab96eb47-531b-4287-9543-c6f8592cf369',
    hoursAgo: 3,
    en: {
      title: 'The Estrevale health line is busy today. If it can wait, call this evening.',
      content: 'In an emergency, call your local emergency number.',
    },
    fr: {
      title: 'Ligne santé d’Estrevale occupée : si vous le pouvez, appelez ce soir.',
      content: 'En cas d’urgence, appelez le numéro d’urgence de votre région.',
    },
  },
  {
    name: 'alert-clinic-hours-grand-lakes',
    screen: 'alert',
    region: 'VM-GL',
    priority: 'normal',
    link: '/vaccines/appointments/locations',
    hoursAgo: 5,
    en: {
      title: 'Some clinics in Grand Lakes have new opening hours this week.',
      content: 'Check the hours of your clinic before you go.',
    },
    fr: {
      title: 'Des cliniques des Grands-Lacs changent leurs heures cette semaine.',
      content: 'Vérifiez les heures de votre clinique avant de vous déplacer.',
    },
  },
];

/**
 * The ages are spread widely, from minutes to more than a week: 0.1 hours is 6 minutes, 0.3 is 18
 * minutes, and 170 hours is 7 days and 2 hours. This gives the screen both fresh and old entries
 * at any time. Four articles are for the whole country, and each of the two regions has one more.
 * None has a picture or a priority, but each has a link and at least one category.
 */
const updates: Article[] = [
  {
    name: 'update-sick-at-home',
    screen: 'updates',
    link: '/resources/stay-home',
    hoursAgo: 0.1,
    categories: ['advice'],
    en: {
      title: 'Sick at home: how to rest and protect your family',
      content: 'Our page on staying home now also tells you how to share a kitchen and a bathroom.',
    },
    fr: {
      title: 'Malade à la maison : se reposer et protéger ses proches',
      content:
        'Notre page sur le repos à la maison explique maintenant comment partager la cuisine et la salle de bain.',
    },
  },
  {
    name: 'update-vaccine-questions',
    screen: 'updates',
    link: '/vaccines/faq',
    hoursAgo: 27,
    categories: ['vaccines'],
    en: {
      title: 'Your questions about vaccines, answered',
      content: 'What to expect after a dose, and when to ask a health professional first.',
    },
    fr: {
      title: 'Vos questions sur les vaccins, nos réponses',
      content: 'À quoi s’attendre après une dose, et quand consulter d’abord un professionnel.',
    },
  },
  {
    name: 'update-before-you-travel',
    screen: 'updates',
    link: '/resources/8369ce23-fc4e-4061-9c9a-92d4c2da0ce0',
    hoursAgo: 74,
    categories: ['travel', 'advice'],
    en: {
      title: 'Before you travel within Velmora',
      content: 'Measures differ from region to region. Look them up before you leave.',
    },
    fr: {
      title: 'Avant de voyager en Velmora',
      content: 'Les mesures varient d’une région à l’autre. Renseignez-vous avant de partir.',
    },
  },
  {
    name: 'update-talk-about-it',
    screen: 'updates',
    link: '/resources/calm-mind',
    hoursAgo: 170,
    categories: ['advice'],
    en: {
      title: 'Talking helps',
      content: 'If worries keep you awake, talk to someone you trust or to a health professional.',
    },
    fr: {
      title: 'En parler fait du bien',
      content:
        'Si l’inquiétude vous empêche de dormir, parlez à un proche ou à un professionnel de la santé.',
    },
  },
  {
    name: 'update-clinics-estrevale',
    screen: 'updates',
    region: 'VM-EV',
    link: '/vaccines/appointments/locations',
    hoursAgo: 6,
    categories: ['vaccines'],
    en: {
      title: 'More evening hours at clinics in Estrevale',
      content: 'Several clinics now stay open until 8 p.m. Choose one near you.',
    },
    fr: {
      title: 'Plus de cliniques ouvertes le soir en Estrevale',
      content: 'Plusieurs cliniques restent maintenant ouvertes jusqu’à 20 h. Choisissez la vôtre.',
    },
  },
  {
    name: 'update-testing-grand-lakes',
    screen: 'updates',
    region: 'VM-GL',
    link: '/resources/testing-VM-GL',
    hoursAgo: 0.3,
    categories: ['advice'],
    en: {
      title: 'Testing sites in Grand Lakes',
      content: 'When a test makes sense, and how to prepare for it.',
    },
    fr: {
      title: 'Lieux de dépistage dans les Grands-Lacs',
      content: 'Quand un test est utile et comment s’y préparer.',
    },
  },
];

/**
 * One report for the country and one for each of the two regions, with the same picture. They have
 * no link, so the text must say everything by itself. The texts speak of 'this week' and name no
 * dates or figures, which keeps them true to an age of 12 to 15 hours whenever the back end
 * starts.
 */
const status: Article[] = [
  {
    name: 'status-velmora',
    screen: 'status',
    picture: 'trends',
    hoursAgo: 12,
    en: {
      title: 'COVID-19 in Velmora this week',
      content:
        'Activity is about the same as last week. Clean hands, fresh air and staying home when you are sick keep it that way.',
    },
    fr: {
      title: 'La COVID-19 en Velmora cette semaine',
      content:
        'L’activité est semblable à celle de la semaine dernière. Se laver les mains, aérer et rester à la maison quand on est malade aident à la maintenir ainsi.',
    },
  },
  {
    name: 'status-estrevale',
    screen: 'status',
    region: 'VM-EV',
    picture: 'trends',
    hoursAgo: 14,
    en: {
      title: 'COVID-19 in Estrevale this week',
      content: 'Fewer people tested positive than last week.',
    },
    fr: {
      title: 'La COVID-19 en Estrevale cette semaine',
      content: 'Moins de personnes ont reçu un résultat positif que la semaine dernière.',
    },
  },
  {
    name: 'status-grand-lakes',
    screen: 'status',
    region: 'VM-GL',
    picture: 'trends',
    hoursAgo: 15,
    en: {
      title: 'COVID-19 in Grand Lakes this week',
      content: 'About as many people tested positive as last week.',
    },
    fr: {
      title: 'La COVID-19 dans les Grands-Lacs cette semaine',
      content: 'Environ autant de personnes ont reçu un résultat positif que la semaine dernière.',
    },
  },
];

/**
 * Neither article has an `hoursAgo`, so both count as just published however long the back end has
 * been running. They are for the whole country, and their texts hold on any day. Keep it so: a
 * text about a certain day or event would never age here.
 */
const notifications: Article[] = [
  {
    name: 'notification-daily-check-in',
    screen: 'notification',
    link: '/selfcheck',
    picture: 'news',
    en: {
      title: 'How are you today?',
      content: 'A daily check-in takes a minute and helps you notice changes early.',
    },
    fr: {
      title: 'Comment allez-vous aujourd’hui?',
      content: 'Un suivi quotidien prend une minute et aide à remarquer tôt les changements.',
    },
  },
  {
    name: 'notification-library',
    screen: 'notification',
    link: '/resources',
    picture: 'library',
    en: {
      title: 'Advice for every day, also offline',
      content: 'Open the resources once, and read them later without a connection.',
    },
    fr: {
      title: 'Des conseils pour chaque jour, même hors ligne',
      content: 'Ouvrez les ressources une fois et relisez-les plus tard sans connexion.',
    },
  },
];

/**
 * All 28 articles, one screen after the other. An article takes part only through this array, so a
 * new list must be added here as well. The test of library links reads the same array and
 * therefore covers new articles without a change.
 */
export const articles: Article[] = [...home, ...alerts, ...updates, ...status, ...notifications];
