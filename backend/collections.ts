import type { Brand } from './appConstants';
import { appConfig } from './data/appConfig';
import { categories } from './data/categories';
import { compositions } from './data/compositions';
import { feedItems } from './data/feedItems';
import { kindnesses } from './data/kindnesses';
import { locations } from './data/locations';
import { planDefinitions } from './data/planDefinitions';
import { statistics } from './data/statistics';
import { valueSets } from './data/valueSets';
import { pictureDocuments } from './pictures';
import type { Resource } from './searchReply';

type Device = { id: string; token: string; audience: string[] };
type Alert = { id: string; message: string; type: string; roles?: string[] };
type Profile = {
  userId: string;
  email: string;
  /** The language that the account asks for. */
  locale?: string;
  roles: string[];
  profiles: Resource[];
  organizationPreferences: Record<string, unknown>;
  tours: { id: string; [field: string]: unknown }[];
};

const profile: Profile = {
  userId: 'user-1',
  email: 'robin@velmora.example',
  roles: [],
  profiles: [],
  organizationPreferences: {},
  tours: [],
};

/** The data as at the start: one collection for each kind of data served. */
export function startingCollections(brand: Brand) {
  return structuredClone({
    /** What the settings script says in place of its own settings. */
    settings: {} as Record<string, unknown>,
    version: { supported: true, updateAvailable: false },
    appConfig,
    feedItems: feedItems(brand),
    categories,
    kindnesses: kindnesses(),
    kindnessLikes: [] as string[],
    planDefinitions,
    compositions: compositions(brand),
    documentReferences: pictureDocuments,
    statistics: statistics(),
    locations,
    valueSets,
    alerts: [] as Alert[],
    profile,
    patients: [] as Resource[],
    /** What the app has sent. */
    devices: [] as Device[],
    resources: [] as Resource[],
    responses: [] as { device: string; resource: Resource }[],
  });
}

export type Collections = ReturnType<typeof startingCollections>;
