/*
 * Shows a government's logo beside a heading of three translated lines. The logo goes through
 * AwaitedPicture, which reports loading until the picture has loaded or failed, while the heading
 * does not wait for it. The row wraps, so the heading moves below the logo where the width does
 * not suffice for both.
 */
import { styled } from '@mui/material/styles';
import { FormattedMessage, useIntl } from 'react-intl';
import { commonMessages, regionNames } from '@/vocabulary';
import { AwaitedPicture } from './AwaitedPicture';
import { brandingMessages } from './brandingMessages';
import governmentLogo from './pictures/governmentOfEstrevale.svg?no-inline';

const Row = styled('div')(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  flexWrap: 'wrap',
  gap: theme.spacing(2),
  marginBottom: theme.spacing(2),
}));

/**
 * Each line is a grid item and so gets a row of its own without a break element. Text does not
 * wrap within a line; the font shrinks instead. With a root size of 16px, 1.5rem is 24px, and 15vw
 * falls below that on screens narrower than 160px.
 */
const Name = styled('h1')(({ theme }) => ({
  display: 'grid',
  alignContent: 'center',
  margin: 0,
  color: '#035598',
  fontFamily: theme.typography.h1.fontFamily,
  fontSize: 'min(1.5rem, 15vw)',
  fontWeight: 400,
  lineHeight: 1.334,
  letterSpacing: 0,
  textAlign: 'start',
  whiteSpace: 'nowrap',
}));

/**
 * The ids serve as React keys, so they must differ. The space rendered after each line keeps the
 * words apart where the heading is read as plain text.
 */
const lines = [regionNames['VM-EVCode'], commonMessages.rudir19Caps, commonMessages.supportCaps];

/** The logo of the province's government beside the name of its edition. */
export function ProvinceGovernmentHeader() {
  const logoTitle = useIntl().formatMessage(brandingMessages.provinceLogo);
  return (
    <Row>
      <AwaitedPicture src={governmentLogo} width={150} title={logoTitle} alt={logoTitle} />
      <Name>
        {lines.map((line) => (
          <strong key={line.id}>
            <FormattedMessage {...line} />{' '}
          </strong>
        ))}
      </Name>
    </Row>
  );
}
