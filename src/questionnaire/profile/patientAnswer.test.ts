/*
 * Checks that answers pre-filled from a Patient or RelatedPerson can be saved back without loss,
 * and that changed answers replace just the entries that their questions show. The helpers build a
 * questionnaire from a profile map, pre-fill a response from a resource, or create single answers
 * as the form would. Most tests then save such a response and compare the whole resource or the
 * property concerned.
 */
import { expect, test } from 'vitest';
import * as fhir from '@/fhir';
import { AnswerConverter } from '../answers';
import { Questionnaire } from '../engine';
import { QuestionItem } from '../model';
import {
  type FieldTransform,
  patientFhirTransforms as fields,
  PatientAnswer,
  PROFILE_QR_TO_PATIENT,
  PROFILE_QR_TO_RELATED_PERSON,
} from '.';

/**
 * Compares transforms by identity, so a test must pass the very object that the patient map
 * contains.
 */
const linkIdOf = (transform: FieldTransform) =>
  [...PROFILE_QR_TO_PATIENT].find(([, other]) => other === transform)?.[0] ?? '';

/**
 * For these four paths, the name of the property is also the input type. The other questions
 * become plain strings, which is enough here.
 */
function question(linkId: string, { path }: FieldTransform): QuestionItem {
  const item = new QuestionItem({ linkId });
  item.inputType = ['name', 'telecom', 'address', 'contact'].includes(path) ? path : 'string';
  return item;
}

const questionnaireOf = (map = PROFILE_QR_TO_PATIENT): fhir.RawQuestionnaire => ({
  item: [{ linkId: 'page', type: 'group', item: [...map].map((row) => question(...row).resource) }],
});

/**
 * Takes finished FHIR answers and so bypasses `AnswerConverter`, unlike `typed`.
 */
const answered = (transform: FieldTransform, ...answer: fhir.RawAnswer[]) => ({
  linkId: linkIdOf(transform),
  answer,
});

/** An item with the answer that the form creates from the value of its input. */
const typed = (transform: FieldTransform, value: unknown) => ({
  linkId: linkIdOf(transform),
  answer: AnswerConverter.allToFhir(question(linkIdOf(transform), transform), value),
});

const concept = (code: string) => ({ coding: [{ code }] });
/**
 * `buildPatientForQr` adds this extension even if nothing was answered, so the expected patients
 * below end with it.
 */
const flag = { url: fhir.CONTAINS_DEMOGRAPHICS_INFO_EXT_URL, valueBoolean: true };
const email = { system: 'email', value: 'ann@example.org', rank: 1 };
const phone = { system: 'phone', use: 'mobile', value: '+14165550101', rank: 1 };
/**
 * The rank of 10 makes this the alternate phone. The phone above, with rank 1, is the preferred
 * one.
 */
const alternate = { system: 'phone', use: 'work', value: '+14165550110', rank: 10 };
/**
 * No question shows a fax number, so it must survive a change of the telecom answer.
 */
const fax = { system: 'fax', value: '+14165550199' };

/**
 * A function, so that each call gives a fresh object and a test can detect changes to its input.
 * Several arrays hold an entry that no question shows, such as the 'device' identifier, the
 * partner, the second photo and the 'other' extension. A save must keep these in place.
 */
