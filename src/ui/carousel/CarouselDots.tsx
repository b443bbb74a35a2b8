/*
 * Draws one dot button per slide and reports the index of a chosen one. It has no state of its
 * own: the dot at `shown` is filled, so a click shows only once the parent passes a new value.
 */
import { styled } from '@mui/material/styles';
import { useIntl } from 'react-intl';
import { focusRing } from '../theme/focusRing';
import { markInForcedColours } from '../theme/forcedColours';
import { carouselMessages } from './carouselMessages';

const Row = styled('div')({ display: 'flex', justifyContent: 'center' });

/**
 * The button is larger than the 10px circle that it draws, which makes it easier to hit.
 */
const Dot = styled('button')(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  width: 32,
  height: 44,
  padding: 0,
  border: 0,
  borderRadius: 4,
  backgroundColor: 'transparent',
  cursor: 'pointer',
  '&:focus-visible': focusRing(theme),
  '&::before': {
    content: '""',
    boxSizing: 'border-box',
    width: 10,
    height: 10,
    border: `1px solid ${theme.palette.primary.main}`,
    borderRadius: '50%',
  },
  '&[aria-current]::before': {
    backgroundColor: theme.palette.primary.main,
    ...markInForcedColours,
  },
}));

type Props = { count: number; shown: number; onChoose: (slide: number) => void };

export function CarouselDots({ count, shown, onChoose }: Props) {
  const { formatMessage } = useIntl();
  // `aria-current` must be absent from the other dots. React would write `false` as an attribute,
  // and the `[aria-current]` style would match it.
  return (
    <Row>
      {Array.from({ length: count }, (_, slide) => (
        <Dot
          // biome-ignore lint/suspicious/noArrayIndexKey: dots differ only in their position.
          key={slide}
          type="button"
          aria-current={slide === shown || undefined}
          aria-label={formatMessage(carouselMessages.slide, { number: slide + 1, count })}
          onClick={() => onChoose(slide)}
        />
      ))}
    </Row>
  );
}
