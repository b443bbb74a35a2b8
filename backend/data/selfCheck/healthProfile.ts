import { type RawQuestionnaire, SUMMARY_CONFIG_V2_EXT_URL } from '@/fhir';
import { control, options, page, question, shortText } from '../questionnaires/items';
import { radio } from './choices';
import type { Say } from './say';

const sections = [
  { name: 'Demographic Information', params: { questions: ['year-of-birth', 'sex-at-birth'] } },
  { name: 'Health Information', params: { questions: ['conditions'] } },
  { name: 'Occupation Information', params: { questions: ['occupation'] } },
];

/** The last 110 years, the newest first. */
function years(): string[] {
  const thisYear = new Date().getFullYear();
  return Array.from({ length: 110 }, (_, age) => String(thisYear - age));
}

const demographics = (say: Say) =>
  page('demographics', say('About you', 'À propos de vous'), [
    question(
      'year-of-birth',
      'choice',
      say('In what year were you born?', 'Quelle est votre année de naissance?'),
      {
        extension: [shortText(say('Year of birth', 'Année de naissance'))],
        option: years().map((year) => ({ valueCoding: { code: year, display: year } })),
      },
    ),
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

/** What the province asks for. */
export const shortHealthProfile = (say: Say) => ({ item: [demographics(say)] });

export const healthProfile = (say: Say): Pick<RawQuestionnaire, 'item' | 'extension'> => ({
  extension: [
    {
      url: SUMMARY_CONFIG_V2_EXT_URL,
      valueObject: { name: 'default', type: 'Default', sections },
    },
  ],
  item: [
    demographics(say),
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
    ]),
  ],
});
