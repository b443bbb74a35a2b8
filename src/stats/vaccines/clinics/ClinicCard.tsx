/*
 * Shows one clinic of the search results as a card that links to the clinic's own screen. The
 * postal code is passed through to the link, which needs it to lead back to the same search.
 */
import { styled } from '@mui/material/styles';
import { useIntl } from 'react-intl';
import { BodyText, Card, glyphs, Heading2, InheritColourIcon, SmallText, textLinkLook } from '@/ui';
import { vaccineMessages } from '../vaccineMessages';
import { ClinicLink } from './ClinicLink';
import { markerColour } from './markerColour';
import type { NearbyClinic } from './searchClinics';

/**
 * The styles arrive as `className`, which `ClinicLink` passes on with its remaining props.
 */
const Link = styled(ClinicLink)(textLinkLook, {
  display: 'block',
  '& h2': { margin: '0 0 0.25rem' },
  '& p': { margin: '0.25rem 0 0' },
});

const Marker = styled(InheritColourIcon)({
  alignSelf: 'center',
  marginInlineStart: 10,
  color: markerColour,
  fontSize: 40,
});

/**
 * The position is left out because only the map needs it.
 */
type Props = { clinic: Omit<NearbyClinic, 'position'>; postalCode: string };

export function ClinicCard({ clinic: { location, distanceInMeters }, postalCode }: Props) {
  const { formatNumber } = useIntl();
  const { id, name, description, addressLines, city } = location;
  // Rounds to 100 m before converting: 1449 m gives 14 / 10 = 1.4. The minimum of one decimal
  // makes 2000 m show as 2.0 rather than 2.
  const distanceInKm = formatNumber(Math.round(distanceInMeters / 100) / 10, {
    minimumFractionDigits: 1,
  });
  return (
    <Link id={id} postalCode={postalCode}>
      <Card>
        <Marker icon={glyphs.mapMarker} />
        <Card.Content>
          <Heading2 text={name} />
          <SmallText text={{ ...vaccineMessages.locationDistance, values: { distanceInKm } }} />
          <BodyText text={[description, addressLines[0], city].filter(Boolean).join(' ')} />
        </Card.Content>
      </Card>
    </Link>
  );
}
