import { styled, useTheme } from '@mui/material/styles';
import useMediaQuery from '@mui/material/useMediaQuery';
import type { ComponentProps } from 'react';
import { useIntl } from 'react-intl';
import { nativeBridge } from '@/core/native';
import { AutoRotatingCarousel, CarouselSlide, type TextOrMessage } from '@/ui';
import { commonMessages } from '@/vocabulary';
import { introductionCarouselMessages as messages } from './introductionCarouselMessages';

const Picture = styled('img')(({ theme }) => ({
  [theme.breakpoints.down('md')]: { maxWidth: '80%' },
}));

const slideNames = [messages.firstSlide, messages.secondSlide];

type Slide = { picture: string; title: TextOrMessage; text: TextOrMessage };

type Props = Omit<ComponentProps<typeof AutoRotatingCarousel>, 'children'> & {
  /** Three slides: the accessible names are "first", "second" and "last". */
  slides: readonly Slide[];
};

/** A carousel that introduces new users to a feature. They can skip it. */
export function IntroductionCarousel({ slides, ...carousel }: Props) {
  const { formatMessage } = useIntl();
  const isMobile = useMediaQuery(useTheme().breakpoints.down('md'));
  return (
    <AutoRotatingCarousel
      label={messages.carouselTitle}
      carouselLabel={formatMessage(messages.onboardingCarouselLabel)}
      arrowImageAlts={{
        left: formatMessage(messages.carouselLeftArrowImageAlt),
        right: formatMessage(messages.carouselRightArrowImageAlt),
      }}
      autoplay={false}
      noLooping
      showSkipButton
      showBackButton
      skipFadeIn={isMobile}
      mobile={isMobile}
      xSmall={useMediaQuery('(max-width: 330px)')}
      landscape={useMediaQuery('(orientation: landscape)')}
      isNative={nativeBridge.isNative}
      {...carousel}
    >
      {slides.map(({ picture, title, text }, index) => (
        <CarouselSlide
          key={picture}
          media={<Picture src={picture} alt="" />}
          title={title}
          subtitle={text}
          descriptiveAriaSubtext={formatMessage(slideNames[index] ?? messages.lastSlide)}
          aria-roledescription={formatMessage(commonMessages.slide)}
        />
      ))}
    </AutoRotatingCarousel>
  );
}
