import { defineMessages } from 'react-intl';

/** The names of the main screens, in the tab bar and in their titles. */
export const navigationMessages = defineMessages({
  home: { id: 'omv.components.navigation.home', defaultMessage: 'Home' },
  stats: { id: 'omv.components.navigation.stats', defaultMessage: 'Stats' },
  updates: { id: 'omv.components.navigation.updates', defaultMessage: 'Updates' },
  resources: { id: 'omv.components.navigation.resources', defaultMessage: 'Resources' },
  selfCheck: { id: 'omv.components.navigation.selfCheck', defaultMessage: 'Self-Check' },
  yourStatus: { id: 'omv.components.navigation.yourStatus', defaultMessage: 'Your Status' },
  notifications: {
    id: 'omv.components.navigation.notifications',
    defaultMessage: 'Notifications',
  },
  trelVoHome: { id: 'omv.components.navigation.trelVoHome', defaultMessage: 'Back to home page' },
});
