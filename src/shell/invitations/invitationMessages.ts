/*
 * Holds the texts of the two joining screens: the question and its consequences, the outcomes of
 * accepting, and the states of the details form. Three of them contain `{orgName}`, which must be
 * supplied when they are formatted. `unknownOrganization` and `organization` are the stand-by
 * names for that placeholder.
 */
import { defineMessages } from 'react-intl';

/**
 * Translations are found by `id`, so renaming one detaches its translations and the
 * `defaultMessage` appears instead. A renamed placeholder has to change in the translations and in
 * the callers alike.
 */
export const invitationMessages = defineMessages({
  pageTitle: {
    id: 'omv.containers.token.trelVoInviteIndividual.pageTitle',
    defaultMessage: 'Join Organization',
  },
  title: {
    id: 'omv.containers.token.trelVoInviteIndividual.title',
    defaultMessage: 'Are you sure you want to join {orgName}',
  },
  description: {
    id: 'omv.containers.token.trelVoInviteIndividual.description',
    defaultMessage:
      'By joining this organization, you consent to sharing information with {orgName} through the Solvane Health Platform.',
  },
  acceptInvitationExpired: {
    id: 'omv.containers.token.trelVoInviteIndividual.acceptInvitationExpired',
    defaultMessage: 'Invitation has been expired.',
  },
  acceptInvitationFailed: {
    id: 'omv.containers.token.trelVoInviteIndividual.acceptInvitationFailed',
    defaultMessage: 'Failed to accept invitation.',
  },
  joinOrganizationSuccess: {
    id: 'omv.containers.token.trelVoInviteIndividual.joinOrganizationSuccess',
    defaultMessage: '{orgName} has been added to your list of organizations.',
  },
  unknownOrganization: {
    id: 'omv.containers.token.trelVoInviteIndividual.unknownOrganization',
    defaultMessage: 'Unknown Organization',
  },
  organization: {
    id: 'omv.containers.token.trelVoInviteIndividual.organization',
    defaultMessage: 'Organization',
  },
  detailsNotLoaded: {
    id: 'omv.containers.token.trelVoInviteIndividual.detailsNotLoaded',
    defaultMessage: 'Your details could not be loaded.',
  },
  detailsNotSaved: {
    id: 'omv.containers.token.trelVoInviteIndividual.detailsNotSaved',
    defaultMessage: 'Your details could not be saved. Please try again.',
  },
});
