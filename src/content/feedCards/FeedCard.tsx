import Card, { type CardProps } from '@mui/material/Card';
import { styled } from '@mui/material/styles';
import type { MouseEventHandler, ReactNode, Ref } from 'react';
import { focusRing } from '@/ui';
import { SmartLink } from '../markdownMedia';
import { feedCardLinkProps } from './feedCardLinkProps';

const Box = styled(Card, { shouldForwardProp: (name) => name !== '$isLit' })<{ $isLit?: boolean }>(
  ({ theme, $isLit }) => {
    const { palette } = theme;
    const lit = $isLit && {
      backgroundColor: palette.gray.lightest,
      boxShadow: palette.action.hoverRing,
    };
    return {
      position: 'relative',
      width: '100%',
      // Room for the focus ring.
      overflow: 'visible',
      '&:focus-within, &:active': lit,
      '@media (hover: hover)': { '&:hover': lit },
      '& > a': { display: 'block', borderRadius: 'inherit' },
      '& > a:focus-visible': focusRing(theme),
    };
  },
);

const Content = styled('div')(({ theme }) => ({
  display: 'flex',
  gap: theme.spacing(1),
  padding: theme.spacing(2),
}));

type Props = Omit<CardProps, 'ref'> & {
  link?: string | null;
  onCardClick?: MouseEventHandler<HTMLAnchorElement>;
  /** Rendered next to the card's link, so that its buttons are not inside the link. */
  RightActionArea?: ReactNode;
  /** Whether the card is highlighted while it is hovered, focused or pressed. */
  hover?: boolean;
  /** Ref to the card's link, so that the caller can focus it. */
  ref?: Ref<HTMLAnchorElement>;
};

export function FeedCard(props: Props) {
  const { link, onCardClick, RightActionArea, hover, ref, children, ...card } = props;
  const target = feedCardLinkProps(link);
  const content = <Content>{children}</Content>;
  return (
    <Box {...card} $isLit={hover}>
      {target ? (
        <SmartLink {...target} ref={ref} onClick={onCardClick}>
          {content}
        </SmartLink>
      ) : (
        content
      )}
      {RightActionArea}
    </Box>
  );
}
