/*
 * Declares the texts of the rich text toolbar and its link forms for react-intl. Each entry pairs
 * an id, by which a translation is looked up, with the English text that is shown when the current
 * language has none. Components refer to an entry by its key, so the type checker finds a renamed
 * key, whereas a changed id just loses its translations and falls back to English.
 */
import { defineMessages } from 'react-intl';

/**
 * `defineMessages` returns the object as it is, but extraction tools find the messages by this
 * call, so ids and default texts must stay literal strings. Each id ends with the key of its
 * entry. Ids must be unique, because entries with the same id would share one translation. A new
 * default text does not alter the translations that exist for its id.
 */
export const richTextMessages = defineMessages({
  toolbar: { id: 'app.components.formInputs.richText.toolbar', defaultMessage: 'Formatting' },
  bold: { id: 'app.components.formInputs.richText.bold', defaultMessage: 'Bold' },
  italic: { id: 'app.components.formInputs.richText.italic', defaultMessage: 'Italic' },
  underline: { id: 'app.components.formInputs.richText.underline', defaultMessage: 'Underline' },
  numberedList: {
    id: 'app.components.formInputs.richText.numberedList',
    defaultMessage: 'Numbered list',
  },
  bulletedList: {
    id: 'app.components.formInputs.richText.bulletedList',
    defaultMessage: 'Bulleted list',
  },
  link: { id: 'app.components.formInputs.richText.link', defaultMessage: 'Link' },
  phoneLink: { id: 'app.components.formInputs.richText.phoneLink', defaultMessage: 'Phone link' },
  emailLink: { id: 'app.components.formInputs.richText.emailLink', defaultMessage: 'Email link' },
  unlink: { id: 'app.components.formInputs.richText.unlink', defaultMessage: 'Remove link' },
  undo: { id: 'app.components.formInputs.richText.undo', defaultMessage: 'Undo' },
  redo: { id: 'app.components.formInputs.richText.redo', defaultMessage: 'Redo' },
  insert: { id: 'app.components.formInputs.richText.insert', defaultMessage: 'Insert' },
  linkType: { id: 'app.components.formInputs.richText.linkType', defaultMessage: 'Kind of link' },
  toUrl: {
    id: 'app.components.formInputs.richText.toUrl',
    defaultMessage: 'Link to a Url (internal or external)',
  },
  toResource: {
    id: 'app.components.formInputs.richText.toResource',
    defaultMessage: 'Link to another resource',
  },
  linkText: { id: 'app.components.formInputs.richText.linkText', defaultMessage: 'Link Text' },
  linkedResource: {
    id: 'app.components.formInputs.richText.linkedResource',
    defaultMessage: 'Linked Resource',
  },
  linkTarget: {
    id: 'app.components.formInputs.richText.linkTarget',
    defaultMessage: 'Link Target',
  },
  phoneNumber: {
    id: 'app.components.formInputs.richText.phoneNumber',
    defaultMessage: 'Phone Number',
  },
  displayText: {
    id: 'app.components.formInputs.richText.displayText',
    defaultMessage: 'Display Text',
  },
  mode: { id: 'app.components.formInputs.richText.mode', defaultMessage: 'Mode' },
  phone: { id: 'app.components.formInputs.richText.phone', defaultMessage: 'Phone' },
  sms: { id: 'app.components.formInputs.richText.sms', defaultMessage: 'SMS' },
  message: { id: 'app.components.formInputs.richText.message', defaultMessage: 'Message' },
  emailAddress: {
    id: 'app.components.formInputs.richText.emailAddress',
    defaultMessage: 'Email Address',
  },
});
