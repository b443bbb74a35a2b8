/*
 * Draws the status card that becomes the saved picture, and defines the data and the date text
 * that the sharing screen uses as well. The card takes one `KnownStatus` and shows, from top to
 * bottom, an expiry warning, the coloured symbol, the title, the date and the content.
 */
import { styled, useTheme } from '@mui/material/styles';
import Typography from '@mui/material/Typography';
import { type IntlShape, useIntl } from 'react-intl';
import type { FeedItem } from '@/feed';
import { riskStatusExpiryMessages } from '@/shell/riskStatusExpiryMessages';
import { Alert, formatMessageOrString, glyphs, InheritColourIcon, MarkdownRenderer } from '@/ui';
import { selfCheckMessages } from '../selfCheckMessages';
import { ShareableStatusFrame } from '../status';

/**
 * The frame below has this id and `SaveAsPicture` looks for it, so the page should hold one card
 * at a time.
 */
export const statusCardId = 'statusCard';

/**
 * Unlike the status from `useStatus`, this one must have an item. Without `statusLastUpdatedAt`
 * the line with the date is left out.
 */
export type KnownStatus = {
  statusItem: FeedItem;
  redStatus: boolean;
  statusLastUpdatedAt?: string;
  hasExpired?: boolean;
};

/**
 * `minmax(0, 1fr)` lets the column become narrower than its content, so a long word cannot widen
 * the card.
 */
const Centred = styled('div')(({ theme }) => ({
  display: 'grid',
  gridTemplateColumns: 'minmax(0, 1fr)',
  justifyItems: 'center',
  gap: theme.spacing(1),
  color: theme.palette.text.secondary,
  textAlign: 'center',
  '& > *': { width: '100%' },
}));

/**
 * The doubled `&&` outranks the `& > *` rule of `Centred`. Otherwise the full width would apply
 * and stretch the circle into an ellipse.
 */
const Circle = styled('div')(({ theme }) => ({
  '&&': { width: 'auto' },
  display: 'flex',
  marginBlock: theme.spacing(1),
  padding: '1.875rem',
  borderRadius: '50%',
  color: theme['status-white-background-colour'],
  fontSize: '3.125rem',
}));

/** Returns undefined if `time` is missing, since `formatDate` would then use the current date. */
export function formatCompletedOn(
  intl: IntlShape,
  time: string | undefined,
  day: '2-digit' | 'numeric',
): string | undefined {
  if (!time) return undefined;
  // For the fifth of a month in English, 'numeric' gives 5 and '2-digit' gives 05.
  const date = intl.formatDate(time, { year: 'numeric', month: 'short', day });
  return formatMessageOrString(intl, {
    ...selfCheckMessages.shareYourStatusCompletedOn,
    values: { date },
  });
}

/** The status card that is saved as an image. */
export function ShareableStatusCard(status: KnownStatus) {
  const { statusItem, redStatus, statusLastUpdatedAt, hasExpired } = status;
  const { riskStatus } = useTheme().palette;
  const completedOn = formatCompletedOn(useIntl(), statusLastUpdatedAt, '2-digit');
  return (
    <ShareableStatusFrame id={statusCardId}>
      {hasExpired && (
        <Alert
          severity="warning"
          message={riskStatusExpiryMessages.trelVoRiskStatusExpiryDescription}
        />
      )}
      <Centred>
        <Circle style={{ backgroundColor: riskStatus[redStatus ? 'red' : 'green'] }}>
          <InheritColourIcon icon={redStatus ? glyphs.houseUser : glyphs.walking} />
        </Circle>
        <Typography
          variant="h2"
          color="textPrimary"
          // With large text, a word such as "aujourd’hui" still fits on a line.
          sx={{ fontSize: 'min(1.5rem, 13.5vw)', fontWeight: 700 }}
        >
          {statusItem.title}
        </Typography>
        {completedOn && <Typography variant="subtitle1">{completedOn}</Typography>}
        <MarkdownRenderer source={statusItem.content} escapeHtml={false} />
      </Centred>
    </ShareableStatusFrame>
  );
}
