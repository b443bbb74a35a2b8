/**
 * Keys under which responses and their answers keep extra data as extensions; if a string changes,
 * data stored under the old one is no longer found.
 */
export const TASK_REFERENCE_EXT_URL = 'com.pellmar.extensions.taskReference';
export const DS_QUERIES_USED_EXT_URL = 'com.pellmar.extensions.dsQueriesUsed';
export const PROGRESS_INTEGER_EXT_URL = 'com.pellmar.extensions.progressInteger';
export const ANSWER_UPDATED_AT_EXT_URL = 'com.pellmar.extensions.answerUpdatedAt';
/**
 * The key is just `expired`, without the prefix that the constant's name suggests.
 */
export const ANSWER_EXPIRED_EXT_URL = 'com.pellmar.extensions.expired';
export const ANSWER_CONFIRMATION_REQUIRED_EXT_URL = 'com.pellmar.extensions.confirmationRequired';
export const DOCUMENT_REFERENCE_EXT_URL = 'com.pellmar.extensions.documentReference';
export const QUESTIONNAIRE_FAMILY_EXT_URL = 'com.pellmar.extensions.questionnaireFamily';
export const SUMMARY_TYPE_EXT_URL = 'com.pellmar.extensions.summaryType';
/**
 * Used on the response itself and also inside each document reference extension.
 */
export const TIME_ZONE_EXT_URL = 'com.pellmar.extensions.timeZone';

/** The audience (list of tags) of the device after a self-check, sent with the response. */
export const RESPONSE_AUDIENCE_EXT_URL = 'com.solvanehealth.extensions.audience';
