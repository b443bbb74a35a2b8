/*
 * Draws one glyph for both priorities and takes its colour and its title from a table, so the
 * title tells them apart without colour.
 */
import { useTheme } from '@mui/material/styles';
import { useIntl } from 'react-intl';
import type { FeedItem } from '@/feed';
import { glyphs, InheritColourIcon } from '@/ui';
import { homeMessages } from '../home';

/**
 * The keys are the priorities that have an icon. `as const` keeps each colour a literal type,
 * which can index the palette.
 */
const marks = {
  critical: { colour: 'error', title: homeMessages.priorityIconCritical },
  urgent: { colour: 'warning', title: homeMessages.priorityIconUrgent },
} as const;

/** Warning icon for critical and urgent items. Other items have none. */
export function FeedPriorityIcon({ priority }: Pick<FeedItem, 'priority'>) {
  const { palette } = useTheme();
  const { formatMessage } = useIntl();
  // Comes after the hooks, because React needs the same hooks in each render. It also narrows the
  // priority to the keys of marks.
  if (priority !== 'critical' && priority !== 'urgent') return null;
  const { colour, title } = marks[priority];
  return (
    <InheritColourIcon
      icon={glyphs.exclamationCircle}
      title={formatMessage(title)}
      style={{ color: palette[colour].main, fontSize: '1.6em' }}
    />
  );
}
