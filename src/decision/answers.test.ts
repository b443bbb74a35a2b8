import { DateTime } from 'luxon';
import { beforeEach, expect, test, vi } from 'vitest';
import {
  CODING_SYSTEM_SNOMED,
  CODING_SYSTEM_SYNC_ID,
  CONFIRM_EXPIRE_IF_EXT_URL,
  CONFIRMATION_REQUIRED_EXT_URL,
  Identifier,
  ITEM_CONTROL_EXT_URL,
  QUESTION_EXPIRATION_EXT_URL,
  QuestionnaireResponse,
  type RawAnswer,
  type RawExtension,
  type RawQuestionnaireItem,
  type RawQuestionnaireResponse,
  type RawResponseItem,
} from '@/fhir';
import { getQuestionnaireItemType } from '@/questionnaire/model';
import { factsToAnswers, importQnr, importResource, importResponse, Person, transform } from '.';

beforeEach(() => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  vi.spyOn(console, 'debug').mockImplementation(() => {});
});

const sync = (code: string) => ({ system: CODING_SYSTEM_SYNC_ID, code, display: 'Sync ID' });
const control = (valueString: string) => [{ url: ITEM_CONTROL_EXT_URL, valueString }];

function answered(
  questions: RawQuestionnaireItem[],
  item: RawQuestionnaireResponse['item'],
  lastUpdated = new Date().toISOString(),
) {
  const imported = importQnr({ id: 'old', item: questions });
  const response = {
    id: 'r',
    questionnaire: { reference: 'Questionnaire/old' },
    meta: { created: lastUpdated, lastUpdated },
    item,
  };
  return { questions: imported, facts: importResponse(response, imported) };
}

const member = (answer: RawAnswer) => ({ answer: [answer] });
const coding = (code: string) => ({ valueCoding: { code, display: code } });
const contact = (system: string, value: string): RawAnswer => ({
  valueString: value,
  extension: [{ url: 'contact', valueContactPoint: { system, value } }],
});

const answersByType: Record<string, RawAnswer[]> = {
  boolean: [{ valueBoolean: false }],
  string: [{ valueString: 'True' }],
  date: [{ valueDate: '2021-03' }],
  dateTime: [{ valueDateTime: '2021-03-12T09:00:00-05:00' }],
  temperature: [{ valueQuantity: { value: 38.5, unit: 'C' } }],
  phn: [{ valueString: '123', extension: [{ url: 'card', valueString: 'on|123' }] }],
  phone: [contact('phone', '+1 1'), contact('phone', '+1 2')],
  checkbox: [coding('cough'), coding('fever')],
  question: [{ item: [{ linkId: 'a.0', answer: [{ valueString: 'A' }] }] }],
  medication: [
    { item: [member({ valueString: 'Iron' }), member(coding('1')), member(coding('2'))] },
  ],
  medicationSuggest: [
    {
      valueCoding: {
        code: 'iron',
        display: 'Iron',
        system: 's',
        extension: [
          { url: 'strengthAndFormat', valueString: '5 mg' },
          { url: 'patientInstruction', valueString: 'daily' },
        ],
      },
    },
  ],
  specialistWithType: [
    {
      item: [
        member({ valueString: 'Dr. Roy' }),
        member({ valueString: 'Lyn' }),
        member({ valueDate: '2020-01' }),
        member({ valueString: 'Eyes' }),
      ],
    },
  ],
  specialist: [
    { item: [{ answer: [{}] }, member({ valueString: 'Lyn' }), member({ valueDate: '2020' })] },
  ],
  evchProcedure: [
    {
      item: [
        member({ valueString: 'Knee' }),
        { answer: [coding('nausea'), coding('panic')] },
        member({ valueString: 'Lyn' }),
        member({ valueDate: '2019' }),
        member(coding('nausea')),
        member(coding('panic')),
      ],
    },
  ],
  telecom: [
    {
      item: [
        member(contact('email', 'a@b.example')),
        member(contact('phone', '+1 1')),
        member(contact('phone', '+1 2')),
      ],
    },
  ],
};

test.each(
  Object.entries(answersByType).flatMap(([type, answer]) => [
    { type, answer, date: '2018-05-31T00:00:00Z' },
    { type, answer, date: '2021-03-12T00:00:00Z' },
  ]),
)('an answer of type $type from $date pre-fills its question in another questionnaire', (row) => {
  const question = { code: [sync('same')], extension: control(row.type) };
  const { facts } = answered(
    [{ ...question, linkId: 'there' }],
    [{ linkId: 'there', answer: row.answer }],
    row.date,
  );
  // The facts as they are after storing and loading them.
  const stored = JSON.parse(JSON.stringify(facts.map((fact) => fact.toFact())));
  const { response } = new Person(stored).exportToQnrResponse(
    { item: [{ ...question, linkId: 'here' }] },
    {},
  );
  expect(response.item?.[0]).toMatchObject({ linkId: 'here', answer: row.answer });
});

const photo = {
  valueAttachment: { contentType: 'image/jpeg', title: 'rash.jpg', data: 'picture' },
};

