import { defineMessages } from 'react-intl';

export const brandingMessages = defineMessages({
  countryAppFullName: {
    id: 'omv.containers.welcome.velmora.velmoraRudir19SupportApp',
    // Its hyphen keeps the name of the disease on one line.
    defaultMessage: 'Velmora COVID‑19 Support App',
  },
  provinceLogo: {
    id: 'omv.components.logos.governmentOfEV.title',
    defaultMessage: 'Government of Estrevale Logo',
  },
});
