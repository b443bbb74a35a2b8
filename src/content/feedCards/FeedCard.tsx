import Card, { type CardProps } from '@mui/material/Card';
import { styled } from '@mui/material/styles';
import type { MouseEventHandler, ReactNode, Ref } from 'react';
import { SmartLink } from '../markdownMedia';
import { feedCardLinkProps } from './feedCardLinkProps';

const Box = styled(Card, { shouldForwardProp: (name) => name !== '$isLit' })<{ $isLit?: boolean }>(
  ({ theme, $isLit }) => ({
    position: 'relative',
    width: '100%',
    ...($isLit && {
      '&:focus-within, &:active': {
        backgroundColor: theme.palette.gray.lightest,
        boxShadow: theme.palette.action.hoverRing,
      },
      '@media (hover: hover)': {
        '&:hover': {
          backgroundColor: theme.palette.gray.lightest,
          boxShadow: theme.palette.action.hoverRing,
        },
      },
    }),
  }),
);

const Content = styled('div')(({ theme }) => ({ display: 'flex', padding: theme.spacing(2) }));

type Props = Omit<CardProps, 'ref'> & {
  link?: string | null;
  onCardClick?: MouseEventHandler<HTMLAnchorElement>;
  /** Stands beside the link, not in it. */
  RightActionArea?: ReactNode;
  /** Lights up under the pointer. */
  hover?: boolean;
  /** The card's link, to move the focus there. */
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
