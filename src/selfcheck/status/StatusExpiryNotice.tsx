/*
 * Renders the notice about the status's expiry, in one of two forms. StatusExpiryNotice first
 * rejects incomplete data, then picks the text: ExpiredText asks for a new check-in, and
 * ExpiryTimeText says when the status will expire. Both take the same window, and an
 * organisation's name changes what each of them says. The box turns yellow only in the expired
 * form.
 */
import { styled } from '@mui/material/styles';
import type { ReactNode } from 'react';
import { FormattedMessage } from 'react-intl';
import { riskStatusExpiryMessages } from '@/shell/riskStatusExpiryMessages';
import {
  glyphs,
  InheritColourIcon,
  KitLink,
  KitText,
  largeTextOnPhone,
  solvanePalette,
} from '@/ui';

/**
 * The filter keeps hasExpired for the styles alone, so that it does not end up as an attribute of
 * the div.
 */
const Box = styled('div', { shouldForwardProp: (name) => name !== 'hasExpired' })<{
  hasExpired: boolean;
}>(({ theme, hasExpired }) => ({
  display: 'flex',
  gap: theme.spacing(1),
  margin: theme.spacing(1, 0),
  padding: theme.spacing(1),
  borderRadius: 4,
  backgroundColor: solvanePalette[hasExpired ? 'noticeYellow' : 'white'],
  color: hasExpired ? theme['error-information-text-colour'] : theme.palette.text.primary,
  // Aligns the icon with the first line of the text.
  '& > svg': { flexShrink: 0, marginTop: '0.25em' },
  '& > div': { minWidth: 0 },
}));

const LineOfItsOwn = styled('strong')({ display: 'block' });

const Unbroken = styled('span')({ whiteSpace: 'nowrap' });

const Time = styled('strong')({
  whiteSpace: 'nowrap',
  // On phones with large text, the date and the time of day can be longer than a line.
  [largeTextOnPhone]: { whiteSpace: 'normal' },
});

type Window = { orgName?: string | null; orgExpiryWindow: number };

function ExpiredText({ orgName, orgExpiryWindow }: Window) {
  return (
    <>
      <FormattedMessage {...riskStatusExpiryMessages.trelVoRiskStatusExpiryDescription} />
      {orgName && (
        <KitText
          text={{
            ...riskStatusExpiryMessages.trelVoRiskStatusExpiryOrgPreference,
            values: { orgName, orgExpiryWindow },
          }}
        />
      )}
      <LineOfItsOwn>
        <FormattedMessage {...riskStatusExpiryMessages.trelVoRiskStatusExpiryAction} />
      </LineOfItsOwn>
    </>
  );
}

function ExpiryTimeText({ time, orgName, orgExpiryWindow }: Window & { time: string }) {
  const message = orgName
    ? riskStatusExpiryMessages.riskStatusOrgExpiryTime
    : riskStatusExpiryMessages.riskStatusNoOrgExpiryTime;
  // Relies on the date coming before the first space: "04-03-2021 2:05 pm" gives the date
  // "04-03-2021" and the rest "2:05 pm".
  const [date, ...timeOfDay] = time.split(' ');
  const values = {
    time: (
      <>
        <Unbroken>{date}</Unbroken> <Unbroken>{timeOfDay.join(' ')}</Unbroken>
      </>
    ),
    orgExpiryWindow,
    expiryWindow: orgExpiryWindow,
    // Where Time allows wrapping, the line breaks between the date and the time of day, since each
    // sits in an Unbroken of its own.
    b: (parts: ReactNode) => <Time>{parts}</Time>,
    a: (parts: ReactNode) => <KitLink to="/settings/registrationCodes">{parts}</KitLink>,
  };
  return <KitText text={{ ...message, values }} />;
}

type Props = Partial<Window> & { hasExpired?: boolean; time?: string };

/** Shows when the status expires, or that it has expired. */
export function StatusExpiryNotice({ hasExpired = false, time, orgName, orgExpiryWindow }: Props) {
  // An unreadable check-in time yields an empty time string, so it shows no notice although it
  // counts as expired. The window is compared with undefined because 0 hours is a valid window
  // that a plain falsy test would drop.
  if (!time || orgExpiryWindow === undefined) return null;
  const window = { orgName, orgExpiryWindow };
  return (
    <Box hasExpired={hasExpired}>
      <InheritColourIcon icon={glyphs.stopwatch} />
      <div>
        {hasExpired ? <ExpiredText {...window} /> : <ExpiryTimeText {...window} time={time} />}
      </div>
    </Box>
  );
}
