/*
 * Centres its children across, down or as text. Each flag adds a class to one styled `div`, so the
 * flags can be combined.
 */
import { styled } from '@mui/material/styles';
import type { ReactNode } from 'react';

/**
 * Vertical centring shows only if the parent has a definite height for the 100% to refer to.
 */
const Box = styled('div')({
  '&.h-center': { display: 'flex', justifyContent: 'center' },
  '&.v-center': { display: 'flex', alignItems: 'center', height: '100%' },
  '&.text-center': { textAlign: 'center' },
});

type Props = {
  hCenter?: boolean;
  vCenter?: boolean;
  textCenter?: boolean;
  className?: string;
  children?: ReactNode;
};

export function CenteringBox({ hCenter, vCenter, textCenter, className, children }: Props) {
  const classes = [
    className,
    hCenter && 'h-center',
    vCenter && 'v-center',
    textCenter && 'text-center',
  ];
  return <Box className={classes.filter(Boolean).join(' ')}>{children}</Box>;
}
