import { defineMessages } from 'react-intl';

/** Texts of the settings, location, sharing and registration-code screens. */
export const settingsMessages = defineMessages({
  aboutSettings: { id: 'omv.containers.settings.aboutSettings', defaultMessage: 'About' },
  aboutGovernmentOfVelmora: {
    id: 'omv.containers.settings.aboutGovernmentOfVelmora',
    defaultMessage: 'Government of Velmora',
  },
  aboutVersion: { id: 'omv.containers.settings.aboutVersion', defaultMessage: 'Version' },
  aboutContentDisclaimer: {
    id: 'omv.containers.settings.aboutContentDisclaimer',
    defaultMessage: 'Content Disclaimer',
  },
  aboutPrivacy: { id: 'omv.containers.settings.aboutPrivacy', defaultMessage: 'Privacy' },
  aboutCollectionNotice: {
    id: 'omv.containers.settings.aboutCollectionNotice',
    defaultMessage: 'Collection Notice',
  },
  content: { id: 'omv.containers.settings.content', defaultMessage: 'Content' },
  betaContentTesterEnabledMessage: {
    id: 'omv.containers.settings.betaContentTesterEnabledMessage',
    defaultMessage:
      'You are now a beta content tester! Check the settings page for additional configuration.',
  },
  showDraftContent: {
    id: 'omv.containers.settings.showDraftContent',
    defaultMessage: 'Show draft content if available',
  },
  default: { id: 'omv.containers.settings.default', defaultMessage: 'Default' },
  postalCode: { id: 'omv.containers.settings.postalCode', defaultMessage: 'Postal code' },
  update: { id: 'omv.containers.settings.update', defaultMessage: 'Update' },
  locationSettings: { id: 'omv.containers.settings.locationSettings', defaultMessage: 'Location' },
  confirmLocationSettings: {
    id: 'omv.containers.settings.confirmLocationSettings',
    defaultMessage: 'Confirm',
  },
  languageSettings: { id: 'omv.containers.settings.languageSettings', defaultMessage: 'Language' },
  preferredLanguageSettings: {
    id: 'omv.containers.settings.preferredLanguageSettings',
    defaultMessage: 'Preferred language',
  },
  provinceSettings: {
    id: 'omv.containers.settings.provinceSettings',
    defaultMessage: 'Province or territory',
  },
  editAboutSettings: {
    id: 'omv.containers.settings.editAboutSettings',
    defaultMessage: 'View About Application',
  },
  editLanguageSettings: {
    id: 'omv.containers.settings.editLanguageSettings',
    defaultMessage: 'Edit Language Setting',
  },
  editLocationSettings: {
    id: 'omv.containers.settings.editLocationSettings',
    defaultMessage: 'Edit Location Settings',
  },
  editNotificationsSettings: {
    id: 'omv.containers.settings.editNotificationsSettings',
    defaultMessage: 'Edit Notification Settings',
  },
  editShareAppSettings: {
    id: 'omv.containers.settings.editShareAppSettings',
    defaultMessage: 'View Share The App',
  },
  editRegistrationCodes: {
    id: 'omv.containers.settings.editRegistrationCodes',
    defaultMessage: 'Enter Registration Code',
  },
  editContent: {
    id: 'omv.containers.settings.editContent',
    defaultMessage: 'Edit Content Settings',
  },
  editProvinceSettings: {
    id: 'omv.containers.settings.editProvinceSettings',
    defaultMessage: 'Edit province or territory',
  },
  editDeviceLocation: {
    id: 'omv.containers.settings.editDeviceLocation',
    defaultMessage: 'Edit Device Location Settings',
  },
  editPostalCodesTitle: {
    id: 'omv.containers.settings.editPostalCodesTitle',
    defaultMessage: 'Edit Postal Code',
  },
  notificationsSettings: {
    id: 'omv.containers.settings.notificationsSettings',
    defaultMessage: 'Notifications',
  },
  settingsNotSet: { id: 'omv.containers.settings.settingsNotSet', defaultMessage: 'Not set' },
  locationDesc: {
    id: 'omv.containers.settings.locationDescription',
    defaultMessage: 'Sharing your location:',
  },
  locationBenefitDesc1: {
    id: 'omv.containers.settings.locationBenefitDescription1',
    defaultMessage:
      "Help the province understand the general population's condition in relation to their location.",
  },
  locationBenefitTitle1: {
    id: 'omv.containers.settings.locationBenefitTitle1',
    defaultMessage: "Helps improve the province's response",
  },
  locationBenefitTitle2: {
    id: 'omv.containers.settings.locationBenefitTitle2',
    defaultMessage: 'Provides you with alerts and updates for your area',
  },
  deviceLocation: {
    id: 'omv.containers.settings.deviceLocation',
    defaultMessage: 'Device location',
  },
  deviceLocationHint: {
    id: 'omv.containers.settings.deviceLocationHint',
    defaultMessage: 'Receive alerts based on where I currently am.',
  },
  deviceLocationChange: {
    id: 'omv.containers.settings.deviceLocationChange',
    defaultMessage: 'Based on your current location',
  },
  deviceLocationButton: {
    id: 'omv.containers.settings.deviceLocationButton',
    defaultMessage: 'Turn on location',
  },
  deviceLocationButtonNew: {
    id: 'omv.containers.settings.deviceLocationButtonNew',
    defaultMessage: 'Turn on location sharing',
  },
  deviceLocationSettingStatus: {
    id: 'omv.containers.settings.deviceLocationSettingStatus',
    defaultMessage: 'Use my location',
  },
  deviceLocationSettingStatusOn: {
    id: 'omv.containers.settings.deviceLocationSettingStatusOn',
    defaultMessage: 'On',
  },
  deviceLocationSettingStatusOff: {
    id: 'omv.containers.settings.deviceLocationSettingStatusOff',
    defaultMessage: 'Off',
  },
  deviceLocationSettingStatusLastUpdated: {
    id: 'omv.containers.settings.deviceLocationSettingStatusLastUpdated',
    defaultMessage: 'Last updated on',
  },
  postalCodeDescription: {
    id: 'omv.containers.settings.postalCodeDescription',
    defaultMessage: 'Based on a specific location (e.g. your home, workplace, etc.)',
  },
  postalCodeDeleteButton: {
    id: 'omv.containers.settings.postalCodeDeleteButton',
    defaultMessage: 'Remove Postal Code',
  },
  postalCodeDialogDescription: {
    id: 'omv.containers.settings.postalCodeDialogDescription',
    defaultMessage: 'Add postal code',
  },
  postalCodeUpdateDialogDescription: {
    id: 'omv.containers.settings.postalCodeUpdateDialogDescription',
    defaultMessage: 'Update or remove postal code',
  },
  notificationsButton: {
    id: 'omv.containers.settings.notificationsButton',
    defaultMessage: 'Turn on notifications',
  },
  notificationsDescription: {
    id: 'omv.containers.settings.notificationsDescription',
    defaultMessage: 'You can update notification preferences at any time in your device settings.',
  },
  notificationsAlertsAndUpdates: {
    id: 'omv.containers.settings.notificationsAlertsAndUpdates',
    defaultMessage: 'Alerts and Updates',
  },
  notificationsAllow: {
    id: 'omv.containers.settings.notificationsAllow',
    defaultMessage: 'Allow notifications',
  },
  notificationsRecommended: {
    id: 'omv.containers.settings.notificationsRecommended',
    defaultMessage: 'Recommended',
  },
  notificationsReminders: {
    id: 'omv.containers.settings.notificationsReminders',
    defaultMessage: 'Reminders',
  },
  notificationsOpenTimePicker: {
    id: 'omv.containers.settings.notificationsOpenTimePicker',
    defaultMessage: 'Open time picker',
  },
  notificationsSwitch: {
    id: 'omv.containers.settings.notificationsSwitch',
    defaultMessage: 'turn push notifications on or off',
  },
  notificationsSymptomTrackerSwitch: {
    id: 'omv.containers.settings.notificationsSymptomTrackerSwitch',
    defaultMessage: 'turn reminders for symptom tracker on or off',
  },
  notificationTime: { id: 'omv.containers.settings.notificationTime', defaultMessage: 'Time' },
  notificationPermissionDenied: {
    id: 'omv.containers.settings.notificationPermissionDenied',
    defaultMessage:
      'You have notifications blocked. Please allow notifications for this app in your device settings and try again.',
  },
  shareAppSettings: {
    id: 'omv.containers.settings.shareAppSettings',
    defaultMessage: 'Share the app',
  },
  shareAppDescription: {
    id: 'omv.containers.settings.shareAppDescription',
    defaultMessage: 'Help others stay informed and stop the spread of COVID-19.',
  },
  shareAppSocialMedia: {
    id: 'omv.containers.settings.shareAppSocialMedia',
    defaultMessage: 'Share through social media, email, and more',
  },
  shareAppAppText: {
    id: 'omv.containers.settings.shareAppAppText',
    defaultMessage: 'Share the app',
  },
  shareAppLinkText: {
    id: 'omv.containers.settings.shareAppLinkText',
    defaultMessage: 'or copy the link below',
  },
  shareAppLinkTextWebOnly: {
    id: 'omv.containers.settings.shareAppLinkTextWebOnly',
    defaultMessage: 'Share the link below',
  },
  shareAppSocialShareText: {
    id: 'omv.containers.settings.shareAppSocialShareText',
    defaultMessage:
      'Download the COVID-19 app to stay informed with trusted resources from public health and help stop the spread of COVID-19.',
  },
  shareAppCopyLinkButton: {
    id: 'omv.containers.settings.shareAppCopyLinkButton',
    defaultMessage: 'Copy link',
  },
  registrationCode: {
    id: 'omv.containers.settings.registrationCode',
    defaultMessage: 'Registration code',
  },
  registrationCodes: {
    id: 'omv.containers.settings.registrationCodes',
    defaultMessage: 'Registration codes',
  },
  registrationCodesSettingsTitle: {
    id: 'omv.containers.settings.registrationCodesSettingsTitle',
    defaultMessage: 'Registration Codes',
  },
  verifyEmailTitle: {
    id: 'omv.containers.settings.verifyEmailTitle',
    defaultMessage: 'Verify your email',
  },
  registrationCodesSettingsSubText: {
    id: 'omv.containers.settings.registrationCodesSettingsSubText',
    defaultMessage: 'Add a code from an organization',
  },
  registrationCodesAddOtherOrg: {
    id: 'omv.containers.settings.registrationCodesAddOtherOrg',
    defaultMessage: 'Add another organization',
  },
  registrationCodesOrganizationTitle: {
    id: 'omv.containers.settings.registrationCodesOrganizationTitle',
    defaultMessage: 'Your Organizations',
  },
  organizationsFailed: {
    id: 'omv.containers.settings.organizationsFailed',
    defaultMessage: 'Your organizations could not be loaded.',
  },
  registrationCodesSettingsDescription: {
    id: 'omv.containers.settings.registrationCodesSettingsDescription',
    defaultMessage:
      'A registration code allows you to give organizations permission to view your COVID-19 risk status.',
  },
  registrationCodeEnterCode: {
    id: 'omv.containers.settings.registrationCodeEnterCode',
    defaultMessage: 'Enter Code',
  },
  enterRegistrationCodeTitle: {
    id: 'omv.containers.settings.enterRegistrationCodeTitle',
    defaultMessage: 'Enter registration code',
  },
  enterRegistrationCodeDescription: {
    id: 'omv.containers.settings.enterRegistrationCodeDescription',
    defaultMessage: 'Please enter the registration code provided to you by your organization.',
  },
  registrationCodeConfirmationModalTitle: {
    id: 'omv.containers.settings.registrationCodeConfirmationModalTitle',
    defaultMessage: 'Join {orgName}',
  },
  registrationCodeConfirmationTitle: {
    id: 'omv.containers.settings.registrationCodeConfirmationTitle',
    defaultMessage: 'Are you sure you want to join {lineBreak} {orgName}?',
  },
  registrationCodeConfirmationDescription1: {
    id: 'omv.containers.settings.registrationCodeConfirmationDescription1',
    defaultMessage:
      'By adding the registration code <b>{regCode}</b>, you consent to sharing information with {orgName} through the Solvane Health platform.',
  },
  registrationCodeConfirmationDescription2: {
    id: 'omv.containers.settings.registrationCodeConfirmationDescription2',
    defaultMessage: '{orgName} will receive updates to your COVID-19 risk status.',
  },
  registrationEditCodeConfirmationTitle: {
    id: 'omv.containers.settings.registrationEditCodeConfirmationTitle',
    defaultMessage: 'You have already joined {lineBreak} {orgName}',
  },
  registrationEditCodeConfirmationDescription1: {
    id: 'omv.containers.settings.registrationEditCodeConfirmationDescription1',
    defaultMessage:
      'From this registration code, you have been assigned new details for {orgName}:',
  },
  registrationEditCodeConfirmationDescription2: {
    id: 'omv.containers.settings.registrationEditCodeConfirmationDescription2',
    defaultMessage:
      'Your profile with this organization has been updated with this new information.',
  },
  completeDetailsModalTitle: {
    id: 'omv.containers.settings.completeDetailsModalTitle',
    defaultMessage: 'Information details',
  },
  completeDetailsTitle: {
    id: 'omv.containers.settings.completeDetailsTitle',
    defaultMessage: 'Complete details for {orgName}',
  },
  completeDetailsDescription: {
    id: 'omv.containers.settings.completeDetailsDescription',
    defaultMessage: 'This organization requests you to complete the following information.',
  },
  additionalDetailsTitle: {
    id: 'omv.containers.settings.additionalDetailsTitle',
    defaultMessage: 'Additional Details',
  },
  additionalDetailsDescription: {
    id: 'omv.containers.settings.additionalDetailsDescription',
    defaultMessage: 'Select all the option(s) that best describe you.',
  },
  leaveOrganizationTitle: {
    id: 'omv.containers.settings.leaveOrganizationTitle',
    defaultMessage: 'Are you sure you want to leave {orgName}?',
  },
  leaveOrganizationDescription: {
    id: 'omv.containers.settings.leaveOrganizationDescription',
    defaultMessage: '{orgName} will no longer receive status updates to your COVID-19 risk status.',
  },
  firstName: { id: 'omv.containers.settings.firstName', defaultMessage: 'First name' },
  lastName: { id: 'omv.containers.settings.lastName', defaultMessage: 'Last name' },
  email: { id: 'omv.containers.settings.email', defaultMessage: 'Email' },
  occupation: { id: 'omv.containers.settings.occupation', defaultMessage: 'Occupation' },
  orgAddedSuccess: {
    id: 'omv.containers.settings.orgAddedSuccess',
    defaultMessage: '{orgName} has been added to your list of organizations.',
  },
  orgAddedSuccessDescription: {
    id: 'omv.containers.settings.orgAddedSuccessDescription',
    defaultMessage:
      'This organization will continue to receive updates to your COVID-19 risk status.',
  },
  orgLeftSuccess: {
    id: 'omv.containers.settings.orgLeftSuccess',
    defaultMessage: 'You are no longer part of {orgName}.',
  },
  orgLeftSuccessDescription: {
    id: 'omv.containers.settings.orgLeftSuccessDescription',
    defaultMessage: 'This organization will no longer receive your status updates.',
  },
  goToHome: {
    id: 'omv.containers.settings.registrationCode.resultScreenContent',
    defaultMessage: 'Go to home',
  },
  invalidRegistrationCodeError: {
    id: 'omv.containers.settings.invalidRegistrationCodeError',
    defaultMessage: 'Invalid code. Try again or contact your organization.',
  },
  registrationCodeInUseError: {
    id: 'omv.containers.settings.registrationCodeInUseError',
    defaultMessage: 'This code is in use. You have joined this organization already.',
  },
  emailInvalidText: {
    id: 'omv.containers.settings.emailInvalidText',
    defaultMessage: 'Invalid email',
  },
  continueToCheckInButton: {
    id: 'omv.containers.settings.continueToCheckInButton',
    defaultMessage: 'Continue to check-in',
  },
  skipSharingLocationDetailsLink: {
    id: 'omv.containers.settings.skipSharingLocationDetailsLink',
    defaultMessage: 'Skip sharing location details',
  },
});
