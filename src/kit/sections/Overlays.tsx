/*
 * Opens sample overlays from a row of buttons, one at a time. The buttons and the overlays both
 * come from the `overlays` table, so a new entry there gets its button too. A button stores its
 * name in `opened`, and each draw function then learns whether its own name matches and gets a
 * callback that clears the state. The draw functions run at every render, closed or not, so that a
 * dialog stays mounted and is told when to close.
 */
import Stack from '@mui/material/Stack';
import type { Theme } from '@mui/material/styles';
import useMediaQuery from '@mui/material/useMediaQuery';
import { type ReactNode, useState } from 'react';
import {
  AutoRotatingCarousel,
  BodyText,
  BsStyleButton,
  ButtonGroup,
  CarouselSlide,
  Dialog,
  DialogActions,
  DialogContent,
  DialogTitle,
  glyphs,
  Heading2,
  InheritColourIcon,
  LoadingStatus,
  LoadingStatusProvider,
  Tooltip,
} from '@/ui';

/**
 * The caller owns the open state, and an overlay can only ask to be closed. An implementation may
 * leave `close` out, as `failed` does.
 */
type Overlay = (isOpen: boolean, close: () => void) => ReactNode;

const plain: Overlay = (isOpen, close) => (
  <Dialog open={isOpen} onClose={close} responsiveFullScreen="xs">
    <DialogTitle onClose={close}>Leave the self-check?</DialogTitle>
    <DialogContent centered>
      <BodyText text="Your answers stay on this device, and you can go on with them later." />
    </DialogContent>
    <DialogActions>
      <BsStyleButton onClick={close}>Stay</BsStyleButton>
      <BsStyleButton bsStyle="primary" onClick={close}>
        Leave
      </BsStyleButton>
    </DialogActions>
  </Dialog>
);

/**
 * `loading` is constant, so the content stays in its loading state until the dialog is closed.
 * Without actions, the ways out are the title's button and `onClose`.
 */
const loading: Overlay = (isOpen, close) => (
  <Dialog open={isOpen} onClose={close}>
    <DialogTitle onClose={close} buttonPosition="left">
      Clinics near you
    </DialogTitle>
    <DialogContent loading name="clinics">
      <BodyText text="The list of clinics shows here as soon as it has arrived." />
    </DialogContent>
  </Dialog>
);

/**
 * Mounts the error only while it is open, because LoadingStatus gets no open flag. It takes no
 * `close` either, so it goes away when the button of another overlay puts a different name in
 * `opened`.
 */
const failed: Overlay = (isOpen) => (
  <LoadingStatusProvider>
    {isOpen && (
      <LoadingStatus
        error={{
          status: 503,
          statusText: 'Service Unavailable',
          message: 'We could not load the updates.',
          issue: [{ diagnostics: 'The service is being looked after. Try again in an hour.' }],
        }}
      />
    )}
  </LoadingStatusProvider>
);

/**
 * Called as a function, so the carousel gets the CarouselSlide elements themselves as children.
 * The title is the key and must be unique within a carousel.
 */
const slide = (icon: (typeof glyphs)[keyof typeof glyphs], title: string, subtitle: string) => (
  <CarouselSlide
    key={title}
    media={<InheritColourIcon icon={icon} size="9x" />}
    title={title}
    subtitle={subtitle}
    aria-roledescription="Slide"
    descriptiveAriaSubtext={title}
  />
);

/**
 * A component of its own because it calls hooks, and Overlays calls the draw functions in a loop.
 */
function Introduction({ isOpen, close }: { isOpen: boolean; close: () => void }) {
  // True below the theme's `md` breakpoint, which is 900 pixels unless the theme changes it.
  const isPhone = useMediaQuery(({ breakpoints }: Theme) => breakpoints.down('md'));
  const isLandscape = useMediaQuery('(orientation: landscape)');
  return (
    <AutoRotatingCarousel
      open={isOpen}
      onClose={close}
      onStart={close}
      carouselLabel="Onboarding"
      label="Get started"
      mobile={isPhone}
      landscape={isLandscape}
      noLooping
      showSkipButton
      showBackButton
    >
      {slide(glyphs.clipboardCheck, 'Assess your risk', 'Check your symptoms at any time.')}
      {slide(glyphs.lightbulb, 'Know what to do', 'Read up-to-date advice for where you live.')}
      {slide(glyphs.bell, 'Stay informed', 'Receive the latest updates from trusted sources.')}
    </AutoRotatingCarousel>
  );
}

const overlays = {
  Dialog: plain,
  'Loading dialog': loading,
  'Failed section': failed,
  Carousel: (isOpen: boolean, close: () => void) => <Introduction isOpen={isOpen} close={close} />,
};

export default function Overlays() {
  // Undefined while nothing is open. As it holds one name, opening 'Carousel' after 'Failed
  // section' also ends the latter.
  const [opened, setOpened] = useState<string>();
  return (
    <Stack component="section" spacing={2} useFlexGap>
      <Heading2 text="Dialogs and what lies above the page" />
      <ButtonGroup justifyContent="start">
        {Object.keys(overlays).map((name) => (
          <BsStyleButton key={name} onClick={() => setOpened(name)}>
            {name}
          </BsStyleButton>
        ))}
      </ButtonGroup>
      <div>
        <Tooltip interactive html="Only you and the people you choose can see this.">
          <span>Point here for a tooltip</span>
        </Tooltip>
      </div>
      {Object.entries(overlays).map(([name, draw]) => (
        <div key={name}>{draw(name === opened, () => setOpened(undefined))}</div>
      ))}
    </Stack>
  );
}
