import { useState } from 'react';
import { LazyComponent } from '@/core/routing';
import { useAppSelector } from '@/core/store';
import { selectOnboarded } from '@/state';

const loadCarousel = () => import('./OnboardingCarousel');

/** Loads the onboarding carousel for those who have not seen it. */
export function Introduction() {
  const isOnboarded = useAppSelector(selectOnboarded);
  // It stays mounted while it fades out.
  const [wasOnboarded] = useState(isOnboarded);
  return isOnboarded && wasOnboarded ? null : <LazyComponent loadComponent={loadCarousel} />;
}
