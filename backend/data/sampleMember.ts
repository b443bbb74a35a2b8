/*
 * Describes one signed-in member as the server would hold it: patients, a care plan, a device and
 * past check-ins. The user id from the sample account links the three patients, while the device
 * id links the member's own patient, the device record and the check-ins. The care plan and the
 * check-ins belong to that own patient and not to the two patients at organizations.
 */
import {
  CarePlan,
  Identifier,
  PATIENT_IS_OMV_EXT_URL,
  PATIENT_IS_TREL_VO_EXT_URL,
  QUESTIONNAIRE_FAMILY_EXT_URL,
} from '@/fhir';
import type { Brand } from '../appConstants';
import type { Resource } from '../searchReply';
import { sampleAccounts } from './accounts';
import {
  harbourSchools,
  northgateMining,
  type Organization,
  organizationReference,
} from './organizations';
import { statusTags } from './selfCheck/statusCheckIn';

const { userId, email } = sampleAccounts.member;
const deviceId = 'member-phone';
const hourInMs = 3_600_000;

/**
 * Shared by all three patients, which is what marks them as the same person.
 */
const userIdentifier = { system: Identifier.userIdIdentifier.system, value: userId };

/**
 * The only patient that also carries the device identifier. `as const` keeps the type of
 * `resourceType` at the literal 'Patient' where it would otherwise widen to string.
 */
const ownPatient = {
  resourceType: 'Patient' as const,
  id: 'member-own',
  active: true,
  identifier: [{ system: Identifier.deviceIdentifier.system, value: deviceId }, userIdentifier],
  extension: [{ url: PATIENT_IS_OMV_EXT_URL, valueBoolean: true }],
};

/**
 * Only the id and the managing organization differ between the patients built here. The id
 * `member-northgate` is also the subject of the observations in `registrationCodes`.
 */
const patientAt = (organization: Organization, id: string): Resource => ({
  resourceType: 'Patient',
  id,
  meta: { created: '2021-03-08T15:00:00Z' },
  active: true,
  identifier: [userIdentifier],
  extension: [{ url: PATIENT_IS_TREL_VO_EXT_URL, valueBoolean: true }],
  name: [{ given: ['Robin'], family: 'Marchand' }],
  telecom: [{ system: 'email', value: email }],
  managingOrganization: organizationReference(organization),
});

export const memberPatients: Resource[] = [
  ownPatient,
  patientAt(northgateMining, 'member-northgate'),
  patientAt(harbourSchools, 'member-harbour'),
];

export const memberCarePlan = CarePlan.build(
  ownPatient,
  null,
  null,
  { resourceType: 'PlanDefinition', id: 'velmora-self-check-en' },
  'member-care-plan',
).resource as Resource;

/**
 * After a sign-in the app takes the region from this device's tags. The province's edition has only
 * one region.
 */
export const memberDevice = (brand: Brand) => ({
  id: deviceId,
  userId,
  audience: ['*', 'everyone', brand === 'EV' ? 'geo:prov:ev' : 'geo:prov:gl', statusTags.green],
});

/**
 * Link ids of the questions, each answered with false below. They have to match those of the
 * status check-in questionnaire.
 */
const checkInQuestions = [
  'check-in-symptoms',
  'check-in-travel',
  'check-in-contact',
  'check-in-told-to-isolate',
];

/**
 * Status check-ins without symptoms on three days. The last one is recent enough to be valid in
 * both of the member's organisations.
 */
export function memberCheckIns(): { device: string; resource: Resource }[] {
  // The list runs from oldest to newest, so `member-check-in-1` is 51 hours old and
  // `member-check-in-3` is 3 hours old. Neighbours are 24 hours apart. Times are counted back from
  // the moment of the call, so the check-ins keep these ages however long the server has been
  // running.
  return [51, 27, 3].map((hoursAgo, index) => ({
    device: deviceId,
    resource: {
      resourceType: 'QuestionnaireResponse',
      id: `member-check-in-${index + 1}`,
      status: 'completed',
      authored: new Date(Date.now() - hoursAgo * hourInMs).toISOString(),
      questionnaire: { reference: 'Questionnaire/status-check-in-en' },
      extension: [
        {
          url: QUESTIONNAIRE_FAMILY_EXT_URL,
          valueReference: { reference: 'QuestionnaireFamily/status-check-in-en' },
        },
      ],
      subject: { reference: `Patient/${ownPatient.id}` },
      item: [
        {
          linkId: 'work',
          item: checkInQuestions.map((linkId) => ({ linkId, answer: [{ valueBoolean: false }] })),
        },
      ],
    },
  }));
}
