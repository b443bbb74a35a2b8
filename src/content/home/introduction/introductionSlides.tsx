/*
 * Builds the three onboarding slides from the edition flags and the platform. The list is made
 * anew at each call, and OnboardingCarousel calls it on each render.
 */
import { FormattedMessage } from 'react-intl';
import { nativeBridge } from '@/core/native';
import { runtimeConfig } from '@/core/settings';
import { homeMessages } from '../homeMessages';
import assess from './pictures/assess.svg?no-inline';
import knowWhatToDo from './pictures/knowWhatToDo.svg?no-inline';
import knowWhatToDoInVelmora from './pictures/knowWhatToDoInVelmora.svg?no-inline';
import stayInformed from './pictures/stayInformed.svg?no-inline';

/**
 * Replaces the plain update text in the native app only, where the start button leads to the
 * permission request.
 */
const UpdatesAndNotifications = () => (
  <>
    <FormattedMessage {...homeMessages.receiveUpdates} tagName="div" />
    <FormattedMessage {...homeMessages.notificationsRecommended} tagName="strong" />
    <div>
      <FormattedMessage {...homeMessages.updatePreferencesSettings} tagName="em" />
    </div>
  </>
);

/** The slides of the onboarding carousel. Their texts depend on the edition. */
export function introductionSlides() {
  const { isDoveruzUdu, isVelmoraApp } = runtimeConfig;
  // The notification slide must stay third, because OnboardingCarousel changes the slide at index
  // 2. With isDoveruzUdu set, the first two slides change their wording, while the third depends
  // only on isNative.
  return [
    {
      picture: assess,
      title: isDoveruzUdu ? homeMessages.shareRiskStatus : homeMessages.assessYourRisk,
      text: isDoveruzUdu ? homeMessages.understandRiskStatus : homeMessages.checkYourSymptoms,
    },
    {
      picture: isVelmoraApp ? knowWhatToDoInVelmora : knowWhatToDo,
      title: homeMessages.carouselSlideThreeTitle,
      text: isDoveruzUdu ? homeMessages.learnNextSteps : homeMessages.readUpdatedResources,
    },
    {
      picture: stayInformed,
      title: homeMessages.carouselSlideOneTitle,
      text: nativeBridge.isNative ? <UpdatesAndNotifications /> : homeMessages.receiveUpdates,
    },
  ];
}
