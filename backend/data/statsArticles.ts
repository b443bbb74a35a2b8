import type { Article } from './articles';

/**
 * Articles for the statistics screen. Without the feature `detailedStats` the app shows no figures,
 * only the articles with the screen "status". The articles with the screen "stats" appear below the
 * figures of the legacy layout.
 */
export const statsArticles: Article[] = [
  {
    name: 'status-hospitals',
    screen: 'status',
    priority: 'urgent',
    hoursAgo: 20,
    en: {
      title: 'Fewer people are in hospital',
      content:
        'Across Velmora, admissions fell for the third week in a row.\n\n- **1,840** people are in hospital\n- **412** of them are in intensive care',
    },
    fr: {
      title: 'Moins de personnes sont hospitalisées',
      content:
        'Dans l’ensemble de Velmora, les admissions baissent pour la troisième semaine de suite.\n\n- **1 840** personnes sont hospitalisées\n- **412** d’entre elles sont aux soins intensifs',
    },
  },
  {
    name: 'status-counting',
    screen: 'status',
    priority: 'low',
    hoursAgo: 6,
    en: {
      title: 'How cases are counted',
      content:
        'Each region reports its confirmed and probable cases once a day. A case that was counted twice is taken back later, so a total can fall.',
    },
    fr: {
      title: 'Comment les cas sont comptés',
      content:
        'Chaque région déclare ses cas confirmés et probables une fois par jour. Un cas compté deux fois est retiré par la suite; un total peut donc baisser.',
    },
  },
  {
    name: 'status-grand-lakes-testing',
    screen: 'status',
    region: 'VM-GL',
    priority: 'critical',
    hoursAgo: 30,
    en: {
      title: 'More cases around Lakeport',
      content: 'Two testing centres stay open until 10 p.m. this week. You need no appointment.',
    },
    fr: {
      title: 'Plus de cas autour de Port-des-Lacs',
      content:
        'Deux centres de dépistage restent ouverts jusqu’à 22 h cette semaine, sans rendez-vous.',
    },
  },
  {
    name: 'stats-ages',
    screen: 'stats',
    hoursAgo: 10,
    en: {
      title: 'Cases by age',
      content:
        '| Age | Share of cases |\n|---|---|\n| Under 20 | 19% |\n| 20 to 39 | 35% |\n| 40 to 59 | 28% |\n| 60 and over | 18% |',
    },
    fr: {
      title: 'Cas selon l’âge',
      content:
        '| Âge | Part des cas |\n|---|---|\n| Moins de 20 ans | 19 % |\n| 20 à 39 ans | 35 % |\n| 40 à 59 ans | 28 % |\n| 60 ans et plus | 18 % |',
    },
  },
  {
    name: 'stats-waiting-times',
    screen: 'stats',
    priority: 'urgent',
    hoursAgo: 34,
    en: {
      title: 'Waiting for a test result',
      content: 'Last week **nine results in ten** arrived within two days.',
    },
    fr: {
      title: 'L’attente d’un résultat de test',
      content:
        'La semaine dernière, **neuf résultats sur dix** sont arrivés en moins de deux jours.',
    },
  },
];
