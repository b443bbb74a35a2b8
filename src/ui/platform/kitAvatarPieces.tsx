/*
 * Collects styled parts for lists whose rows have an icon or image at the start and a chevron. The
 * icon box and the image share one helper for square sizes and one media query, so both can shrink
 * on narrow screens.
 */
import List, { type ListProps } from '@mui/material/List';
import { styled, type Theme } from '@mui/material/styles';

const onSmallPhones = '@media (max-width: 399px)';

const square = (theme: Theme, units: number) => ({
  width: theme.spacing(units),
  height: theme.spacing(units),
});

/**
 * Turns the `dataQaId` prop into the `data-qa-id` attribute. The caller's props come after
 * `disablePadding` and can override it.
 */
const ListWithQaId = ({ dataQaId, ...list }: ListProps & { dataQaId?: string }) => (
  <List disablePadding {...list} data-qa-id={dataQaId} />
);

type IconBoxProps = { $iconBackgroundColor?: string; $variant?: 'rounded' | 'square' };

export const kitAvatarPieces = {
  BorderedList: styled(ListWithQaId)(({ theme }) => ({
    border: `1px solid ${theme.palette.grey[300]}`,
    borderRadius: theme.shape.borderRadius,
  })),

  IconBox: styled('div')<IconBoxProps>(({ theme, $iconBackgroundColor, $variant }) => ({
    ...square(theme, 6),
    display: 'flex',
    flexShrink: 0,
    alignItems: 'center',
    alignSelf: 'flex-start',
    justifyContent: 'center',
    borderRadius: $variant ? { rounded: theme.shape.borderRadius, square: 0 }[$variant] : '50%',
    backgroundColor: $iconBackgroundColor ?? theme.palette.grey[100],
    [onSmallPhones]: {
      ...square(theme, 5),
      fontSize: '0.625rem',
      '& svg': { fontSize: '1.25rem' },
    },
  })),

  /** A number in `$iconPadding` is the size in spacing units, a boolean selects the small size. */
  IconImage: styled('img')<{ $iconPadding?: number | boolean }>(({ theme, $iconPadding }) => {
    // An exact size returns early and so stays the same on small phones.
    if (typeof $iconPadding === 'number') return square(theme, $iconPadding);
    // Left out gives 6 units, and either boolean gives 4; small phones get one unit less, 5 or 3.
    const units = $iconPadding === undefined ? 6 : 4;
    return { ...square(theme, units), [onSmallPhones]: square(theme, units - 1) };
  }),

  ChevronBox: styled('div')(({ theme }) => ({
    display: 'flex',
    alignItems: 'center',
    marginInlineStart: theme.spacing(1),
    color: theme.palette.grey[300],
  })),
};
