/*
 * Holds the react-intl texts for choosing a region. `ProvinceAppRecommendation` fills the
 * placeholder `evAppStoreLink` with a link element, so each translation must keep that name.
 */
import { defineMessages } from 'react-intl';

export const firstSettingsMessages = defineMessages({
  selectProvince: {
    id: 'omv.containers.startupSettings.selectProvince',
    defaultMessage: 'Select your province or territory',
  },
  selectProvinceLabel: {
    id: 'omv.containers.startupSettings.selectProvinceLabel',
    defaultMessage: 'Province or territory',
  },
  evAppDescription: {
    id: 'omv.containers.startupSettings.evAppDescription',
    defaultMessage:
      'For Estrevale users, we recommend that you install the {evAppStoreLink} instead. The EV app has features and content designed specifically for Estrevalians.',
  },
});
