/*
 * Finds the template of a running tour, lets `useTourSteps` turn it into steps and passes these to
 * the view for the template's type. Without steps it renders nothing and reports the tour as
 * skipped.
 */
import { type ComponentType, useEffect } from 'react';
import type { TourStatus, UserTour } from '@/core/appState';
import { CarouselTour } from './CarouselTour';
import { NoticeTour } from './NoticeTour';
import { SinglePageTour } from './SinglePageTour';
import { TargetedTour } from './TargetedTour';
import { tourTemplates } from './templates/tourTemplates';
import type { TourType } from './tourTemplate';
import { type TourSteps, useTourSteps } from './useTourSteps';

const viewsByType: Record<TourType, ComponentType<TourSteps>> = {
  banner: NoticeTour,
  carousel: CarouselTour,
  kwpCarousel: CarouselTour,
  targeted: TargetedTour,
  singlePage: SinglePageTour,
  inline: NoticeTour,
};

type Props = { tour: UserTour; onEnd: (status: TourStatus) => void };

/** Renders a running tour from its template. */
export function TourView({ tour, onEnd }: Props) {
  const template = tourTemplates.find(({ id }) => id === tour.tour_id);
  const steps = useTourSteps(template, tour, onEnd);
  // Ends a tour without steps, so that other tours can start.
  useEffect(() => {
    // The effect has no dependency list, so `onEnd` is called again after each further render
    // without steps.
    if (!steps) onEnd('skipped');
  });
  // The default type only gives the lookup a key when no template matches.
  const View = viewsByType[template?.type ?? 'singlePage'];
  return steps && <View {...steps} />;
}
