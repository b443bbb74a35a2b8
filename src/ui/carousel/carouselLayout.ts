import { createContext } from 'react';

/** Landscape is that of a phone: the picture stands beside its text there. */
type CarouselLayout = 'wide' | 'phone' | 'phoneLandscape';

export const CarouselLayoutContext = createContext<CarouselLayout>('wide');
