/*
 * Renders the home card that asks for a status check-in and shows the status from the last one.
 * The card reads the expiry once and shares it: the icon gets the expired flag, and the notice
 * gets the window, the organisation and the time. Description and AudienceStatusIcon read
 * registrations and audience tags from the store themselves, so the card passes neither on.
 */
import { styled } from '@mui/material/styles';
import { FormattedMessage, useIntl } from 'react-intl';
import { useAppSelector } from '@/core/store';
import { feedRegionLabel } from '@/shell/feedParts';
import { InfoCard } from '@/shell/widgets';
import { selectAppUpgrade, selectAudience, selectOrganizationRegistrations } from '@/state';
import { formatMessageOrString } from '@/ui';
import { selfCheckConstants, TrelvoWorkStatusCode } from '@/vocabulary';
import type { TrackerCardProps } from './DailyTrackerCard';
import { RegistrationCodeHint } from './RegistrationCodeHint';
import { RiskStatusIcon } from './RiskStatusIcon';
import { riskStatusTexts } from './riskStatusTexts';
import { StatusExpiryNotice } from './StatusExpiryNotice';
import { trackerCardMessages } from './trackerCardMessages';
import { useIsTrackerDoneToday } from './useIsTrackerDoneToday';
import { useRefreshLocation } from './useRefreshLocation';
import { useRiskStatusExpiry } from './useRiskStatusExpiry';

const Line = styled('span')(({ theme }) => ({
  display: 'block',
  '& + &': { marginTop: theme.spacing(1) },
}));

function Description() {
  const hasOrganization = useAppSelector(selectOrganizationRegistrations).length > 0;
  const isDoneToday = useIsTrackerDoneToday();
  // Both conditions count: someone who checked in today but has no organisation still gets the
  // code hint and the description for a first check-in.
  if (hasOrganization && isDoneToday) {
    return <FormattedMessage {...trackerCardMessages.symptomTrackerSolvaneRedoDescription} />;
  }
  return (
    <>
      {!hasOrganization && (
        <Line>
          <RegistrationCodeHint />
        </Line>
      )}
      <Line>
        <FormattedMessage {...trackerCardMessages.trelVoRiskStatusDescription} />
      </Line>
    </>
  );
}

function AudienceStatusIcon({ hasExpired }: { hasExpired?: boolean }) {
  const intl = useIntl();
  const audience = useAppSelector(selectAudience);
  // Red wins when the audience holds both tags, so a green tag beside it cannot hide it.
  const isRed = audience.includes(TrelvoWorkStatusCode.red);
  const isKnown = isRed || audience.includes(TrelvoWorkStatusCode.green);
  const colour = isRed ? 'red' : 'green';
  const validStatus = hasExpired ? 'expired' : colour;
  // Without a red or green tag the text is the unknown one, even if hasExpired is true. The title
  // below must be plain text, so its handler for the b tag joins the parts instead of making an
  // element.
  const text = riskStatusTexts[isKnown ? validStatus : 'unknown'];
  return (
    <RiskStatusIcon
      fontIconSize={2}
      isExpired={hasExpired}
      status={isKnown ? isRed : undefined}
      title={formatMessageOrString(intl, { ...text, values: { b: (parts) => parts.join('') } })}
    />
  );
}

/** The daily check-in of the maker's edition, with the status that the last one gave. */
export function StatusCheckInCard({ noPrimaryButtons }: TrackerCardProps) {
  const appUpgrade = useAppSelector(selectAppUpgrade);
  // Undefined without a check-in time. The optional chaining and the spread below then pass no
  // values, and the notice renders nothing.
  const expiry = useRiskStatusExpiry();
  const refreshLocation = useRefreshLocation();
  return (
    <InfoCard
      appUpgrade={appUpgrade}
      titleText={trackerCardMessages.symptomTrackerSolvaneTitle}
      contentAuthor={feedRegionLabel()}
      fontIcon={<AudienceStatusIcon hasExpired={expiry?.hasExpired} />}
      descriptionText={<Description />}
      warningText={<StatusExpiryNotice {...expiry} time={expiry?.expiryTimeString} />}
      buttonText={trackerCardMessages.symptomTrackerSolvaneButton}
      buttonSecondary={noPrimaryButtons}
      buttonClickHandler={refreshLocation}
      linkUrl={`${selfCheckConstants.STATUS_CHECK_IN_LINK}&from=/home`}
    />
  );
}
