import { useState } from 'react';
import { LazyComponent } from '@/core/routing';
import { useAppSelector } from '@/core/store';
import { selectOnboarded } from '@/state';

const loadCarousel = () => import('./OnboardingCarousel');

/** Loads the onboarding carousel for those who have not seen it. */
export function Introduction() {
  const isOnboarded = useAppSelector(selectOnboarded);
  // Keeps the carousel mounted after it was finished in this visit, so that it can fade out.
  const [wasOnboarded] = useState(isOnboarded);
  return isOnboarded && wasOnboarded ? null : <LazyComponent loadComponent={loadCarousel} />;
}
