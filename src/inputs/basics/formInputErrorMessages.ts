import { defineMessages } from 'react-intl';

/** Default error messages, keyed by the name of the failing validator. */
export const formInputErrorMessages = defineMessages({
  required: { id: 'app.components.FormInputs.errors.required', defaultMessage: 'Required' },
  requiredVerbose: {
    id: 'app.components.FormInputs.errors.requiredVerbose',
    defaultMessage: 'This field is required',
  },
  invalid: { id: 'app.components.FormInputs.errors.invalid', defaultMessage: 'Invalid' },
  date: { id: 'app.components.FormInputs.errors.date', defaultMessage: 'Invalid date' },
  email: { id: 'app.components.FormInputs.errors.email', defaultMessage: 'Invalid email' },
  stepMismatch: {
    id: 'app.components.FormInputs.errors.stepMismatch',
    defaultMessage: 'Invalid number',
  },
  number: { id: 'app.components.FormInputs.errors.number', defaultMessage: 'Invalid number' },
  fileSize: {
    id: 'app.components.FormInputs.errors.fileSize',
    defaultMessage: 'The file you have uploaded is too large.',
  },
  fileUploadServerError: {
    id: 'app.components.FormInputs.errors.fileUploadServerError',
    defaultMessage: 'An error occurred uploading your file.',
  },
  fileType: {
    id: 'app.components.FormInputs.errors.fileType',
    defaultMessage: 'The file type you have selected is not supported',
  },
  fileRequired: {
    id: 'app.components.FormInputs.errors.fileRequired',
    defaultMessage: 'Please upload a file.',
  },
  uploading: {
    id: 'app.components.FormInputs.errors.uploading',
    defaultMessage: 'Please wait until your file has uploaded.',
  },
  uploadOne: {
    id: 'app.components.FormInputs.errors.uploadOne',
    defaultMessage: 'Please upload one file at a time.',
  },
  photoUploadError: {
    id: 'app.components.FormInputs.errors.photoUploadError',
    defaultMessage: 'There was an error uploading the photo',
  },
  url: { id: 'app.components.FormInputs.errors.url', defaultMessage: 'Invalid URL' },
});