const ann = (): fhir.RawPatient => ({
  resourceType: 'Patient',
  id: 'p1',
  name: [
    { given: ['Ann'], family: 'Lee' },
    { given: ['Annie'], use: 'nickname' },
    { given: ['Ann'], family: 'Roy', use: 'old' },
  ],
  telecom: [email, phone, alternate, fax],
  gender: 'female',
  birthDate: '1980-02-03',
  maritalStatus: concept('M'),
  address: [
    { text: 'Box 1', type: 'postal' },
    { text: '1 Main St', type: 'physical' },
    { text: '2 Old Rd', use: 'old' },
  ],
  identifier: [
    { system: 'device', value: 'd1' },
    { system: fhir.Identifier.phnIdentifier.system, value: 'ev|1' },
  ],
  communication: [{ language: concept('fr') }, { language: concept('en') }],
  contact: [
    { relationship: [concept('partner')] },
    { name: { family: 'Roy' }, relationship: [concept('parent'), concept('N')], telecom: [phone] },
  ],
  photo: [{ url: 'doc1' }, { url: 'doc2' }],
  extension: [
    { url: 'other', valueString: 'kept' },
    {
      url: fhir.PATIENT_CITIZENSHIP_EXT_URL,
      extension: [{ url: 'code', valueCodeableConcept: concept('VM') }],
    },
    { url: fhir.PATIENT_RECENTLY_IN_EV_EXT_URL, valueBoolean: false },
    { url: fhir.PATIENT_RELIGION_EXT_URL, valueCodeableConcept: concept('none') },
  ],
});

/**
 * Pre-fills in two steps: `buildStateAnswers` reads the values from the resource by link id, and
 * `buildQrAnswer` converts each to FHIR answers. The items form a flat list, without the group of
 * the questionnaire.
 */
function prefilled(
  resource: fhir.RawResource,
  map = PROFILE_QR_TO_PATIENT,
): fhir.RawQuestionnaireResponse {
  const { questions } = new Questionnaire(questionnaireOf(map));
  const values = PatientAnswer.buildStateAnswers(questions, resource, map);
  const item = [...questions.values()].map((one) => ({
    linkId: one.linkId,
    answer: PatientAnswer.buildQrAnswer(one, values.get(one.linkId), map),
  }));
  // Sending a response to the server and back removes undefined fields.
  return JSON.parse(JSON.stringify({ item }));
}

const save = (patient: fhir.RawPatient, ...item: fhir.RawResponseItem[]) =>
  PatientAnswer.buildPatientForQr({ item }, questionnaireOf(), patient);

test('buildPatientForQr keeps a Patient whose pre-filled answers are unchanged, and fills an empty Patient', () => {
  const { item = [] } = prefilled(ann());
  const patient = ann();
  // `toEqual` also compares the order of arrays, so this fails if a save moves an entry.
  expect(save(patient, ...item)).toEqual({
    ...ann(),
    extension: [...(ann().extension ?? []), flag],
  });
  // The patient passed in must not be modified.
  expect(patient).toEqual(ann());

  // An empty patient receives just what the questions show: no nickname, fax number or 'other'
  // extension, which `slice(1)` skips below. The addresses follow the order of the questions, not
  // that of the original patient. `toMatchObject` tolerates extra properties in an object but not
  // extra entries in an array.
  expect(save({}, ...item)).toMatchObject({
    name: [{ family: 'Lee' }, { family: 'Roy', use: 'old' }],
    telecom: [email, phone, alternate],
    gender: 'female',
    birthDate: '1980-02-03',
    maritalStatus: concept('M'),
    address: [{ text: '1 Main St' }, { text: '2 Old Rd' }, { text: 'Box 1' }],
    identifier: [{ value: 'ev|1' }],
    communication: [{ language: concept('fr') }],
    contact: [ann().contact?.[1]],
    photo: [{ url: 'doc1' }],
    extension: [...(ann().extension?.slice(1) ?? []), flag],
  });
});

test('buildPatientForQr ignores unanswered questions and their initial values', () => {
  const questionnaire = {
    item: [{ linkId: linkIdOf(fields.previousName), type: 'string', repeats: true }],
  };
  // The response has no items at all, whereas in the next line it has items without a usable
  // answer.
  expect(PatientAnswer.buildPatientForQr({}, questionnaire, {})).toEqual({ extension: [flag] });
  expect(save({}, ...(prefilled({}).item ?? []))).toEqual({ extension: [flag] });
});

