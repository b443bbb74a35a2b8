/*
 * Declares the country app's full name and the logo text that serves as both title and alternative
 * text.
 */
import { defineMessages } from 'react-intl';

export const brandingMessages = defineMessages({
  countryAppFullName: {
    id: 'omv.containers.welcome.velmora.velmoraRudir19SupportApp',
    defaultMessage: 'Velmora COVID-19 Support App',
  },
  provinceLogo: {
    id: 'omv.components.logos.governmentOfEV.title',
    defaultMessage: 'Government of Estrevale Logo',
  },
});
