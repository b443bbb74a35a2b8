/*
 * Holds the texts for uploading, previewing and sharing a stored document. Words in braces are
 * placeholders that `ResourcePreview` fills through `values`. Renaming one here requires the same
 * change there, and translations have to keep it too.
 */
import { defineMessages } from 'react-intl';

/**
 * `{title}` and `{id}` receive shortened text, but `{tag}` receives the whole content tag, because
 * the user may have to copy it from the message. `success` is shown together with `nowPublic` or
 * `nowRestricted`, so those two have to make sense next to it. `loadFailed` appears in a toast, in
 * addition to the notice that takes the place of the preview. `needsOrganization` explains why the
 * drop zone is disabled.
 */
export const resourceAttachmentMessages = defineMessages({
  attachFile: {
    id: 'app.components.FormInputs.resourceAttachment.attachFile',
    defaultMessage: 'Attach File',
  },
  needsOrganization: {
    id: 'app.components.FormInputs.resourceAttachment.needsOrganization',
    defaultMessage:
      'Files are stored for an organization. Log in as a member of one to attach a file.',
  },
  typeNotSupported: {
    id: 'app.components.FormInputs.resourceAttachment.typeNotSupported',
    defaultMessage: 'This file type is not supported.',
  },
  uploadFailed: {
    id: 'app.components.FormInputs.resourceAttachment.uploadFailed',
    defaultMessage: 'Error uploading file',
  },
  loadFailed: {
    id: 'app.components.FormInputs.resourceAttachment.loadFailed',
    defaultMessage: 'Error loading file',
  },
  title: {
    id: 'app.components.FormInputs.resourceAttachment.title',
    defaultMessage: 'Title: {title}',
  },
  id: { id: 'app.components.FormInputs.resourceAttachment.id', defaultMessage: 'Id: {id}' },
  copyTag: {
    id: 'app.components.FormInputs.resourceAttachment.copyTag',
    defaultMessage: 'Copy Content Tag to Clipboard',
  },
  tagHelp: {
    id: 'app.components.FormInputs.resourceAttachment.tagHelp',
    defaultMessage:
      'The content tag is the markdown text you insert in the Text above where you want the content inserted.',
  },
  tagCopied: {
    id: 'app.components.FormInputs.resourceAttachment.tagCopied',
    defaultMessage: 'Content tag copied',
  },
  copyFailed: {
    id: 'app.components.FormInputs.resourceAttachment.copyFailed',
    defaultMessage: 'The content tag could not be copied: {tag}',
  },
  makePublic: {
    id: 'app.components.FormInputs.resourceAttachment.makePublic',
    defaultMessage: 'Make Image Public',
  },
  restrict: {
    id: 'app.components.FormInputs.resourceAttachment.restrict',
    defaultMessage: 'Restrict Image Access',
  },
  success: {
    id: 'app.components.FormInputs.resourceAttachment.success',
    defaultMessage: 'Success!',
  },
  nowPublic: {
    id: 'app.components.FormInputs.resourceAttachment.nowPublic',
    defaultMessage: 'Image is now public',
  },
  nowRestricted: {
    id: 'app.components.FormInputs.resourceAttachment.nowRestricted',
    defaultMessage: 'Image access restricted',
  },
  accessUnchanged: {
    id: 'app.components.FormInputs.resourceAttachment.accessUnchanged',
    defaultMessage: 'Access to the image could not be changed.',
  },
});
