import type { Brand } from './appConstants';
import { sampleAccounts } from './data/accounts';
import { alerts } from './data/alerts';
import { appConfig } from './data/appConfig';
import { categories } from './data/categories';
import { compositions } from './data/compositions';
import { feedItems } from './data/feedItems';
import { invitations } from './data/invitations';
import { kindnesses } from './data/kindnesses';
import { laboratoryRecords } from './data/laboratory';
import { locations } from './data/locations';
import { mediaDocuments } from './data/mediaFiles';
import { medicationRequests } from './data/medicationRequests';
import { organizations } from './data/organizations';
import { immunizations, medicationStatements } from './data/patientRecords';
import { planDefinitions } from './data/planDefinitions';
import {
  memberObservations,
  organizationCategories,
  registrationCodes,
} from './data/registrationCodes';
import { memberCarePlan, memberCheckIns, memberDevice, memberPatients } from './data/sampleMember';
import { statistics } from './data/statistics';
import { valueSets } from './data/valueSets';
import type { Ticket } from './identity/tickets';
import { pictureDocuments } from './pictures';

type Device = { id: string; userId?: string; audience: string[] };

/**
 * All data of the back end as it is at the start and after a reset, one collection for each kind.
 */
export function startingCollections(brand: Brand) {
  return structuredClone({
    /** Settings that replace those of the same name in /environment.js. */
    settings: {} as Record<string, unknown>,
    version: { supported: true, updateAvailable: false },
    appConfig: appConfig(brand),
    feedItems: feedItems(brand),
    categories,
    kindnesses: kindnesses(),
    kindnessLikes: [] as string[],
    planDefinitions,
    compositions: compositions(brand),
    documentReferences: [...pictureDocuments, ...mediaDocuments],
    /** The content of uploaded documents, by document id. */
    documentFiles: [] as { id: string; contentType: string; content: Uint8Array }[],
    medicationRequests: medicationRequests(),
    medicationStatements,
    immunizations,
    taskOrganizations: [{ taskId: 't1', organizationId: 'harbour-schools' }],
    statistics: statistics(),
    locations,
    valueSets,
    alerts,
    accounts: Object.values(sampleAccounts),
    tickets: [] as Ticket[],
    /** Mails are never sent. The page /identity/mail lists them. */
    mails: [] as { to: string; subject: string; url: string }[],
    invitations,
    organizations,
    organizationCategories,
    registrationCodes,
    /**
     * Patients of accounts and organisations. The Patient of a signed-out device is in `resources`
     * until an account claims it.
     */
    patients: memberPatients,
    /**
     * The collections from here on hold what the app has sent, and start with data of the sample
     * member.
     */
    devices: [memberDevice(brand)] as Device[],
    resources: [memberCarePlan, ...laboratoryRecords(), ...memberObservations],
    responses: memberCheckIns(),
  });
}

export type Collections = ReturnType<typeof startingCollections>;
