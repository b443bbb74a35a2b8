/*
 * Shows a fixed screen with a heading, an icon, a short text and a button to the clinic search. It
 * keeps no state and loads nothing. The exit bar gets no `to`, so it leads to its default,
 * `/vaccines`.
 */
import { styled } from '@mui/material/styles';
import { Container, glyphs, Heading1, IconBadge, SmallText } from '@/ui';
import { CentredAction } from '../CentredAction';
import { ExitBar, VaccineScreen } from '../VaccineScreen';
import { vaccineMessages } from '../vaccineMessages';

/**
 * `justifyItems` centres each item as a whole; the lines of a text that wraps need `textAlign` as
 * well.
 */
const Column = styled(Container.Basic)(({ theme }) => ({
  display: 'grid',
  justifyItems: 'center',
  textAlign: 'center',
  '& p': { margin: theme.spacing(2.5, 0, 0) },
}));

/** Links to the clinics, where appointments are booked. The app itself stores no appointments. */
export const AppointmentsScreen = () => (
  <VaccineScreen
    title={vaccineMessages.appointmentHeader}
    header={<ExitBar text={vaccineMessages.appointmentHeader} />}
  >
    <Column>
      <Heading1 text={vaccineMessages.appointmentHeader} />
      <IconBadge.Blue inverted icon={glyphs.calendarPlus} />
      <SmallText text={vaccineMessages.appointmentNoUpcoming} />
      <CentredAction
        text={vaccineMessages.appointmentBookButton}
        to="/vaccines/appointments/locations"
      />
    </Column>
  </VaccineScreen>
);

export default AppointmentsScreen;
