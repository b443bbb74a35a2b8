/*
 * Shows the current tour step in an alert fixed to the bottom of the window, with the image and
 * the tour buttons in its action area.
 */
import { styled } from '@mui/material/styles';
import { Alert, ButtonGroup } from '@/ui';
import { TourButtons } from './TourButtons';
import type { TourSteps } from './useTourSteps';

/**
 * On a wide screen the inline insets, the maximum width and the automatic margins together centre
 * the notice. The safe area is added to the bottom distance, so that the system bar of a phone
 * does not cover the buttons.
 */
const Notice = styled(Alert)(({ theme }) => ({
  position: 'fixed',
  insetInline: theme.spacing(2),
  bottom: `calc(${theme.spacing(2)} + env(safe-area-inset-bottom))`,
  zIndex: theme.zIndex.modal,
  flexWrap: 'wrap',
  alignItems: 'center',
  maxWidth: theme.breakpoints.values.sm,
  marginInline: 'auto',
  boxShadow: theme.shadows[6],
}));

/** Shows the steps in a banner or an inline notice. The rest of the screen remains usable. */
export function NoticeTour(tour: TourSteps) {
  const { title, image, content } = tour.step;
  return (
    <Notice
      severity="info"
      title={title}
      message={content}
      action={
        <>
          {image}
          <ButtonGroup justifyContent="end" sx={{ flexGrow: 1 }}>
            <TourButtons {...tour} />
          </ButtonGroup>
        </>
      }
    />
  );
}
