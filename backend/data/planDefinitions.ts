/*
 * Assembles the plan of self-checks once for each language and exports the two replies. `reply`
 * binds the translator `say` to a locale, has the questionnaires built with it, and describes each
 * check by its action id, title, questionnaire and decision modules. `planReply` then turns this
 * description into linked resources. Everything is built when the module loads.
 */
import { PRESENTATION_MODE_EXT_URL, type RawQuestionnaire, Task } from '@/fhir';
import { selfCheckConstants } from '../appConstants';
import type { SearchReply } from '../searchReply';
import { clinicVisit } from './clinicVisit';
import { healthHistory } from './healthHistory/healthHistory';
import { planReply } from './planReply';
import { adverseEventModules, adverseEvents } from './selfCheck/adverseEvents';
import { healthProfile, shortHealthProfile } from './selfCheck/healthProfile';
import { sayIn } from './selfCheck/say';
import { selfAssessment } from './selfCheck/selfAssessment';
import { selfAssessmentModules } from './selfCheck/selfAssessmentModules';
import { statusCheckIn, statusCheckInModules } from './selfCheck/statusCheckIn';
import { symptomTracker } from './selfCheck/symptomTracker';
import { symptomTrackerModules } from './selfCheck/symptomTrackerModules';
import { vaccineScreening, vaccineScreeningModules } from './selfCheck/vaccineScreening';
import type { Locale } from './text';

type Questionnaire = Pick<RawQuestionnaire, 'item' | 'extension'>;

/**
 * Takes the mode first and returns a function, so that a mode can be named once and applied to
 * many questionnaires. The mode is added after extensions the questionnaire already has. Only
 * `item` and `extension` are passed on.
 */
const presentedAs =
  (mode: string) =>
  ({ item, extension = [] }: Questionnaire): Questionnaire => ({
    item,
    extension: [...extension, { url: PRESENTATION_MODE_EXT_URL, valueString: mode }],
  });

/**
 * Health history and the clinic visit use neither of these two, so no presentation mode is added
 * to them.
 */
const onOnePage = presentedAs('singlePage');
const pageByPage = presentedAs('wizard');

/**
 * Family names end in the locale because they become the ids of the questionnaires, which must
 * differ between languages. Action ids are the same in both, so code can find a check without
 * knowing the language.
 */
function reply(locale: Locale): SearchReply {
  const say = sayIn(locale);
  // Shared by two actions that ask the same questions and run the same modules. They differ in
  // action id, title and family, so the reply contains the questionnaire twice, under
  // `self-assessment-en` and `check-in-en` for English.
  const assessment = {
    questionnaire: pageByPage({ item: selfAssessment(say) }),
    modules: selfAssessmentModules.map(({ id }) => id),
  };
  // A check lists only the ids of its modules; the modules themselves go into `modules` at the
  // end. A new check with modules needs both, or its action would refer to a
  // `DecisionSupportModule` that the reply does not contain. The self-assessment modules appear
  // there once, although two actions name them. A check without `type` becomes an ordinary
  // questionnaire task; only the symptom tracker sets one.
  return planReply({
    // The ids differ by language, because the device can store the plans of both languages.
    id: `velmora-self-check-${locale}`,
    title: say('Self-checks of Health Velmora', 'Bilans de Santé Velmora'),
    locale,
    checks: [
      {
        ...assessment,
        actionId: selfCheckConstants.SELF_ASSESSMENT_ACTION_ID,
        title: say('Self-assessment', 'Autoévaluation'),
        family: `self-assessment-${locale}`,
      },
      {
        ...assessment,
        actionId: selfCheckConstants.POSTAL_CODE_ONLY_ACTION_ID,
        title: say('COVID-19 check-in', 'Bilan COVID-19'),
        family: `check-in-${locale}`,
      },
      {
        actionId: selfCheckConstants.SYMPTOM_TRACKER_ACTION_ID,
        title: say('Symptom tracker', 'Suivi des symptômes'),
        type: Task.TaskTypes.tracker,
        family: `symptom-tracker-${locale}`,
        questionnaire: onOnePage(symptomTracker(say)),
        modules: symptomTrackerModules.map(({ id }) => id),
      },
      {
        actionId: selfCheckConstants.STATUS_CHECK_IN_ACTION_ID,
        title: say('Status check-in', 'Bilan d’état'),
        family: `status-check-in-${locale}`,
        questionnaire: onOnePage({ item: statusCheckIn(say) }),
        modules: statusCheckInModules.map(({ id }) => id),
      },
      {
        actionId: selfCheckConstants.HEALTH_PROFILE_ACTION_ID,
        title: say('Health profile', 'Profil de santé'),
        family: `health-profile-${locale}`,
        questionnaire: onOnePage(healthProfile(say)),
      },
      {
        actionId: selfCheckConstants.FACT_PREFILL_ACTION_ID,
        title: say('Health profile', 'Profil de santé'),
        family: `short-health-profile-${locale}`,
        questionnaire: onOnePage(shortHealthProfile(say)),
      },
      {
        actionId: 'health-history',
        title: say('Health history', 'Antécédents de santé'),
        family: `health-history-${locale}`,
        questionnaire: { item: healthHistory(say) },
      },
      {
        actionId: 'clinic-visit',
        title: say('Before your clinic visit', 'Avant votre visite à la clinique'),
        family: `clinic-visit-${locale}`,
        questionnaire: { item: clinicVisit(say) },
      },
      {
        actionId: selfCheckConstants.VACCINE_SCREENING_ACTION_ID,
        title: say('Vaccine screening', 'Admissibilité au vaccin'),
        family: `vaccine-screening-${locale}`,
        questionnaire: onOnePage({ item: vaccineScreening(say) }),
        modules: vaccineScreeningModules.map(({ id }) => id),
      },
      {
        actionId: selfCheckConstants.VACCINE_ADVERSE_EVENTS_ACTION_ID,
        title: say('Check-in after a vaccination', 'Bilan après la vaccination'),
        family: `adverse-events-${locale}`,
        questionnaire: onOnePage(adverseEvents(say)),
        modules: adverseEventModules.map(({ id }) => id),
      },
    ],
    otherActions: [
      {
        id: 'update-profile',
        title: say('Your profile', 'Votre profil'),
        code: [Task.TaskTypes.updateProfile],
      },
    ],
    modules: [
      ...selfAssessmentModules,
      ...statusCheckInModules,
      ...vaccineScreeningModules,
      ...symptomTrackerModules,
      ...adverseEventModules,
    ],
  });
}

/** The reply to the search for plans in each language. A test may set a single reply for both. */
export const planDefinitions: SearchReply | Record<Locale, SearchReply> = {
  en: reply('en'),
  fr: reply('fr'),
};
