import MiniSearch from 'minisearch';
import type { FeedItem, Library } from '@/feed';
import type { RawComposition } from '@/fhir';
import { removeMarkdown } from '@/ui';
import { readPageText, relatedPages } from '../library';
import type { MatchData, SearchHit } from '../searchHighlights';

const fields = ['title', 'text'] as const;

type SearchDocument = Record<'id' | (typeof fields)[number], string>;

type SearchIndex = {
  engine: MiniSearch<SearchDocument>;
  documents: Map<string, SearchDocument>;
};

const word = /[\p{L}\p{N}\p{M}]+/gu;

/** Without case and accents: "Santé" and "sante" are one term. */
const fold = (text: string) =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replaceAll('œ', 'oe');

/** A single letter would match nearly everything: the "l" of "l'air". */
const isWord = (term: string) => term.length > 1;

function buildIndex(entries: SearchDocument[]): SearchIndex {
  const documents = new Map(entries.map((document) => [document.id, document]));
  const engine = new MiniSearch<SearchDocument>({
    fields: [...fields],
    tokenize: (text) => fold(text).match(word) ?? [],
    processTerm: (term) => term,
    searchOptions: { prefix: isWord, boost: { title: 2 } },
  });
  engine.addAll([...documents.values()]);
  return { engine, documents };
}

/** Finds the matches in the original text, since the search engine returns no positions. */
function locateTerms(document: SearchDocument, terms: readonly string[]): MatchData {
  const found = new Map(terms.map((term) => [term, {} as MatchData['metadata'][string]]));
  for (const field of fields) {
    for (const { 0: token, index } of document[field].matchAll(word)) {
      const places = found.get(fold(token));
      if (!places) continue;
      places[field] ??= { position: [] };
      places[field].position.push([index, token.length]);
    }
  }
  return { metadata: Object.fromEntries(found) };
}

/**
 * Finds the documents that contain all words of `searchText`, best match first. If there are none,
 * finds those that contain at least one of the words.
 */
function search<Resource>(
  index: SearchIndex | undefined,
  searchText: string | undefined,
  findResource: (ref: string) => Resource | undefined,
): SearchHit<Resource>[] {
  if (!index) return [];
  const query = (searchText ?? '').replaceAll(':', '');
  const withAllWords = index.engine.search(query, { combineWith: 'AND' });
  const isPartial = withAllWords.length === 0;
  const results = isPartial
    ? index.engine.search(query, { processTerm: (term) => isWord(term) && term })
    : withAllWords;

  return results.flatMap(({ id: ref, score, terms }) => {
    const resource = findResource(ref);
    const document = index.documents.get(ref);
    if (!resource || !document) return [];
    let matchData: MatchData | undefined;
    return {
      ref,
      score,
      isPartial,
      resource,
      // Computed when the hit is rendered: a common word has thousands of hits.
      get matchData() {
        matchData ??= locateTerms(document, terms);
        return matchData;
      },
    };
  });
}

/** The text that is indexed, and from which snippets are cut. */
export const searchableText = (page: RawComposition) =>
  removeMarkdown(readPageText(page).replace(/^ *(?:[-*+]|\d+\.) +/gm, ''));

/** Indexes all pages of the library except the root. */
export function buildCompositionSearchIndex(
  library: Pick<Library, 'related'> | undefined,
): SearchIndex | undefined {
  if (!library?.related) return undefined;
  return buildIndex(
    relatedPages(library).map((page) => ({
      id: page.id ?? '',
      title: page.title ?? '',
      text: searchableText(page),
    })),
  );
}

export function buildFeedSearchIndex(
  items: readonly FeedItem[] | undefined,
): SearchIndex | undefined {
  if (!items?.length) return undefined;
  return buildIndex(
    items.map(({ id, title, content }) => ({
      id: String(id),
      title: title ?? '',
      text: content ?? '',
    })),
  );
}

export function searchCompositionIndex(
  index: SearchIndex | undefined,
  searchText: string | undefined,
  byReference: Record<string, RawComposition>,
): SearchHit<RawComposition>[] {
  return search(index, searchText, (ref) => byReference[`Composition/${ref}`]);
}

export function searchFeedIndex(
  index: SearchIndex | undefined,
  searchText: string | undefined,
  byId: Record<string, FeedItem>,
): SearchHit<FeedItem>[] {
  return search(index, searchText, (ref) => byId[ref]);
}
