/*
 * Defines the react-intl texts that tell users when a risk status expires or that it has expired,
 * and how often they must check in.
 */
import { defineMessages } from 'react-intl';

/**
 * Translations are looked up by `id`, so changing one falls back to the default text. Callers must
 * pass a value for each name in braces, and a function for each `b` or `a` tag that a text
 * contains.
 */
export const riskStatusExpiryMessages = defineMessages({
  trelVoRiskStatusExpiryDescription: {
    id: 'omv.containers.home.trelVoRiskStatusExpiryDescription',
    defaultMessage: 'Your status has expired. ',
  },
  trelVoRiskStatusExpiryOrgPreference: {
    id: 'omv.containers.home.trelVoRiskStatusExpiryOrgPreference',
    defaultMessage: '{orgName} requires you to update your status every {orgExpiryWindow} hours.',
  },
  trelVoRiskStatusExpiryAction: {
    id: 'omv.containers.home.trelVoRiskStatusExpiryAction',
    defaultMessage: 'Please check-in as soon as possible.',
  },
  covidRiskStatus: {
    id: 'omv.containers.home.covidRiskStatus',
    defaultMessage: 'COVID-19 Risk Status',
  },
  riskStatusNoOrgExpiryTime: {
    id: 'omv.containers.home.riskStatusNoOrgExpiryTime',
    defaultMessage: 'Expires on <b>{time}</b>. A check-in is required every {expiryWindow} hours.',
  },
  riskStatusOrgExpiryTime: {
    id: 'omv.containers.home.riskStatusOrgExpiryTime',
    defaultMessage:
      'Expires on <b>{time}</b>. A check-in is required every {orgExpiryWindow} hours by <a>one of your organizations</a>.',
  },
});
