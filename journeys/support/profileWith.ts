import { selfCheckConstants } from '../../backend/appConstants';
import { planReply } from '../../backend/data/planReply';
import { PRESENTATION_MODE_EXT_URL, type RawQuestionnaireItem } from '../../src/fhir';

/** Opens the health profile, which begins with the person's earlier answers. */
export const profilePath = `/action/${selfCheckConstants.HEALTH_PROFILE_ACTION_ID}?from=/settings/location`;

/** Data for the back end: a plan whose health profile has these pages, by default on one screen. */
export const profileWith = (title: string, pages: RawQuestionnaireItem[], mode = 'singlePage') => ({
  planDefinitions: planReply({
    id: 'profile-plan',
    title,
    locale: 'en',
    modules: [],
    checks: [
      {
        actionId: selfCheckConstants.HEALTH_PROFILE_ACTION_ID,
        title,
        family: 'profile',
        questionnaire: {
          item: pages,
          extension: [{ url: PRESENTATION_MODE_EXT_URL, valueString: mode }],
        },
      },
    ],
  }),
});
