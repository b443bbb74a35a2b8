import { styled, useTheme } from '@mui/material/styles';
import useMediaQuery from '@mui/material/useMediaQuery';
import { FormattedMessage, useIntl } from 'react-intl';
import { AnalyticsEventName, useLogEvent } from '@/core/analytics';
import { nativeBridge } from '@/core/native';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { selectOnboarded, setOnboarded } from '@/state';
import { AutoRotatingCarousel, CarouselSlide, LinkButton } from '@/ui';
import { commonMessages } from '@/vocabulary';
import { homeMessages } from '../homeMessages';
import { introductionSlides } from './introductionSlides';
import { useNotificationOptIn } from './useNotificationOptIn';

const Picture = styled('img')(({ theme }) => ({
  [theme.breakpoints.down('md')]: { maxWidth: '80%' },
}));

const SkipPlace = styled('div')(({ theme }) => ({
  display: 'flex',
  justifyContent: 'center',
  minHeight: 40,
  paddingTop: theme.spacing(1),
}));

function SkipNotifications() {
  const dispatch = useAppDispatch();
  const logEvent = useLogEvent();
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

/** Introduces the app at its first start; inside the native shell it ends with the notifications. */
export function OnboardingCarousel() {
  const { formatMessage } = useIntl();
  const { breakpoints } = useTheme();
  const dispatch = useAppDispatch();
  const isOnboarded = useAppSelector(selectOnboarded);
  const optIn = useNotificationOptIn();
  const { isNative } = nativeBridge;
  const isMobile = useMediaQuery(breakpoints.down('md'));
  const finish = () => dispatch(setOnboarded(true));

  return (
    <AutoRotatingCarousel
      open={!isOnboarded}
      onClose={finish}
      onStart={isNative ? optIn : finish}
      label={isNative ? homeMessages.turnOnNotifications : homeMessages.carouselTitle}
      carouselLabel={formatMessage(homeMessages.onboardingCarouselLabel)}
      arrowImageAlts={{
        left: formatMessage(homeMessages.carouselLeftArrowImageAlt),
        right: formatMessage(homeMessages.carouselRightArrowImageAlt),
      }}
      overridesByIndex={
        isNative ? { 2: { showBackButton: false, MobileFooterSpacer: <SkipNotifications /> } } : {}
      }
      autoplay={false}
      noLooping
      showSkipButton
      showBackButton
      skipFadeIn={isMobile}
      mobile={isMobile}
      xSmall={useMediaQuery('(max-width: 330px)')}
      landscape={useMediaQuery('(orientation: landscape)')}
      isNative={isNative}
    >
      {introductionSlides().map(({ picture, title, text, name }) => (
        <CarouselSlide
          key={title.id}
          media={<Picture src={picture} alt="" />}
          title={title}
          subtitle={text}
          descriptiveAriaSubtext={formatMessage(name)}
          aria-roledescription={formatMessage(commonMessages.slide)}
        />
      ))}
    </AutoRotatingCarousel>
  );
}
