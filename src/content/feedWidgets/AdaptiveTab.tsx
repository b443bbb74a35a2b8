import { styled } from '@mui/material/styles';
import Tab, { type TabProps } from '@mui/material/Tab';
import { getFontSize } from '@/shell/branding';

const largestLabelInPx = 33;

/** A tab whose label does not overflow when the system's font is very large. */
export function AdaptiveTab({ style, ...tab }: TabProps) {
  const body = getFontSize('body');
  const isTooLarge = body?.unit === 'px' && body.pointSize > largestLabelInPx;
  return <Tab {...tab} style={isTooLarge ? { ...style, fontSize: largestLabelInPx } : style} />;
}

export const FeedTab = styled(AdaptiveTab)({ textTransform: 'none' });
