import { type Brand, type FeedItem, selfCheckConstants } from '../appConstants';
import { appConfig } from './appConfig';
import { type Article, articles } from './articles';
import { categoryId } from './categories';
import { newsArticles } from './newsArticles';
import { recommendations, statuses } from './selfCheck/recommendations';
import { trackerArticles } from './selfCheck/trackerArticles';
import { statsArticles } from './statsArticles';
import { type Locale, locales } from './text';
import { vaccineArticles } from './vaccineArticles';

/** An item without `pubDate` is served with the current time as its date. */
export type StoredFeedItem = Omit<FeedItem, 'pubDate'> & { pubDate?: string };

const hourInMs = 3_600_000;

const authors = {
  velmora: { en: 'Health Velmora', fr: 'Santé Velmora', picture: 'health-velmora' },
  estrevale: { en: 'Estrevale Health', fr: 'Santé Estrevale', picture: 'estrevale-health' },
};

const picture = (name: string) => `/pictures/${name}.svg`;

function toItem(article: Article, locale: Locale, brand: Brand): Omit<StoredFeedItem, 'id'> {
  const { region = 'VM', hoursAgo, categories = [] } = article;
  const { title, content, pictureText = '' } = article[locale];
  const date = hoursAgo !== undefined && new Date(Date.now() - hoursAgo * hourInMs).toISOString();
  const author = authors[region === 'VM-EV' ? 'estrevale' : 'velmora'];
  return {
    guid: article.name,
    contentId: article.name,
    screen: article.screen,
    title,
    content,
    link: article.link ?? null,
    media: article.picture ? { url: picture(article.picture), alternativeText: pictureText } : null,
    region,
    priority: article.priority ?? 'normal',
    ...(date && { pubDate: date, updated_at: date }),
    locale,
    brand,
    audiences: [{ reference: article.audience ?? 'everyone' }],
    categories: categories.map((name) => ({ id: categoryId(name, locale) })),
    status: article.status,
    author: article.isAnonymous
      ? null
      : { name: author[locale], profileImage: { url: picture(author.picture) } },
  };
}

/**
 * Without the feature `vaccinesPOC` these screens redirect to /home, the last one after its
 * questions, so no item may link to them. The screens for clinics and bookings do not depend on the
 * feature.
 */
const vaccineScreens = [
  '/vaccines',
  '/vaccines/faq',
  selfCheckConstants.VACCINE_SCREENING_OTHER_URL,
];

/** Every article in both languages, written for the edition that is served. */
export function feedItems(brand: Brand): StoredFeedItem[] {
  const closedScreens = appConfig(brand).features.vaccinesPOC ? [] : vaccineScreens;
  const all = [
    ...articles,
    ...recommendations,
    ...statuses,
    ...trackerArticles,
    ...newsArticles,
    ...statsArticles,
    ...vaccineArticles,
  ].filter(({ link = '' }) => !closedScreens.includes(link));
  return locales
    .flatMap((locale) => all.map((article) => toItem(article, locale, brand)))
    .map((item, index) => ({ id: index + 1, ...item }));
}