test.each<[type: string, answer: RawAnswer[]]>([
  ['photo', [photo]],
  ['question', [{ item: [{ linkId: 'a.0', answer: [photo, photo] }] }]],
])(
  'a fact of a %s names the file, and the earlier response pre-fills its content',
  (type, answer) => {
    const question = { code: [sync('same')], extension: control(type), linkId: 'q' };
    const item = [{ linkId: 'q', answer }];
    const { facts } = answered([question], item);
    const stored = JSON.parse(JSON.stringify(facts.map((fact) => fact.toFact())));
    expect(JSON.stringify(stored)).toContain('rash.jpg');
    expect(JSON.stringify(stored)).not.toContain('picture');

    const prefill = (earlier: Record<string, RawQuestionnaireResponse>) =>
      new Person(stored).exportToQnrResponse({ item: [question] }, {}, (id) => earlier[id])
        .response;
    expect(prefill({ 'QuestionnaireResponse/r': { item } }).item?.[0]?.answer).toEqual(answer);
    expect(prefill({}).item?.[0]?.answer).toBeUndefined();
  },
);

test('transform converts the data of a fact back to its answer', () => {
  const answer = answersByType.medication;
  const { facts } = answered(
    [{ linkId: 'q', extension: control('medication') }],
    [{ linkId: 'q', answer }],
  );
  expect(facts.map(({ data }) => transform(data))).toEqual([answer]);
});

test('importResponse creates no facts for groups, texts, unknown questions and unreadable answers', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const { facts } = answered(
    [
      { linkId: 'page', type: 'group', item: [{ linkId: 'text', type: 'display' }] },
      { linkId: 'none', type: 'string' },
      { linkId: 'broken', extension: control('medication') },
      { linkId: 'cough', type: 'boolean' },
    ],
    [
      { linkId: 'page', item: [{ linkId: 'text' }] },
      { linkId: 'none' },
      { linkId: 'broken', answer: [null as unknown as RawAnswer] },
      { linkId: 'elsewhere', answer: [{ valueBoolean: true }] },
      { linkId: 'cough', answer: [{ valueBoolean: true }] },
    ],
  );
  expect(facts.map(({ linkId }) => linkId)).toEqual(['cough']);
  expect(warn).toHaveBeenCalledOnce();
});

const window = (url: string, value: number): RawExtension => ({
  url,
  valueQuantity: { value, unit: 'days' },
});
const expires = (days: number) => window(QUESTION_EXPIRATION_EXT_URL, days);
const confirms = (days: number) => window(CONFIRMATION_REQUIRED_EXT_URL, days);
const onlyYes = { url: CONFIRM_EXPIRE_IF_EXT_URL, valueBoolean: true };

test.each<{ answer: boolean; rules: RawExtension[]; outcome: string }>([
  { answer: true, rules: [], outcome: 'filled' },
  { answer: true, rules: [expires(4)], outcome: 'filled' },
  { answer: true, rules: [expires(2)], outcome: 'expired' },
  { answer: true, rules: [expires(4), confirms(2)], outcome: 'to confirm' },
  { answer: true, rules: [expires(2), onlyYes], outcome: 'expired' },
  { answer: false, rules: [expires(2), confirms(1), onlyYes], outcome: 'filled' },
])('exportToQnrResponse makes an old answer $outcome: %j', ({ answer, rules, outcome }) => {
  const day = DateTime.now().minus({ days: 3 }).toUTC().toISO();
  const question = { linkId: 'q', type: 'boolean', code: [sync('q')], extension: rules };
  const { facts } = answered(
    [question],
    [{ linkId: 'q', answer: [{ valueBoolean: answer }] }],
    day,
  );
  const { response, stats } = new Person(facts).exportToQnrResponse({ item: [question] }, {});

  const expected: RawResponseItem = { linkId: 'q' };
  if (outcome === 'expired') {
    QuestionnaireResponse.setExpired(expected, DateTime.fromISO(day));
  } else {
    Object.assign(expected, { answer: [{ valueBoolean: answer }] });
    if (outcome === 'to confirm') QuestionnaireResponse.setConfirmationRequired(expected, true);
    QuestionnaireResponse.setUpdatedAt(expected, DateTime.fromISO(day));
  }
  expect(response.item).toEqual([expected]);
  expect(stats).toMatchObject(
    outcome === 'expired' ? { numFilled: 0, numExpired: 1 } : { numFilled: 1, numExpired: 0 },
  );
});

test('a question is not pre-filled if its confirmation window has an unknown unit', () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const extension = [
    { url: CONFIRMATION_REQUIRED_EXT_URL, valueQuantity: { value: 1, unit: 'wk' } },
  ];
  const question = { linkId: 'q', type: 'boolean', code: [sync('q')], extension };
  const { facts } = answered([question], [{ linkId: 'q', answer: [{ valueBoolean: true }] }]);
  const { response } = new Person(facts).exportToQnrResponse({ item: [question] }, {});
  expect(response.item).toEqual([{ linkId: 'q' }]);
});

