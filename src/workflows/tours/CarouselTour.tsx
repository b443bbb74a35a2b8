/*
 * Shows all steps of a tour at once as the slides of a carousel, while the other tour views render
 * just the current step. The carousel reports a change of slide through `goTo`, and closing it
 * skips the tour.
 */
import type { Theme } from '@mui/material/styles';
import useMediaQuery from '@mui/material/useMediaQuery';
import { useIntl } from 'react-intl';
import { AutoRotatingCarousel, appCommonMessages, CarouselSlide, Heading3 } from '@/ui';
import { tourMessages } from './tourMessages';
import type { TourSteps } from './useTourSteps';

/**
 * `isLast` must match the visible slide, because it alone decides what the shared `onStart`
 * callback does. If it were out of date, the button of the last slide would skip the tour instead
 * of calling `next`.
 */
export function CarouselTour({ steps, isLast, locale, goTo, next, skip }: TourSteps) {
  const { formatMessage } = useIntl();
  const isPhone = useMediaQuery(({ breakpoints }: Theme) => breakpoints.down('md'));
  const isLandscape = useMediaQuery('(orientation: landscape)');
  return (
    <AutoRotatingCarousel
      open
      noLooping
      showSkipButton
      showBackButton
      mobile={isPhone}
      landscape={isLandscape}
      carouselLabel={formatMessage(tourMessages.tour)}
      label={locale?.last ?? appCommonMessages.doneButton}
      onChange={goTo}
      // The carousel calls `onStart` for its "Skip" button and for the last step's button.
      onStart={isLast ? next : skip}
      onClose={skip}
    >
      {steps.map(({ image, title, subtitle, content }, index) => (
        <CarouselSlide
          // biome-ignore lint/suspicious/noArrayIndexKey: the steps have no id.
          key={index}
          media={image}
          title={title}
          subtitle={
            <>
              {subtitle && <Heading3 as="h2" text={subtitle} />}
              {content}
            </>
          }
        />
      ))}
    </AutoRotatingCarousel>
  );
}
