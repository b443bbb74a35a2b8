// Ids of the actions in the plans that the back end serves.
const SELF_ASSESSMENT_ACTION_ID = '7d8d3f42-c161-4fea-ad01-089d3f536a67';
const SYMPTOM_TRACKER_ACTION_ID = '3b3cc708-7a72-4faa-ba85-2456741a20fe';
const STATUS_CHECK_IN_ACTION_ID = 'b4247dfc-0096-442c-a488-b9dbfc3bcc1c';
/** Self-assessment and symptom tracker in one; it never asks for the device's position. */
const POSTAL_CODE_ONLY_ACTION_ID = '240e22cb-0b14-4906-9f7b-0107b0e9b04a';
const HEALTH_PROFILE_ACTION_ID = 'fcc08e1c-28f0-4762-942b-6c027c8a67a1';
/** The province's health profile. */
const FACT_PREFILL_ACTION_ID = '60fc1df5-2d77-4fe4-a8d0-6e63ec0c3b53';
const VACCINE_SCREENING_ACTION_ID = '10bd1632-83ca-4f46-ac46-38b93b32a471';
const VACCINE_ADVERSE_EVENTS_ACTION_ID = '9788e113-9466-4210-8987-484791fbb385';

// Question of the symptom tracker's questionnaire.
const TEST_RESULT_LINK_ID = 'test-result';

/** Without `from` in the query, the next screen does not get the audience tags of the result. */
const actionLink = (id: string, query: string) => `/action/${id}?${query}`;

export const selfCheckConstants = {
  SELF_ASSESSMENT_ACTION_ID,
  SYMPTOM_TRACKER_ACTION_ID,
  STATUS_CHECK_IN_ACTION_ID,
  POSTAL_CODE_ONLY_ACTION_ID,
  HEALTH_PROFILE_ACTION_ID,
  FACT_PREFILL_ACTION_ID,
  VACCINE_SCREENING_ACTION_ID,
  VACCINE_ADVERSE_EVENTS_ACTION_ID,

  /** Actions that ask for a location before they begin. */
  LOCATION_FIRST_ACTION_IDS: [
    SELF_ASSESSMENT_ACTION_ID,
    SYMPTOM_TRACKER_ACTION_ID,
    POSTAL_CODE_ONLY_ACTION_ID,
  ] as readonly string[],

  SELF_ASSESSMENT_LINK: actionLink(
    SELF_ASSESSMENT_ACTION_ID,
    'from=/selfcheck&navigateTo=/recommendation',
  ),
  COMBINED_CHECK_IN_LINK: actionLink(
    POSTAL_CODE_ONLY_ACTION_ID,
    'from=/selfcheck&navigateTo=/recommendation',
  ),
  SYMPTOM_TRACKER_SELF_CHECK_URL: actionLink(
    SYMPTOM_TRACKER_ACTION_ID,
    'from=/selfcheck&navigateTo=/tracker/complete',
  ),
  SYMPTOM_TRACKER_HOME_URL: actionLink(
    SYMPTOM_TRACKER_ACTION_ID,
    'from=/home&navigateTo=/tracker/complete',
  ),
  /** Callers append "&from=" and their own path. */
  STATUS_CHECK_IN_LINK: actionLink(STATUS_CHECK_IN_ACTION_ID, 'navigateTo=/yourstatus'),
  HEALTH_PROFILE_LINK: actionLink(HEALTH_PROFILE_ACTION_ID, 'from=/selfcheck&navigateTo=/thankYou'),
  PROVINCE_HEALTH_PROFILE_LINK: actionLink(
    FACT_PREFILL_ACTION_ID,
    'from=/selfcheck&navigateTo=/thankYou',
  ),
  VACCINE_SCREENING_URL: actionLink(
    VACCINE_SCREENING_ACTION_ID,
    'from=/vaccines&navigateTo=/vaccines/screeningResult',
  ),
  /** For the screening of somebody else, of which the device keeps nothing. */
  VACCINE_SCREENING_OTHER_URL: actionLink(
    VACCINE_SCREENING_ACTION_ID,
    'from=/vaccines&navigateTo=/vaccines/screeningResult&incognito=true',
  ),
  VACCINE_ADVERSE_EVENTS_URL: actionLink(
    VACCINE_ADVERSE_EVENTS_ACTION_ID,
    'from=/vaccines&navigateTo=/vaccines/adverseEventsResult',
  ),

  /** The audience tag of a screening that gave no tier. */
  UNKNOWN_VACCINE_TIER: 'vaccine:screening:unknown',

  POSTAL_CODE_SYNC_CODE: 'postal-code',
  /** Link id and sync id of the fact with the audience tags that belong to the postal code. */
  POSTAL_CODE_AUDIENCE_CODE: 'postal-code-audience',
  // Questions of the check-in after a vaccination.
  VACCINE_NAME_SYNC_CODE: '2b14c005-92f9-4dac-bff0-078203133a6f',
  VACCINE_DOSE_DATE_SYNC_CODE: '9fc5d75c-7be3-4ba3-abcb-afab2d0b622c',
  VACCINE_COMPLETION_DATE_SYNC_CODE: '93c625e6-4eb3-47f4-a2d5-6791f34f55b6',
  TEST_RESULT_LINK_ID,
  TEST_RESULT_QUESTION_LINK_ID: TEST_RESULT_LINK_ID,
  TEST_DATE_QUESTION_LINK_ID: 'test-date',
};
