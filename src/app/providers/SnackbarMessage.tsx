import { styled, type Theme } from '@mui/material/styles';
import type { CustomContentProps } from 'notistack';
import { type Ref, useEffect } from 'react';
import { newId } from '@/vocabulary';
import { useLiveDispatch } from './LiveProvider';

type Variant = CustomContentProps['variant'];

const colourOf = ({ palette }: Theme, variant: Variant) => {
  switch (variant) {
    case 'error':
    case 'warning':
      return palette[variant].main;
    case 'success':
      return palette.complete.main;
    default:
      return palette.gray.dark;
  }
};

const Box = styled('div')<{ 'data-variant': Variant }>(({ theme, 'data-variant': variant }) => {
  const colour = colourOf(theme, variant);
  return {
    ...theme.typography.body2,
    display: 'flex',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.spacing(0.5, 2),
    boxSizing: 'border-box',
    width: '100%',
    padding: theme.spacing(1.5, 2),
    borderRadius: theme.shape.borderRadius,
    boxShadow: theme.shadows[6],
    backgroundColor: colour,
    color: theme.palette.getContrastText(colour),
  };
});

type Props = CustomContentProps & { ref?: Ref<HTMLDivElement> };

/** Read out through the live region, or by itself when it brings buttons that must be found. */
export function SnackbarMessage({ id, message, action, variant, style, className, ref }: Props) {
  const announce = useLiveDispatch();
  useEffect(() => {
    if (!action) announce(message, newId());
  }, [action, message, announce]);

  return (
    <Box
      ref={ref}
      role={action ? 'alert' : undefined}
      data-variant={variant}
      style={style}
      className={className}
    >
      <div>{message}</div>
      {action && <div>{typeof action === 'function' ? action(id) : action}</div>}
    </Box>
  );
}
