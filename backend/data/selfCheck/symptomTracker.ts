/*
 * Builds the daily symptom questionnaire and the configuration of its summary in one language. The
 * helpers give the daily questions a short label besides their full text. The summary sections
 * refer to the questions by link id, and `symptomTrackerModules` reads the three severity
 * questions by the same ids, so a renamed question has to be changed in all of these places.
 */
import { OPTION_EXCLUSIVE_EXT_URL, type RawQuestionnaire, SUMMARY_CONFIG_V2_EXT_URL } from '@/fhir';
import { selfCheckConstants } from '../../appConstants';
import { control, options, page, question, shortText } from '../questionnaires/items';
import { severity } from './choices';
import type { Say } from './say';

/**
 * These two link ids are shared constants instead of literals, so code elsewhere can refer to the
 * same questions.
 */
const { TEST_RESULT_LINK_ID, TEST_DATE_QUESTION_LINK_ID } = selfCheckConstants;
const required = { required: true };

/** Asks how severe a symptom is. The options never change, so the days can be compared. */
export function dailySeverity(say: Say, linkId: string, name: string) {
  // Taken apart because the question needs one more extension. Spreading `severity(say)` and then
  // setting `extension` would replace the extensions that come with it.
  const { extension, option } = severity(say);
  return question(linkId, 'choice', name, {
    ...required,
    extension: [...extension, shortText(name)],
    option,
  });
}

/**
 * Not required, because not everybody takes their temperature every day. A day without a value is
 * therefore normal, and whatever reads the answers must accept the gap.
 */
export const dailyTemperature = (say: Say, linkId: string) =>
  question(
    linkId,
    'quantity',
    say(
      'What is your temperature, if you have taken it?',
      'Quelle est votre température, si vous l’avez prise?',
    ),
    { extension: [control('temperature'), shortText(say('Temperature', 'Température'))] },
  );

/**
 * Returns only the parts that depend on the questions; the caller supplies the rest of the
 * questionnaire. Each id under `params.questions` must be the link id of a question on the first
 * page. The testing page belongs to no section.
 */
export function symptomTracker(say: Say): Pick<RawQuestionnaire, 'item' | 'extension'> {
  const sections = [
    {
      id: 'main-symptoms',
      name: say('Main symptoms', 'Principaux symptômes'),
      params: { questions: ['cough', 'short-of-breath', 'tiredness'] },
    },
    // The temperature chart has no label of its own, so the section's name describes it.
    {
      id: 'temperature',
      name: say('Temperature', 'Température'),
      params: { questions: ['body-temperature'] },
    },
    {
      id: 'other-symptoms',
      name: say('Other symptoms', 'Autres symptômes'),
      params: { questions: ['other-symptoms'] },
    },
  ];
  // "None of these" is written out by hand because it needs the extension that makes it exclusive,
  // while `options` is given only codes and labels. It has to remain a choice of its own: the
  // question is required, so somebody without other symptoms needs something to select. The result
  // and the date of a test are required too, but they are enabled only after a yes to `tested`, so
  // a day without a test result can be completed.
  return {
    extension: [
      {
        url: SUMMARY_CONFIG_V2_EXT_URL,
        valueObject: { name: 'default', type: 'Default', sections },
      },
    ],
    item: [
      page('today', say('How are you today?', 'Comment allez-vous aujourd’hui?'), [
        dailySeverity(say, 'cough', say('Cough', 'Toux')),
        dailySeverity(say, 'short-of-breath', say('Shortness of breath', 'Essoufflement')),
        dailySeverity(say, 'tiredness', say('Tiredness', 'Fatigue')),
        dailyTemperature(say, 'body-temperature'),
        question(
          'other-symptoms',
          'choice',
          say('Do you have any other symptoms?', 'Avez-vous d’autres symptômes?'),
          {
            ...required,
            extension: [control('checkbox')],
            option: [
              ...(options({
                chills: say('Chills', 'Frissons'),
                headache: say('Headache', 'Maux de tête'),
                'sore-throat': say('Sore throat', 'Mal de gorge'),
                'runny-nose': say('Runny or stuffy nose', 'Nez qui coule ou congestionné'),
                'smell-or-taste': say('No smell or taste', 'Perte de l’odorat ou du goût'),
                stomach: say('Upset stomach', 'Troubles digestifs'),
              }) ?? []),
              {
                valueCoding: {
                  code: 'none',
                  display: say('None of these', 'Aucun de ces symptômes'),
                  extension: [{ url: OPTION_EXCLUSIVE_EXT_URL, valueBoolean: true }],
                },
              },
            ],
          },
        ),
      ]),
      page('test', say('Testing', 'Dépistage'), [
        question(
          'tested',
          'boolean',
          say(
            'Have you received the result of a COVID-19 test since your last check-in?',
            'Avez-vous reçu le résultat d’un test de COVID-19 depuis votre dernier bilan?',
          ),
          required,
        ),
        question(
          TEST_RESULT_LINK_ID,
          'choice',
          say('What was the result?', 'Quel était le résultat?'),
          {
            ...required,
            enableWhen: [{ question: 'tested', answerBoolean: true }],
            extension: [control('radio')],
            option: options({
              positive: say('Positive', 'Positif'),
              negative: say('Negative', 'Négatif'),
              indeterminate: say('Indeterminate', 'Indéterminé'),
            }),
          },
        ),
        question(
          TEST_DATE_QUESTION_LINK_ID,
          'date',
          say('When were you tested?', 'Quand avez-vous passé le test?'),
          { ...required, enableWhen: [{ question: 'tested', answerBoolean: true }] },
        ),
      ]),
    ],
  };
}
