/*
 * Shows the carousel stage in a MUI modal that fades in and out. Props for the modal and its box
 * are taken out here, and the remaining ones go to the stage. One layout name is derived from
 * `mobile` and `landscape`. It reaches the styles as a class name and the components inside
 * through context, so both agree.
 */
import Fade from '@mui/material/Fade';
import Modal, { type ModalProps } from '@mui/material/Modal';
import { styled } from '@mui/material/styles';
import { useIntl } from 'react-intl';
import { appCommonMessages } from '../messages/appCommonMessages';
import { inForcedColours } from '../theme/forcedColours';
import { CarouselStage, type CarouselStageProps } from './CarouselStage';
import { CarouselLayoutContext } from './carouselLayout';

/**
 * In the wide layout, the auto margins centre the box in the space above the lowest 32px. In a
 * window 800px high it is 600px high, with 84px above and 116px below. Overflow must stay visible,
 * because the arrows lie outside the box.
 */
const Content = styled('div')(({ theme }) => ({
  position: 'absolute',
  inset: 0,
  display: 'flex',
  flexDirection: 'column',
  backgroundColor: theme.palette.background.paper,
  '&:focus': { outline: 'none' },
  '&.wide': {
    bottom: 32,
    width: '60%',
    maxWidth: 700,
    height: 'calc(100% - 96px)',
    maxHeight: 600,
    margin: 'auto',
    borderRadius: 14,
    boxShadow: theme.shadows[1],
    [inForcedColours]: { border: '1px solid' },
  },
}));

type Props = CarouselStageProps & {
  open?: boolean;
  onClose?: () => void;
  carouselLabel?: string;
  mobile?: boolean;
  /** Uses the landscape layout. Ignored without `mobile`. */
  landscape?: boolean;
  skipFadeIn?: boolean;
  ModalProps?: Partial<ModalProps>;
};

/** A dialog with a carousel of slides, the last of which has a start button. */
export function AutoRotatingCarousel(props: Props) {
  const { open = false, onClose, carouselLabel, mobile, landscape, skipFadeIn, ...rest } = props;
  const { ModalProps: modal, ...stage } = rest;
  const { formatMessage } = useIntl();
  const layout = mobile ? (landscape ? 'phoneLandscape' : 'phone') : 'wide';
  // `modal` comes last, so `ModalProps` can replace the props before it. `closeAfterTransition`
  // keeps the modal until the fade has ended.
  return (
    <Modal open={open} onClose={() => onClose?.()} closeAfterTransition {...modal}>
      <Fade in={open} appear={!skipFadeIn}>
        <Content
          role="dialog"
          aria-modal
          aria-label={carouselLabel}
          aria-roledescription={formatMessage(appCommonMessages.carousel)}
          className={layout}
          // React bubbles clicks from a modal to its parent components, which must ignore them.
          onClick={(event) => event.stopPropagation()}
        >
          <CarouselLayoutContext value={layout}>
            <CarouselStage {...stage} />
          </CarouselLayoutContext>
        </Content>
      </Fade>
    </Modal>
  );
}
