export {
  type FieldTransform,
  patientFhirTransforms,
  relatedPersonFhirTransforms,
} from './fieldTransforms';
export {
  addressToItemAnswer,
  contactPointToItemAnswer,
  contactToItemAnswer,
  formatPhotoValue,
  getPhotoValue,
  humanNameToItemAnswer,
  identifierToItemAnswer,
  photoToItemAnswer,
  telecomToItemAnswer,
} from './itemAnswers';
export { PatientAnswer } from './patientAnswer';
export { PROFILE_QR_TO_PATIENT, PROFILE_QR_TO_RELATED_PERSON } from './profileQuestions';
export { PATIENT_PROPERTY_SCHEMA } from './updatePatient';
