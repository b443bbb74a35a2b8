import {
  type Brand,
  COMPOSITION_BANNER_IMAGE_EXT_URL,
  COMPOSITION_DESCRIPTION_EXT_URL,
  CompositionRelatesCode,
  CompositionStatus,
  CompositionType,
} from '../appConstants';
import { countryLibrary, type Page, regionLibraries } from './library';
import { type Locale, locales } from './text';

export type Composition = {
  resourceType: 'Composition';
  id: string;
  language?: string;
  /** Only on the root page of a library: the region for which the library is meant. */
  identifier?: { value: string };
  relatesTo?: { targetReference: { reference: string } }[];
  [element: string]: unknown;
};

/**
 * A date within the last week. It depends on the title, so that not all pages have the same date.
 */
const recently = ({ title }: Page) =>
  new Date(Date.now() - (title.en.length % 20) * 8 * 3_600_000).toISOString();

function toCompositions(page: Page, language: Locale, region?: string): Composition[] {
  const { id, title, description, text, picture, pages = [] } = page;
  const composition: Composition = {
    resourceType: 'Composition',
    id,
    language,
    meta: { versionId: '1', lastUpdated: recently(page) },
    ...(region && { identifier: { value: region } }),
    status: page.isDraft ? CompositionStatus.preliminary : CompositionStatus.final,
    type: {
      coding: [{ code: text ? CompositionType.resourceContent : CompositionType.resourceLibrary }],
    },
    title: title[language],
    ...(text && { section: [{ text: text[language] }] }),
    ...(pages.length > 0 && {
      relatesTo: pages.map((child) => ({
        code: CompositionRelatesCode.appends,
        targetReference: { reference: `Composition/${child.id}`, display: child.title[language] },
      })),
    }),
    extension: [
      ...(description
        ? [{ url: COMPOSITION_DESCRIPTION_EXT_URL, valueString: description[language] }]
        : []),
      ...(picture
        ? [
            {
              url: COMPOSITION_BANNER_IMAGE_EXT_URL,
              valueReference: { reference: `DocumentReference/${picture}` },
            },
          ]
        : []),
    ],
  };
  return [composition, ...pages.flatMap((child) => toCompositions(child, language))];
}

/** Every page of every library, in both languages under the same id. */
export function compositions(brand: Brand): Composition[] {
  const libraries = regionLibraries.map(({ region, library }) => ({
    region,
    // The province's edition has no tab for the country's library, so the province's library
    // includes the country's pages.
    library:
      brand === 'EV'
        ? { ...library, pages: [...library.pages, ...(countryLibrary.pages ?? [])] }
        : library,
  }));
  const all = [{ region: 'VM', library: countryLibrary }, ...libraries];
  return locales.flatMap((language) =>
    all.flatMap(({ region, library }) => toCompositions(library, language, region)),
  );
}