test('buildPatientForQr replaces only pre-filled names, contacts and photos, in place', () => {
  const saved = save(
    ann(),
    typed(fields.officialName, { given: 'Anna', family: 'Lee' }),
    answered(fields.previousName, { valueString: 'Smith' }),
    typed(fields.telecom, {
      email: 'new@example.org',
      phone: { use: 'home', value: '+14165550102' },
    }),
    answered(fields.profilePhoto, { valueAttachment: { data: 'AAAA' } }),
  );
  // The new names take the positions of those they replace. The old name loses the family name
  // 'Roy', because the whole entry is replaced, and the nickname stays between them.
  expect(saved.name).toEqual([
    { given: ['Anna'], family: 'Lee' },
    { given: ['Annie'], use: 'nickname' },
    { given: ['Smith'], use: 'old' },
  ]);
  // The question shows three stored entries but the answer has two, so the alternate phone
  // disappears. The new entries go where the first shown one was, before the fax number.
  expect(saved.telecom?.map(({ value }) => value)).toEqual([
    'new@example.org',
    '+14165550102',
    fax.value,
  ]);
  expect(saved.photo).toEqual([{ data: 'AAAA' }, { url: 'doc2' }]);
  // The address questions have no item in the response, so the addresses stay.
  expect(saved.address).toEqual(ann().address);
});

test('buildPatientForQr keeps the e-mail address if the telecom question has no field for it', () => {
  const item = question(linkIdOf(fields.telecom), fields.telecom);
  // Set before `item.resource` is read below, as the questionnaire is built from that resource.
  item.config = { 'telecom-omit-email': true };
  const response = { item: [typed(fields.telecom, { phone })] };
  const saved = PatientAnswer.buildPatientForQr(response, { item: [item.resource] }, ann());
  // The alternate phone is gone because it was shown and the answer lacks it. The e-mail address
  // was not shown, so it keeps its place.
  expect(saved.telecom).toEqual([email, phone, fax]);
});

test('a pre-filled telecom answer has the preferred phone first, even if the alternate is stored first', () => {
  // The input order is alternate, preferred, e-mail; the result must not depend on it.
  const { item } = fields.telecom.toItemAnswer?.([alternate, phone, email]) ?? {};
  expect(item?.map(({ answer }) => answer?.[0]?.valueString)).toEqual([
    'ann@example.org',
    'Mobile: +14165550101',
    'Work: +14165550110',
  ]);
});

test('buildStateAnswers answers "yes" to the question on which a pre-filled question depends', () => {
  // The id 'renamed' belongs to no question in the list, so its answer can come only from this
  // condition.
  const gated = new QuestionItem({
    linkId: linkIdOf(fields.previousName),
    enableWhen: [{ question: 'renamed', answerBoolean: true }],
  });
  const gate = (patient: fhir.RawPatient) =>
    PatientAnswer.buildStateAnswers([gated], patient, PROFILE_QR_TO_PATIENT).get('renamed');
  // The first patient has a name with the use 'old', which pre-fills the gated question. The
  // second has none, so the gate stays unanswered.
  expect([gate(ann()), gate({ name: [{ family: 'Lee' }] })]).toEqual([true, undefined]);
});

test('buildRelatedPersonForQr saves the answers without CONTAINS_DEMOGRAPHICS_INFO_EXT_URL', () => {
  const person = {
    name: [{ family: 'Roy' }],
    telecom: [phone],
    relationship: concept('parent'),
    extension: [{ url: fhir.PREFERRED_CONTACT_WINDOW_EXT_URL, valueString: 'Evenings' }],
  };
  // The same map must be used for pre-filling and for the questionnaire, so that the link ids
  // agree.
  const response = prefilled(person, PROFILE_QR_TO_RELATED_PERSON);
  // Starts from an empty person, so each expected property must come from an answer. The exact
  // comparison would also reveal an added extension.
  expect(
    PatientAnswer.buildRelatedPersonForQr(
      response,
      questionnaireOf(PROFILE_QR_TO_RELATED_PERSON),
      {},
    ),
  ).toEqual(person);
});
