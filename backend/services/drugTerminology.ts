/*
 * Imitates drug terminology services from a fixed list of drugs: search by name, spelling
 * suggestions, details, and pictures of pills. Searches go through the drugs, while lookups by
 * rxcui go through `products`, a flat list built once on loading. Nothing here reads or changes
 * the collections.
 */
import { requireFound, requireQuery } from '../checks';
import { drugs, pillColours } from '../data/drugs';
import { bytes } from '../reply';
import type { Route } from '../route';

/**
 * Each dose becomes a product with the fields of its drug, so a drug with two doses gives two
 * products. Where both have a field of the same name, the dose's value wins.
 */
const products = drugs.flatMap((drug) => drug.doses.map((dose) => ({ ...drug, ...dose })));
const findProduct = (id: string | undefined) => products.find(({ rxcui }) => rxcui === id);

/** Spellings that differ only in vowels and doubled letters have the same outline. */
const outline = (word: string) =>
  word
    .toLowerCase()
    .replaceAll(/[aeiouy]/g, '')
    .replaceAll(/(.)\1/g, '$1');

/**
 * The colour goes into the markup unescaped, so it must come from pillColours and not from the
 * request.
 */
const pillPicture = (
  colour: string,
) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 400 300">
<rect width="400" height="300" fill="#56616b"/><circle cx="200" cy="150" r="100" fill="${colour}"/>
<path d="M120 150h160" stroke="#0003" stroke-width="6" stroke-linecap="round"/></svg>`;

export default [
  {
    method: 'GET',
    path: '/drugs/api/rxterms/v3/search',
    answer({ query }) {
      const text = requireQuery(query, 'terms').toLowerCase();
      const found = drugs.filter(({ name }) => name.toLowerCase().startsWith(text));
      // The lists run parallel to the names in the reply: entry 0 of each belongs to the first
      // drug found. Two drugs with two and one doses give lists of two and one.
      const fields = {
        STRENGTHS_AND_FORMS: found.map(({ doses }) => doses.map((dose) => dose.text)),
        RXCUIS: found.map(({ doses }) => doses.map(({ rxcui }) => rxcui)),
      };
      return [found.length, found.map(({ name }) => name), fields];
    },
  },
  {
    method: 'GET',
    path: '/drugs/REST/spellingsuggestions.json',
    answer({ query }) {
      // For example, "ibuproffin" and "ibuprofen" both have the outline "bprfn", so the first
      // leads to the second.
      const typed = outline(requireQuery(query, 'name'));
      const suggestion = drugs
        .map(({ generic }) => generic)
        .filter((name) => outline(name) === typed);
      // Without a match the list is null, not an empty list.
      return { suggestionGroup: { suggestionList: suggestion.length > 0 ? { suggestion } : null } };
    },
  },
  {
    method: 'GET',
    path: '/drugs/REST/RxTerms/rxcui/:rxcui/allinfo.json',
    answer({ params }) {
      const {
        name,
        generic,
        synonym = '',
        strength,
        form,
      } = requireFound(findProduct(params.rxcui));
      return {
        rxtermsProperties: {
          displayName: name,
          fullGenericName: `${generic} ${strength} ${form}`,
          synonym,
          strength,
          rxnormDoseForm: form,
        },
      };
    },
  },
  {
    method: 'GET',
    path: '/drugs/resource/crzr-uvwg.json',
    // An unknown rxcui and a product without images both give an empty list, not a 404.
    answer: ({ query }) =>
      findProduct(requireQuery(query, 'rxcui'))?.images?.map((splimage) => ({ splimage })) ?? [],
  },
  {
    method: 'GET',
    path: '/drugs/assets/pills/:size/:image.jpg',
    // The path ends in ".jpg", but the content is an SVG, and the content type tells the browser
    // so. The size in the path has no effect, as the drawing scales.
    answer: ({ params }) =>
      bytes(pillPicture(requireFound(pillColours[params.image ?? ''])), 'image/svg+xml'),
  },
] satisfies Route[];
