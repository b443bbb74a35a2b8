import { buildPatientForQr, buildRelatedPersonForQr } from './buildPatientForQr';
import {
  buildQrAnswer,
  buildQrAnswerInternal,
  buildRelatedPersonQrAnswer,
  buildStateAnswers,
} from './prefillProfile';
import { extendedAnswerToFhir, qrAnswersToFhir } from './qrAnswersToFhir';
import {
  combineQuestionnairePatientProperties,
  consolidatePatient,
  consolidatePatientCardinality,
  updateArrayPropById,
  updatePatient,
} from './updatePatient';

/** Converts between the answers of a profile questionnaire and a Patient or RelatedPerson. */
export const PatientAnswer = {
  extendedAnswerToFhir,
  qrAnswersToFhir,
  buildQrAnswerInternal,
  buildQrAnswer,
  buildRelatedPersonQrAnswer,
  buildStateAnswers,
  combineQuestionnairePatientProperties,
  updateArrayPropById,
  updatePatient,
  consolidatePatientCardinality,
  consolidatePatient,
  buildPatientForQr,
  buildRelatedPersonForQr,
};
