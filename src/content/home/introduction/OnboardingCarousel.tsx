/*
 * Connects the shared carousel to the onboarded flag in the store, which alone decides whether it
 * is open. Closing, finishing and skipping each set that flag, and in the native app the start
 * button runs the notification opt-in, which sets it after the permission request has been
 * answered.
 */
import { styled } from '@mui/material/styles';
import { FormattedMessage } from 'react-intl';
import { AnalyticsEventName, useLogEvent } from '@/core/analytics';
import { nativeBridge } from '@/core/native';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { IntroductionCarousel } from '@/shell/widgets';
import { selectOnboarded, setOnboarded } from '@/state';
import { LinkButton } from '@/ui';
import { commonMessages } from '@/vocabulary';
import { homeMessages } from '../homeMessages';
import { introductionSlides } from './introductionSlides';
import { useNotificationOptIn } from './useNotificationOptIn';

const SkipPlace = styled('div')(({ theme }) => ({
  display: 'flex',
  justifyContent: 'center',
  minHeight: 40,
  paddingTop: theme.spacing(1),
}));

function SkipNotifications() {
  const dispatch = useAppDispatch();
  const logEvent = useLogEvent();
  // Skipping logs the permission as disabled without asking the system for it, then ends the
  // introduction.
  const skip = () => {
    logEvent(AnalyticsEventName.notificationPermissionSet, { permission: 'disabled' });
    dispatch(setOnboarded(true));
  };
  return (
    <SkipPlace>
      <LinkButton onClick={skip}>
        <FormattedMessage {...commonMessages.skipButton} />
      </LinkButton>
    </SkipPlace>
  );
}

/**
 * Introduces the app at its first start. In the native app, the last slide asks for permission to
 * send notifications.
 */
export function OnboardingCarousel() {
  const dispatch = useAppDispatch();
  const isOnboarded = useAppSelector(selectOnboarded);
  const optIn = useNotificationOptIn();
  const { isNative } = nativeBridge;
  const finish = () => dispatch(setOnboarded(true));

  // Index 2 is the third and last slide of introductionSlides(). If slides are added or reordered,
  // this key must follow, or the skip button appears on the wrong slide.
  return (
    <IntroductionCarousel
      open={!isOnboarded}
      onClose={finish}
      onStart={isNative ? optIn : finish}
      label={isNative ? homeMessages.turnOnNotifications : homeMessages.carouselTitle}
      overridesByIndex={
        isNative ? { 2: { showBackButton: false, MobileFooterSpacer: <SkipNotifications /> } } : {}
      }
      slides={introductionSlides()}
    />
  );
}

export default OnboardingCarousel;
