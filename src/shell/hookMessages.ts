import { defineMessages } from 'react-intl';

/** Messages that `useGeoLocation` and `useCheckStorageQuota` show. */
export const hookMessages = defineMessages({
  locationPermissionConfirmed: {
    id: 'omv.hooks.useGeoLocation.locationPermissionConfirmed',
    defaultMessage: 'Your device location is turned on.',
  },
  locationPermissionOff: {
    id: 'omv.hooks.useGeoLocation.locationPermissionOff',
    defaultMessage: 'Your device location is turned off.',
  },
  locationPermissionDenied: {
    id: 'omv.hooks.useGeoLocation.previouslyDenied',
    defaultMessage: 'You have location access blocked',
    description: 'Device location permissions/settings is off/blocked',
  },
  locationPermissionDeniedSecond: {
    id: 'omv.hooks.useGeoLocation.previouslyDeniedSecond',
    defaultMessage:
      'Please update your location permissions by changing access to your device/browser location in your Settings before trying again.',
  },
  storageLowTitle: {
    id: 'omv.hooks.useCheckStorageQuota.storageLowTitle',
    defaultMessage: 'Device storage is low',
  },
  storageLowConsequence: {
    id: 'omv.hooks.useCheckStorageQuota.storageLowConsequence',
    defaultMessage: 'Some features of the app may fail to function normally.',
  },
});
