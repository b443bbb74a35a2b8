/*
 * Queries the public drug services for names with their doses, spelling suggestions, drug
 * properties and pill images. The requests share get, which adds the host and a time limit. The
 * replies are not typed at run time, so each function picks out the texts it needs and drops blank
 * ones. An rxcui from the search is the key for properties and images.
 */
import { stringifyQuery } from '@/core/query';
import { fetchJson, withTimeLimit } from '@/core/requests';
import { pathSegment } from '@/core/safety';
import { runtimeConfig } from '@/core/settings';
import { safeImageSource } from '@/ui';

// The drug terminology is a set of public third-party services, so requests to it are sent without
// our token and cookies.

export type Drug = { name: string; dosages: { dose: string; rxcui: string }[] };

const propertyNames = [
  'displayName',
  'fullGenericName',
  'synonym',
  'strength',
  'rxnormDoseForm',
] as const;

export type DrugProperties = Partial<Record<(typeof propertyNames)[number], string>>;

const { settings } = runtimeConfig;

/**
 * The Reply type is only a claim about the JSON, so callers must still check what they read,
 * including null. A host that is not set stops here, because the path would otherwise be joined to
 * a wrong address.
 */
async function get<Reply>(host: string | undefined, path: string) {
  if (!host) throw new Error('A host of the drug terminology is not set');
  const { data } = await withTimeLimit((signal) =>
    fetchJson(host + path, { credentials: 'omit', signal }),
  );
  return data as Reply | null;
}

const isText = (value: unknown): value is string =>
  typeof value === 'string' && value.trim() !== '';

/**
 * The lists run in parallel: entry n of each field belongs to name n, and inside it each strength
 * shares its place with its rxcui.
 */
type SearchReply = [
  total: number,
  names: unknown,
  { STRENGTHS_AND_FORMS?: unknown[][]; RXCUIS?: unknown[][] }?,
];

/** Returns the matching drugs, sorted by name. */
export async function searchDrugs(terms: string): Promise<Drug[]> {
  const query = `ef=STRENGTHS_AND_FORMS,RXCUIS&${stringifyQuery({ terms })}`;
  const reply = await get<SearchReply>(
    settings.RXTERMS_ENDPOINT,
    `/api/rxterms/v3/search?${query}`,
  );
  const [, names, fields] = reply ?? [];
  // An error keeps an unusable reply from looking like a search without matches.
  if (!Array.isArray(names)) throw new Error('The drug search returned no list of names');

  const dosagesAt = (drug: number) =>
    (fields?.STRENGTHS_AND_FORMS?.[drug] ?? []).flatMap((dose, place) => {
      // The rxcui is read by place before anything is dropped. With the doses "" and "5 mg Tab"
      // and the rxcuis 1 and 2, the result is "5 mg Tab" with "2". Filtering the doses first would
      // pair it with "1".
      const rxcui = fields?.RXCUIS?.[drug]?.[place];
      return isText(dose) && rxcui ? { dose: dose.trim(), rxcui: String(rxcui) } : [];
    });
  // Dosages are also looked up by the original place, so this has to happen before blank names are
  // dropped and the list is sorted.
  return names
    .flatMap((name, place) => (isText(name) ? { name, dosages: dosagesAt(place) } : []))
    .sort((one, other) => one.name.localeCompare(other.name));
}

export async function suggestSpellings(name: string): Promise<string[]> {
  const reply = await get<{ suggestionGroup?: { suggestionList?: { suggestion?: unknown[] } } }>(
    settings.RXNAV_ENDPOINT,
    `/REST/spellingsuggestions.json?${stringifyQuery({ name })}`,
  );
  return reply?.suggestionGroup?.suggestionList?.suggestion?.filter(isText) ?? [];
}

export async function fetchDrugProperties(rxcui: string): Promise<DrugProperties> {
  const reply = await get<{ rxtermsProperties?: Record<string, unknown> }>(
    settings.RXNAV_ENDPOINT,
    `/REST/RxTerms/rxcui/${pathSegment(rxcui)}/allinfo.json`,
  );
  // Copies only the listed properties, and leaves out a property without text so that it is absent
  // and not empty.
  const properties = propertyNames.map((name) => [name, reply?.rxtermsProperties?.[name]]);
  return Object.fromEntries(properties.filter(([, text]) => isText(text)));
}

export async function fetchPillImageIds(rxcui: string): Promise<string[]> {
  const rows = await get<{ splimage?: unknown }[]>(
    settings.PILLBOX_DATA_ENDPOINT,
    `/resource/crzr-uvwg.json?${stringifyQuery({ rxcui })}`,
  );
  // Several rows can name the same image. The set keeps the first of each in the order of the
  // reply, and an empty reply gives an empty list.
  return [...new Set(rows?.map(({ splimage }) => splimage).filter(isText))];
}

export function pillImageUrl(size: 'small' | 'large', imageId: string): string | undefined {
  // Unlike in get, a host that is not set is no error here. There is simply no image address.
  const host = settings.PILLBOX_IMAGE_ENDPOINT;
  return host && safeImageSource(`${host}/assets/pills/${size}/${pathSegment(imageId)}.jpg`);
}
