/*
 * Builds the health profile in two sizes. The short one has a single page with the year of birth
 * and the sex at birth, while the full one asks for the exact date and adds pages on health and
 * occupation. Both go through `demographics`, which takes the birth question as an argument. The
 * full profile also carries a summary configuration whose sections name questions by link id, and
 * several questions appear only after a certain answer to an earlier one.
 */
import {
  type RawQuestionnaire,
  type RawQuestionnaireItem,
  SUMMARY_CONFIG_V2_EXT_URL,
} from '@/fhir';
import { control, options, page, question, shortText } from '../questionnaires/items';
import { radio } from './choices';
import type { Say } from './say';

/**
 * The entries are link ids from the full profile, so a renamed question has to be renamed here as
 * well. `employment` and `studies` name the repeating groups, not the questions inside them.
 */
const sections = [
  { name: 'Demographic Information', params: { questions: ['birth-date', 'sex-at-birth'] } },
  { name: 'Health Information', params: { questions: ['conditions', 'takes-medication'] } },
  {
    name: 'Occupation Information',
    params: { questions: ['occupation', 'employment', 'studies'] },
  },
];

/** The last 110 years, the newest first. */
function years(): string[] {
  // Read on each call, so a questionnaire built after New Year starts with the new year.
  const thisYear = new Date().getFullYear();
  // The index serves as the age, from 0 to 109. In 2021 the list runs from '2021' down to '1912'.
  return Array.from({ length: 110 }, (_, age) => String(thisYear - age));
}

/**
 * The options are built from the list directly. An object keyed by year, as `options` takes, would
 * lose the order, because JavaScript lists integer-like keys in ascending order and the oldest
 * year would come first.
 */
const yearOfBirth = (say: Say) =>
  question(
    'year-of-birth',
    'choice',
    say('In what year were you born?', 'Quelle est votre année de naissance?'),
    {
      extension: [shortText(say('Year of birth', 'Année de naissance'))],
      option: years().map((year) => ({ valueCoding: { code: year, display: year } })),
    },
  );

/**
 * Has a link id of its own, and with it another sync id than `year-of-birth`, so a full date is
 * not mixed up with an answer that is only a year.
 */
const birthDate = (say: Say) =>
  question(
    'birth-date',
    'date',
    say('When were you born?', 'Quelle est votre date de naissance?'),
    {
      extension: [shortText(say('Year of birth', 'Année de naissance'))],
    },
  );

/**
 * The sex question has the same link id in both profiles, so its answer can carry over from one to
 * the other. The birth question can't, since the caller passes a different one for each.
 */
const demographics = (say: Say, birth: RawQuestionnaireItem) =>
  page('demographics', say('About you', 'À propos de vous'), [
    birth,
    question(
      'sex-at-birth',
      'choice',
      say('What was your sex at birth?', 'Quel était votre sexe à la naissance?'),
      radio({
        female: say('Female', 'Féminin'),
        male: say('Male', 'Masculin'),
        intersex: say('Intersex', 'Intersexué'),
        unsaid: say('I prefer not to say', 'Je préfère ne pas répondre'),
      }),
    ),
  ]);

/**
 * Returns a flat list that the caller spreads into the health page. The names are asked for only
 * after a yes to `takes-medication`, so the two questions belong together.
 */
const medication = (say: Say) => [
  question(
    'takes-medication',
    'boolean',
    say('Do you take any medication regularly?', 'Prenez-vous des médicaments régulièrement?'),
    {
      extension: [shortText(say('Regular medication', 'Médicaments réguliers'))],
    },
  ),
  question('medication-names', 'string', say('Which medication?', 'Quels médicaments?'), {
    enableWhen: [{ question: 'takes-medication', answerBoolean: true }],
  }),
];

/**
 * Matches by code alone, without a label, so the condition holds in either language. The code must
 * be one of the options of `occupation`: a misspelt one would never match, and the question would
 * stay hidden.
 */
const whenOccupationIs = (code: string) => [{ question: 'occupation', answerCoding: { code } }];

/**
 * `occupation` allows several choices, so somebody who ticks both `employed` and `student` meets
 * both conditions and gets both groups. `volunteer` has no further questions. Each group repeats,
 * so a person can describe more than one job or course of study.
 */
const occupationDetails = (say: Say) => [
  question('employment', 'question', say('Employment', 'Emploi'), {
    repeats: true,
    enableWhen: whenOccupationIs('employed'),
    item: [
      question(
        'employment-sectors',
        'choice',
        say('In which sectors do you work?', 'Dans quels secteurs travaillez-vous?'),
        {
          extension: [control('checkbox')],
          option: options({
            care: say('Health care', 'Soins de santé'),
            education: say('Education', 'Éducation'),
            retail: say('Retail', 'Commerce de détail'),
            transport: say('Transport', 'Transport'),
            other: say('Another sector', 'Autre secteur'),
          }),
        },
      ),
    ],
  }),
  question('studies', 'question', say('Student', 'Études'), {
    repeats: true,
    enableWhen: whenOccupationIs('student'),
    item: [
      question(
        'studies-place',
        'choice',
        say('Where do you study?', 'Où étudiez-vous?'),
        radio({
          school: say('High school', 'École secondaire'),
          college: say('College or university', 'Collège ou université'),
          home: say('At home', 'À la maison'),
        }),
      ),
    ],
  }),
];

/** The province's short health profile, which has only the demographic questions. */
export const shortHealthProfile = (say: Say) => ({ item: [demographics(say, yearOfBirth(say))] });

/**
 * The `occupation` question comes before the details that depend on it, so that its answer is
 * known when their conditions are checked.
 */
export const healthProfile = (say: Say): Pick<RawQuestionnaire, 'item' | 'extension'> => ({
  extension: [
    {
      url: SUMMARY_CONFIG_V2_EXT_URL,
      valueObject: { name: 'default', type: 'Default', sections },
    },
  ],
  item: [
    demographics(say, birthDate(say)),
    page('health', say('Your health', 'Votre santé'), [
      question(
        'conditions',
        'choice',
        say(
          'Do you live with any of these conditions?',
          'Vivez-vous avec l’un de ces problèmes de santé?',
        ),
        {
          extension: [control('checkbox')],
          option: options({
            lungs: say('Asthma or another lung disease', 'Asthme ou autre maladie pulmonaire'),
            heart: say('Heart disease', 'Maladie du cœur'),
            diabetes: say('Diabetes', 'Diabète'),
            immunity: say('A weakened immune system', 'Système immunitaire affaibli'),
          }),
        },
      ),
      ...medication(say),
    ]),
    page('occupation-page', say('Your days', 'Vos journées'), [
      question(
        'occupation',
        'choice',
        say(
          'What do you do? Select all that apply',
          'Que faites-vous? Cochez tout ce qui s’applique',
        ),
        {
          extension: [control('checkbox')],
          option: options({
            employed: say('Currently employed', 'Emploi'),
            student: say('Student', 'Études'),
            volunteer: say('Volunteer', 'Bénévolat'),
          }),
        },
      ),
      ...occupationDetails(say),
    ]),
  ],
});
