/*
 * Explains a page by dimming everything around one element and placing a small dialog next to it.
 * Each step first makes its optional click, then looks for its element in the next animation
 * frame, and renders nothing until then. If there is no element to highlight, the step appears in
 * the dialog of `SinglePageTour` instead. Later scrolling, resizing and transitions trigger a new
 * measurement, so that the spotlight follows the element.
 */
import Paper from '@mui/material/Paper';
import Popper from '@mui/material/Popper';
import { styled } from '@mui/material/styles';
import FocusTrap from '@mui/material/Unstable_TrapFocus';
import { useEffect, useState } from 'react';
import { useIntl } from 'react-intl';
import { ButtonGroup, Heading3 } from '@/ui';
import { clickElement } from './clickElement';
import { SinglePageTour } from './SinglePageTour';
import { TourButtons } from './TourButtons';
import { tourMessages } from './tourMessages';
import type { ShownStep, TourSteps } from './useTourSteps';

/** Covers the element that a tour explains. Its shadow dims the rest of the page. */
const Spotlight = styled('div')(({ theme }) => ({
  position: 'fixed',
  zIndex: theme.zIndex.modal,
  boxSizing: 'content-box',
  borderRadius: theme.shape.borderRadius,
  boxShadow: `0 0 0 100vmax ${theme.palette.action.active}`,
  cursor: 'pointer',
}));

const Layer = styled(Popper)(({ theme }) => ({ zIndex: theme.zIndex.modal }));

const Box = styled(Paper)(({ theme }) => ({
  display: 'grid',
  gap: theme.spacing(1),
  maxWidth: 'min(26rem, 90vw)',
  padding: theme.spacing(2),
  outline: 'none',
}));

const spotlightMargin = 8;

/**
 * Returns the element to highlight and its current position, or `null` if there is no such element.
 */
function useTarget({ target, clickBeforeStep }: ShownStep) {
  // `undefined` means not measured yet and `null` means that there is nothing to highlight.
  // `TargetedStep` renders these two cases differently.
  const [found, setFound] = useState<{ element: Element; area: DOMRect } | null>();
  useEffect(() => {
    const measure = () => {
      // A step for the whole page has no single element to point at, so "body" counts as not
      // found.
      const element = target === 'body' ? null : document.querySelector(target);
      setFound(element && { element, area: element.getBoundingClientRect() });
      return element;
    };
    if (clickBeforeStep) clickElement(clickBeforeStep)();
    // Measure after the next render, because the click may open the menu that holds the target.
    const frame = requestAnimationFrame(() => measure()?.scrollIntoView({ block: 'nearest' }));
    const listening = new AbortController();
    // Scroll events of inner containers do not bubble up to the window, but `capture` lets it
    // receive them. The shared signal removes all three listeners at once.
    for (const event of ['scroll', 'resize', 'transitionend']) {
      window.addEventListener(event, measure, { capture: true, signal: listening.signal });
    }
    // Without the cancelled frame, a step that is already gone could still scroll the page.
    return () => {
      cancelAnimationFrame(frame);
      listening.abort();
    };
  }, [target, clickBeforeStep]);
  return found;
}

/** Highlights one element after the other. */
export function TargetedTour(tour: TourSteps) {
  // The key mounts a new component for each step. Its state starts as `undefined`, so the position
  // of the previous element is never shown with the new text.
  return <TargetedStep key={tour.index} {...tour} />;
}

function TargetedStep(tour: TourSteps) {
  const { title, content, placement, isTight, spotlightClickHandler } = tour.step;
  const { formatMessage } = useIntl();
  const target = useTarget(tour.step);
  if (target === undefined) return null;
  if (target === null) return <SinglePageTour {...tour} />;

  const { top, left, width, height } = target.area;
  // The padding enlarges the spotlight and the equal negative margin shifts it back, so it grows
  // evenly on all sides. With `left` 50, `width` 100 and padding 8, it covers 42 to 158. The
  // dialog's offset of 16 then leaves a gap of 8 next to the spotlight.
  const padding = isTight ? 0 : spotlightMargin;
  return (
    <>
      <Spotlight
        aria-hidden
        className="tour-spotlight"
        style={{ top, left, width, height, padding, margin: -padding }}
        onClick={spotlightClickHandler}
      />
      <Layer
        open
        role="dialog"
        aria-label={formatMessage(tourMessages.tour)}
        anchorEl={target.element}
        placement={placement === 'top' ? 'top' : 'bottom'}
        modifiers={[{ name: 'offset', options: { offset: [0, 2 * padding] } }]}
      >
        <FocusTrap open>
          <Box tabIndex={-1} onKeyDown={({ key }) => key === 'Escape' && tour.skip()}>
            {title && <Heading3 as="h2" text={title} />}
            <div>{content}</div>
            <ButtonGroup justifyContent="end">
              <TourButtons {...tour} />
            </ButtonGroup>
          </Box>
        </FocusTrap>
      </Layer>
    </>
  );
}
