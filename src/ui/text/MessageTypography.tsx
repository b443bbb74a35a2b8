/*
 * Renders a message or node in MUI's `Typography`. Messages also get a `strong` tag, whose content
 * goes through the same component again.
 */
import { styled } from '@mui/material/styles';
import Typography, { type TypographyProps } from '@mui/material/Typography';
import type { ElementType, ReactNode } from 'react';
import { KitText } from './KitText';
import { isIntlMessage, type TextOrMessage } from './message';

type Props = Omit<TypographyProps, 'children' | 'gutterBottom' | 'fontWeight'> & {
  children?: TextOrMessage;
  component?: ElementType;
  fontWeight?: number | string;
  strong?: boolean;
  /** Bottom margin in spacing units, or true for the default margin of the variant. */
  gutterBottom?: boolean | number;
};

/**
 * In spacing units. Variants that are not listed get 1.
 */
const gutters: Record<string, number> = { h1: 3, h2: 2, h3: 1 };

/**
 * These two props exist only for the styles below. `Typography` does not know them and would pass
 * them on to the DOM element.
 */
const Root = styled(Typography, {
  shouldForwardProp: (name) => name !== 'weight' && name !== 'gutter',
})<{ weight?: number | string; gutter: number }>(({ theme, weight, gutter }) => ({
  fontWeight: weight,
  marginBottom: theme.spacing(gutter),
  [theme.breakpoints.down('sm')]: { overflowWrap: 'anywhere' },
}));

export function MessageTypography(props: Props) {
  const { children, fontWeight, strong, gutterBottom, ...typography } = props;
  // `true` with variant h2 gives 2, a number is used as it is, and `false` or `undefined` ends as
  // 0.
  const gutter = gutterBottom === true ? (gutters[typography.variant ?? ''] ?? 1) : gutterBottom;

  const strongPart = (parts: ReactNode) => (
    <MessageTypography {...typography} component="strong" color="textSecondary" strong>
      {parts}
    </MessageTypography>
  );
  // The message's own values come last, so its own `strong` replaces the default one.
  const text = isIntlMessage(children)
    ? { ...children, values: { strong: strongPart, ...children.values } }
    : children;

  return (
    <Root {...typography} weight={strong ? 'bold' : fontWeight} gutter={gutter || 0}>
      <KitText text={text} />
    </Root>
  );
}
