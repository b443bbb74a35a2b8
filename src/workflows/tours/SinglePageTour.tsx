/*
 * Shows the current tour step in a modal dialog that skips the tour when it is closed.
 */
import { useId } from 'react';
import { CenteringBox, Dialog, DialogActions, DialogContent, DialogTitle, KitText } from '@/ui';
import { TourButtons } from './TourButtons';
import { tourMessages } from './tourMessages';
import type { TourSteps } from './useTourSteps';

export function SinglePageTour(tour: TourSteps) {
  // A step without a title takes the general tour text, because the title also names the dialog
  // for screen readers through `titleId`.
  const { image, title = tourMessages.tour, content } = tour.step;
  const titleId = useId();
  return (
    <Dialog open fullWidth maxWidth="xs" onClose={tour.skip} aria-labelledby={titleId}>
      <DialogTitle id={titleId} onClose={tour.skip}>
        <KitText text={title} />
      </DialogTitle>
      <DialogContent>
        <CenteringBox hCenter>{image}</CenteringBox>
        {content}
      </DialogContent>
      <DialogActions>
        <TourButtons {...tour} />
      </DialogActions>
    </Dialog>
  );
}
