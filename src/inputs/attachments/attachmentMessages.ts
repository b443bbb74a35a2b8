/*
 * Holds texts of the attachment inputs as react-intl descriptors, grouped by the kind of input.
 * Translations are looked up by `id`, and `defaultMessage` is the fallback, so changing an `id`
 * cuts a text off from its translations.
 */
import { defineMessages } from 'react-intl';

/**
 * `removeFile` is the accessible name of an icon button, and the tests find the button by it.
 * `unreadable` appears when a chosen file cannot be turned into a data URL.
 */
export const attachmentMessages = defineMessages({
  attachFiles: {
    id: 'app.components.FormInputs.attachment.attachFiles',
    defaultMessage: 'Attach files',
  },
  photoLabel: {
    id: 'app.components.FormInputs.attachment.photoLabel',
    defaultMessage: 'Attach photo',
  },
  chooseFile: {
    id: 'app.components.FormInputs.attachment.chooseFile',
    defaultMessage: 'Choose File',
  },
  removeFile: {
    id: 'app.components.FormInputs.attachment.removeFile',
    defaultMessage: 'Remove File',
  },
  unreadable: {
    id: 'app.components.FormInputs.attachment.unreadable',
    defaultMessage: 'This file could not be read.',
  },
});

/**
 * These ids contain `formInputs` with a small f, unlike the other groups. Ids are case-sensitive,
 * so the spelling has to stay as it is.
 */
export const photoItemMessages = defineMessages({
  badImageFormat: {
    id: 'app.components.formInputs.photoItem.badImageFormat',
    defaultMessage: 'This image type is not supported. Please select a JPEG image.',
  },
  previewImageAltText: {
    id: 'app.components.formInputs.photoItem.imageUploadPreview',
    defaultMessage: 'Image Upload Preview',
  },
  helpText: {
    id: 'app.components.formInputs.photoItem.helpText',
    defaultMessage: 'Supported Image Types: JPG',
  },
  takePhoto: {
    id: 'app.components.formInputs.photoItem.takePhoto',
    defaultMessage: 'Take Photo',
    description: 'Instruction to take a photo using the device camera',
  },
  removePhoto: {
    id: 'app.components.formInputs.photoItem.removePhoto',
    defaultMessage: 'Remove Photo',
    description: 'Instruction to remove an uploaded photo',
  },
});

/**
 * `UploadProgress` appends three dots and the percentage to `uploadingProgress`, so the text
 * itself must contain neither.
 */
export const mediaMessages = defineMessages({
  uploadingWarning: {
    id: 'app.components.FormInputs.media.uploadingWarning',
    defaultMessage: 'Please remain on this page while the upload is in progress.',
  },
  uploadingProgress: {
    id: 'app.components.FormInputs.media.uploadingProgress',
    defaultMessage: 'Uploading',
    description: 'Message that indicates file upload progress',
  },
  attachFiles: {
    id: 'app.components.FormInputs.media.attachFiles',
    defaultMessage: 'Attach files',
  },
});
