/*
 * Turns the feed item of a status, its colour flag and the expiry into one card. The expiry acts
 * twice: getRiskStatus receives it when choosing the main text, and an expired item loses its
 * explanation and its link to the details. The date stays, so people can still see how old the
 * status is. Outside the details screen, NextSteps adds hints at the end.
 */
import { styled } from '@mui/material/styles';
import type { ReactNode } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { useAppSelector } from '@/core/store';
import type { FeedItem } from '@/feed';
import { selectOrganizationRegistrations } from '@/state';
import { KitLink, KitText, MarkdownRenderer } from '@/ui';
import { formatAsOf } from './formatAsOf';
import { getRiskStatus } from './getRiskStatus';
import { RegistrationCodeHint } from './RegistrationCodeHint';
import { RiskStatusIcon } from './RiskStatusIcon';
import { riskStatusTexts } from './riskStatusTexts';
import { StatusExpiryNotice } from './StatusExpiryNotice';
import { trackerCardMessages } from './trackerCardMessages';
import { useRiskStatusExpiry } from './useRiskStatusExpiry';
import { yourStatusMessages } from './yourStatusMessages';

const Row = styled('div')(({ theme }) => ({
  display: 'flex',
  // The icon moves below the text only when the longest word needs the room.
  flexWrap: 'wrap',
  columnGap: theme.spacing(2),
}));

/**
 * With a basis of zero, the text claims only the width of its longest word when the row decides
 * whether to wrap, and then grows into the free space.
 */
const StatusText = styled('p')({ flex: '1 1 0', maxWidth: '100%', margin: 0 });

const StatusWord = styled('strong')(({ theme }) => ({
  display: 'block',
  ...theme.typography.h5,
  fontWeight: 'bold',
}));

const Secondary = styled('p')(({ theme }) => ({
  margin: theme.spacing(1, 0),
  color: theme.palette.text.secondary,
}));

/**
 * Renders the b tag in the status texts, which puts the status word on a line of its own.
 */
const statusWord = (parts: ReactNode) => <StatusWord>{parts}</StatusWord>;

type Props = {
  /** The feed item that explains the status. Without one the status is unknown. */
  statusItem?: FeedItem;
  statusLastUpdatedAt?: string;
  /**
   * Counts for the icon only together with statusItem. Without an item the icon gets undefined,
   * which means unknown, and not false, which means green.
   */
  redStatus: boolean;
  showViewDetails?: boolean;
  /** The card is on the status details screen. */
  isViewDetails?: boolean;
};

/** Shows the risk status of the last check-in, or that it has expired. */
export function RiskStatusCard(props: Props) {
  const { statusItem, statusLastUpdatedAt, redStatus, showViewDetails, isViewDetails } = props;
  const intl = useIntl();
  const expiry = useRiskStatusExpiry();
  const status = getRiskStatus({ statusItem, redStatus, hasExpired: expiry?.hasExpired });
  // The icon still goes by statusItem: an expired red status passes true and keeps the glyph for
  // red, in muted colours.
  const validItem = expiry?.hasExpired ? undefined : statusItem;

  return (
    <div>
      <Row>
        <StatusText>
          <KitText text={{ ...riskStatusTexts[status], values: { b: statusWord } }} />
        </StatusText>
        <RiskStatusIcon
          fontIconSize={2}
          isExpired={expiry?.hasExpired}
          status={statusItem && redStatus}
        />
      </Row>
      {statusLastUpdatedAt && <Secondary>{formatAsOf(intl, statusLastUpdatedAt)}</Secondary>}
      {validItem?.content && (
        <MarkdownRenderer
          source={validItem.content}
          escapeHtml={false}
          renderers={{ paragraph: Secondary }}
        />
      )}
      {validItem && showViewDetails && (
        <KitLink to="/yourstatus/moredetails">
          <FormattedMessage {...yourStatusMessages.viewDetails} />
        </KitLink>
      )}
      <StatusExpiryNotice {...expiry} time={expiry?.expiryTimeString} />
      {!isViewDetails && <NextSteps isUnknown={!statusItem} />}
    </div>
  );
}

/**
 * The caller sets isUnknown only when there is no item, so an expired status does not bring up the
 * second hint.
 */
function NextSteps({ isUnknown }: { isUnknown: boolean }) {
  const hasOrganization = useAppSelector(selectOrganizationRegistrations).length > 0;
  return (
    <>
      {!hasOrganization && (
        <Secondary>
          <RegistrationCodeHint />
        </Secondary>
      )}
      {isUnknown && (
        <Secondary>
          <FormattedMessage {...trackerCardMessages.trelVoRiskStatusDescription} />
        </Secondary>
      )}
    </>
  );
}
