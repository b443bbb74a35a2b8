/*
 * Holds the index of the carousel and connects its parts. Swipes, arrows, dots, arrow keys,
 * autoplay and the footer's Back and Next all go through `change`, which stores the new index and
 * reports the slide. While looping, the index has no limits, so that the track keeps moving in one
 * direction, and `placeOf` turns it into a slide. Skip and the start button call `onStart` without
 * changing the index.
 */
import { styled } from '@mui/material/styles';
import useMediaQuery from '@mui/material/useMediaQuery';
import {
  Children,
  type CSSProperties,
  type ReactNode,
  use,
  useEffect,
  useEffectEvent,
  useState,
} from 'react';
import type { TextOrMessage } from '../text/message';
import { useDirection } from '../theme/useDirection';
import { CarouselArrows } from './CarouselArrows';
import { CarouselButtons } from './CarouselButtons';
import { CarouselDots } from './CarouselDots';
import { CarouselLayoutContext, IsShownSlideContext } from './carouselLayout';
import { SwipeView } from './SwipeView';

/**
 * `minHeight: 0` lets the card become lower than its content, so that a tall slide scrolls and the
 * footer stays in view.
 */
const Card = styled('div')({
  flex: '1 1 0',
  minHeight: 0,
  borderRadius: 'inherit',
  overflow: 'hidden',
});

const Footer = styled('div')(({ theme }) => ({
  flexShrink: 0,
  boxSizing: 'border-box',
  padding: theme.spacing(1, 4),
  '.phoneLandscape > &': { alignSelf: 'flex-end', width: '50%' },
}));

/**
 * The landscape rule has the same specificity as `x-small` and wins because it comes last.
 */
const FooterSpacer = styled('div')({
  height: 40,
  '&.x-small': { height: 30, '@media (max-width: 365px)': { height: 10 } },
  '.phoneLandscape &': { height: 0 },
});

type SlideOverrides = { showBackButton?: boolean; MobileFooterSpacer?: ReactNode };

export type CarouselStageProps = {
  children?: ReactNode;
  /** Called with the index of the slide that is now shown. */
  onChange?: (slide: number) => void;
  /** Called by "Skip", and by the main button on the last slide. */
  onStart?: () => void;
  /** Label of the main button on the last slide. Without it there is no main button. */
  label?: TextOrMessage;
  showSkipButton?: boolean;
  showBackButton?: boolean;
  /** Options for single slides, by slide index. */
  overridesByIndex?: Readonly<Record<number, SlideOverrides | undefined>>;
  /** Stops at the last slide instead of continuing with the first. */
  noLooping?: boolean;
  /** Moves on to the next slide automatically. Ignored with `noLooping`. */
  autoplay?: boolean;
  /** Time in ms for which `autoplay` shows each slide. */
  interval?: number;
  xSmall?: boolean;
  /**
   * Adds the footer spacer in the wide layout too. The phone layouts have it anyway.
   */
  isNative?: boolean;
  hideArrows?: boolean;
  arrowImageAlts?: { left?: string; right?: string };
  containerStyle?: CSSProperties;
};

export function CarouselStage({ children, onChange, noLooping, ...options }: CarouselStageProps) {
  const { autoplay = true, interval = 3000, overridesByIndex = {}, xSmall, isNative } = options;
  // `toArray` drops null, undefined and booleans, so a slide left out by a condition does not
  // count in any index.
  const slides = Children.toArray(children);
  const isWide = use(CarouselLayoutContext) === 'wide';
  const isRtl = useDirection() === 'rtl';
  const wantsNoMotion = useMediaQuery('(prefers-reduced-motion: reduce)');

  // While looping, the index also runs below 0 and past the last slide. See `placeOf`.
  const [index, setIndex] = useState(0);
  const count = slides.length;
  // The remainder of a negative number is negative in JavaScript, hence the second step. With 3
  // slides, -1 gives (-1 + 3) % 3 = 2, and 3 gives 0.
  const placeOf = (anyIndex: number) => ((anyIndex % count) + count) % count;
  const isEndless = !noLooping && count > 1;
  const hasPrevious = isEndless || index > 0;
  const hasNext = isEndless || index < count - 1;

  // Does not check the range. Without looping, callers must not offer a step past either end.
  const change = (newIndex: number) => {
    setIndex(newIndex);
    onChange?.(placeOf(newIndex));
  };

  // An effect event sees the latest index without being a dependency. The interval therefore runs
  // on when the slide changes, even after a change by hand.
  const moveOn = useEffectEvent(() => change(index + 1));
  const movesOn = isEndless && autoplay && !wantsNoMotion;
  useEffect(() => {
    if (!movesOn) return;
    const timer = setInterval(moveOn, interval);
    return () => clearInterval(timer);
  }, [movesOn, interval]);

  // In right-to-left text the next slide is on the left, so the keys swap.
  const followArrowKeys = useEffectEvent(({ key }: KeyboardEvent) => {
    if (key === 'ArrowLeft') change(isRtl ? index + 1 : index - 1);
    if (key === 'ArrowRight') change(isRtl ? index - 1 : index + 1);
  });
  // Listens on the document, so the keys work wherever the focus is. It does so only while
  // looping, when no step can leave the range.
  useEffect(() => {
    if (!isEndless) return;
    const follow = (event: KeyboardEvent) => followArrowKeys(event);
    document.addEventListener('keydown', follow);
    return () => document.removeEventListener('keydown', follow);
  }, [isEndless]);

  const slide = placeOf(index);
  // An override of `false` hides the button, while a missing one falls back to the general option.
  const { showBackButton = options.showBackButton, MobileFooterSpacer } =
    overridesByIndex[slide] ?? {};
  // While looping, only the current slide and its neighbours are rendered: index 3 of 3 slides
  // renders places 2, 3 and 4, which are slides 2, 0 and 1. The footer buttons get the raw index,
  // so at index 3 the main button is still the start button. Choosing a dot brings the index back
  // into the normal range.
  return (
    <>
      <Card aria-live="polite">
        <SwipeView
          index={index}
          places={isEndless ? [index - 1, index, index + 1] : slides.map((_, place) => place)}
          onChange={change}
          style={options.containerStyle}
        >
          {(place) => (
            <IsShownSlideContext value={place === index}>
              {slides[placeOf(place)]}
            </IsShownSlideContext>
          )}
        </SwipeView>
      </Card>
      <Footer>
        <CarouselButtons
          isFirst={index === 0}
          isLast={index >= count - 1}
          onBack={() => change(index - 1)}
          onNext={() => change(index + 1)}
          onStart={options.onStart}
          label={options.label}
          showSkipButton={options.showSkipButton}
          showBackButton={showBackButton}
        />
        {count > 1 &&
          (!isWide || isNative) &&
          (MobileFooterSpacer ?? <FooterSpacer className={xSmall ? 'x-small' : undefined} />)}
        {count > 1 && <CarouselDots count={count} shown={slide} onChoose={change} />}
      </Footer>
      {isWide && !options.hideArrows && count > 1 && (
        <CarouselArrows
          onPrevious={hasPrevious ? () => change(index - 1) : undefined}
          onNext={hasNext ? () => change(index + 1) : undefined}
          alts={options.arrowImageAlts}
        />
      )}
    </>
  );
}
