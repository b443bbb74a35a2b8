import { createContext } from 'react';

/** "phoneLandscape" places the image beside the text, the other layouts place it above. */
type CarouselLayout = 'wide' | 'phone' | 'phoneLandscape';

export const CarouselLayoutContext = createContext<CarouselLayout>('wide');

/** Whether the slide is the one that shows. */
export const IsShownSlideContext = createContext(true);
