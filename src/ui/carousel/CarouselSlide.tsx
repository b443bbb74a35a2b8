/*
 * Lays out one slide as a scrollable group of media, title and subtitle. Two contexts from the
 * carousel control it. The layout becomes the class name of the root, on which the styles of the
 * inner parts depend, and the other one tells whether the slide is in the tab order.
 */
import { styled } from '@mui/material/styles';
import { type ComponentProps, type CSSProperties, type ReactNode, use } from 'react';
import { KitText } from '../text/KitText';
import type { TextOrMessage } from '../text/message';
import { CarouselLayoutContext, IsShownSlideContext } from './carouselLayout';

const Root = styled('div')(({ theme }) => ({
  display: 'flex',
  flexDirection: 'column',
  height: '100%',
  overflowY: 'auto',
  backgroundColor: theme.palette.background.paper,
  color: theme.palette.text.primary,
  fontFamily: theme.typography.fontFamily,
  textAlign: 'center',
  '&.phoneLandscape': { flexDirection: 'row', alignItems: 'center', textAlign: 'start' },
}));

/**
 * Takes the height that the texts leave over. Below 80px it stops shrinking and the slide scrolls
 * instead.
 */
const Media = styled('div')({
  display: 'flex',
  flex: '1 1 0',
  alignItems: 'flex-end',
  justifyContent: 'center',
  minHeight: 80,
  '.phone > &, .phoneLandscape > &': { alignItems: 'center' },
  '& > *': { maxWidth: '100%', maxHeight: '100%', objectFit: 'contain' },
});

const Texts = styled('div')(({ theme }) => ({
  flexShrink: 0,
  boxSizing: 'border-box',
  width: '100%',
  maxWidth: '32rem',
  margin: '0 auto',
  padding: theme.spacing(4, 3, 2),
  '.phoneLandscape > &': { width: '50%', margin: 0 },
}));

/**
 * The limit in vw takes effect with large text. In a window 320px wide, a root size of 16px gives
 * 24px, but a root size of 32px gives 33.6px instead of 48px.
 */
const Title = styled('h1')(({ theme }) => ({
  margin: '0 0 12px',
  fontFamily: theme.typography.h1.fontFamily,
  fontSize: 'min(1.5rem, 10.5vw)',
  fontWeight: 'bold',
  lineHeight: 4 / 3,
  textWrap: 'balance',
}));

const Subtitle = styled('div')({ fontSize: '0.9375rem', lineHeight: 4 / 3 });

type Props = Omit<ComponentProps<'div'>, 'title'> & {
  media?: ReactNode;
  mediaBackgroundStyle?: CSSProperties;
  title?: TextOrMessage;
  subtitle?: TextOrMessage;
  /** Names the slide for screen readers. */
  descriptiveAriaSubtext?: string;
};

export function CarouselSlide(props: Props) {
  // `root` is applied after the defaults and wins over them. A `className` in it would replace the
  // layout class that the styles select on.
  const { media, mediaBackgroundStyle, title, subtitle, descriptiveAriaSubtext, ...root } = props;
  return (
    <Root
      role="group"
      aria-label={descriptiveAriaSubtext}
      className={use(CarouselLayoutContext)}
      // Focusable, so that the keyboard can scroll a slide that is taller than the screen. MUI's
      // focus trap does not see that the other slides are inert, and would get stuck at them.
      tabIndex={use(IsShownSlideContext) ? 0 : -1}
      {...root}
    >
      <Media style={mediaBackgroundStyle}>{media}</Media>
      <Texts>
        <Title className="slide-title">
          <KitText text={title} />
        </Title>
        <Subtitle>
          <KitText text={subtitle} />
        </Subtitle>
      </Texts>
    </Root>
  );
}
