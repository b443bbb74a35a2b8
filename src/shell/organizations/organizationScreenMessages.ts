/*
 * Holds the texts of the organisation page and its dialogs as react-intl descriptors, which
 * components format in the user's language.
 */
import { defineMessages } from 'react-intl';

/**
 * Translations are found by `id`, so a changed id loses its translations and falls back to
 * `defaultMessage`. A placeholder such as `{date}` must keep the name that the caller uses in
 * `values`. `requestFailed` covers each status without a message of its own in `RequestFailure`.
 */
export const organizationScreenMessages = defineMessages({
  joined: { id: 'omv.containers.organization.joined', defaultMessage: 'Joined {date}' },
  yourProfile: { id: 'omv.containers.organization.yourProfile', defaultMessage: 'Your Profile' },
  name: { id: 'omv.containers.organization.name', defaultMessage: 'Name' },
  editProfile: { id: 'omv.containers.organization.editProfile', defaultMessage: 'Edit Profile' },
  leave: { id: 'omv.containers.organization.leave', defaultMessage: 'Leave Organization' },
  options: { id: 'omv.containers.organization.options', defaultMessage: 'Organization options' },
  requestFailed: {
    id: 'omv.containers.organization.requestFailed',
    defaultMessage: 'That did not work. Check your connection and try again.',
  },
  signInNeeded: {
    id: 'omv.containers.organization.signInNeeded',
    defaultMessage: 'You need to be logged in for this. Log in from the menu, then try again.',
  },
  loginFirst: {
    id: 'omv.containers.organization.loginFirst',
    defaultMessage: 'You need to be logged in to join. Your code is kept until you are back.',
  },
  categoriesFailed: {
    id: 'omv.containers.organization.categoriesFailed',
    defaultMessage: 'The options of this organization could not be loaded.',
  },
  profileFailed: {
    id: 'omv.containers.organization.profileFailed',
    defaultMessage: 'Your profile could not be loaded.',
  },
});