test('a pre-filled response has the order, texts and option labels of its questionnaire', () => {
  const question = { linkId: 'q', type: 'choice', code: [sync('old'), sync('new')] };
  const answer = (code: string) => [{ linkId: 'q', answer: [coding(code)] }];
  const facts = [
    ...answered([{ ...question, code: [sync('new')] }], answer('mild'), '2021-03-02T00:00:00Z')
      .facts,
    ...answered([{ ...question, code: [sync('old')] }], answer('none'), '2021-03-01T00:00:00Z')
      .facts,
  ];
  const { response } = new Person(facts).exportToQnrResponse(
    {
      item: [
        {
          linkId: 'page',
          text: 'Symptoms',
          item: [{ ...question, option: [{ valueCoding: { code: 'mild', display: 'Léger' } }] }],
        },
        { linkId: 'last' },
      ],
    },
    { item: [{ linkId: 'last', text: 'old text' }, { linkId: 'gone' }, { linkId: 'page' }] },
  );
  expect(response.item).toEqual([
    {
      linkId: 'page',
      text: 'Symptoms',
      item: [
        expect.objectContaining({
          answer: [{ valueCoding: { code: 'mild', display: 'Léger' } }],
        }),
      ],
    },
    { linkId: 'last' },
  ]);
});

test('importResource creates facts from the known fields of a Patient', () => {
  const phone = { system: 'phone', value: '+1 1' };
  const facts = importResource({
    resourceType: 'Patient',
    id: '1',
    name: [{ given: ['Ana'], family: 'Roy' }],
    identifier: [
      { system: Identifier.phnIdentifier.system, value: 'on|123' },
      { system: 'other', value: '456' },
    ],
    telecom: [phone, { ...phone, use: 'work' }],
    birthDate: null,
  } as Parameters<typeof importResource>[0]);

  expect(facts.map(({ description, value }) => [description?.en, value])).toEqual([
    ['Human Name', 'Ana Roy'],
    ['Personal Health Number', 'on|123'],
    [
      'telecom',
      {
        email: undefined,
        phone: expect.objectContaining({ value: '+1 1' }),
        alternatePhone: expect.objectContaining({ value: 'work: +1 1' }),
      },
    ],
  ]);
  expect(facts[0]?.subject).toEqual({ reference: 'Patient/1', display: 'Ana Roy' });
});

const lastYear = DateTime.now().minus({ years: 1 }).toISODate();
const selfie = { valueAttachment: { title: 'me.jpg', url: 'data:image/png;base64,AA==' } };
const typed = { valueCoding: { code: 'my own words', display: 'my own words' } };
const offered = { option: [coding('cough')] };
const born = { code: [sync('asked'), { system: CODING_SYSTEM_SNOMED, code: '184099003' }] };

test.each<[string, RawAnswer[], unknown?, Partial<RawQuestionnaireItem>?]>([
  ['boolean', [{ valueBoolean: false }], false],
  ['integer', [{ valueInteger: 0 }], 0],
  ['decimal', [{ valueDecimal: 1.5 }], 1.5],
  ['temperature', [{ valueQuantity: { value: 38.5, unit: 'C' } }], { value: 38.5, unit: 'C' }],
  ['date', [{ valueDate: lastYear }], lastYear],
  ['radio', [coding('mild')], 'mild'],
  ['checkbox', [coding('cough')], ['cough']],
  ['checkbox', [coding('cough'), { valueCoding: { display: 'x' } }], ['cough']],
  ['open-checkbox', [coding('cough'), typed], ['cough'], offered],

  ['open-select', [typed], undefined, offered],
  ['radio', [{ valueCoding: { display: 'x' } }]],
  ['date', [{ valueDate: lastYear }], undefined, born],
  ['date', [{ valueDate: '1980-05-01' }]],
  ['photo', [selfie]],
  ['photo', [selfie, selfie]],
  ['text', [{ valueString: 'x' }]],
  ['postalCode', [{ valueString: 'G1A 1A1' }]],
  ['phn', [{ valueString: 'on|123' }]],
  ['media', [{ valueReference: { reference: 'Media/1', display: 'Ana' } }]],
  ['medicationSuggest', answersByType.medicationSuggest ?? []],
  ['specialistWithType', answersByType.specialistWithType ?? []],
])('analytics get of the %s answer %j only %j', (type, answer, sent, settings) => {
  const asked = { linkId: 'asked', code: [sync('asked')], extension: control(type), ...settings };
  const stored = { ...asked, type: getQuestionnaireItemType(type) ?? type };
  const alone = answered([stored], [{ linkId: 'asked', answer }]);
  expect(factsToAnswers(alone.facts, alone.questions).asked?.value).toEqual(sent);

  const group = { linkId: 'trips', type: 'question', code: [sync('trips')], item: [stored] };
  const member = answered(
    [group],
    [{ linkId: 'trips', answer: [{ item: [{ linkId: 'asked.0', answer }] }] }],
  );
  const asList = sent === undefined || Array.isArray(sent) ? sent : [sent];
  expect(factsToAnswers(member.facts, member.questions).trips?.value).toEqual([
    [asList ? { asked: { type: 'Array', value: asList } } : null],
  ]);
});
