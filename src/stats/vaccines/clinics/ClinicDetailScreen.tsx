/*
 * Shows one clinic, chosen by the id in the route. The screen draws the shared layout at once,
 * while `Clinic` inside it loads the data and decides between a loading sign, an error with a
 * retry, a not-found notice and the details. `ClinicDetail` therefore always has a clinic to work
 * with.
 */
import { styled } from '@mui/material/styles';
import type { ScreenProps } from '@/core/routing';
import { safeHref } from '@/core/safety';
import { NotFoundNotice } from '@/shell/frame';
import { fetchVaccineLocation } from '@/shell/location';
import { LoadFailure } from '@/shell/widgets';
import { BodyText, Button, Container, Divider, Heading1, Heading2, LoadingStatus } from '@/ui';
import { useLookup } from '../useLookup';
import { ExitBar, VaccineScreen } from '../VaccineScreen';
import { vaccineMessages } from '../vaccineMessages';
import { clinicMessages } from './clinicMessages';
import { readClinic, type VaccineClinicLocation } from './readClinic';

const Address = styled('div')({ marginBottom: '1.25rem', '& p': { marginBottom: '0.25rem' } });

function ClinicDetail({ clinic }: { clinic: VaccineClinicLocation }) {
  const { name, addressLines, city, phone, hours } = clinic;
  // Only the first two address lines are shown. Their names serve as React keys below, where the
  // object's order sets the order on the screen and empty lines are skipped.
  const [street, unit] = addressLines;
  // The button gets the result of `safeHref`, not the raw URL, and is left out if there is none.
  const bookingUrl = safeHref(clinic.bookingUrl);
  return (
    <>
      <Heading1 text={name} />
      <Divider />
      <Heading2 text={clinicMessages.information} />
      <Address>
        {Object.entries({ street, unit, city, phone }).map(
          ([key, line]) => line && <BodyText key={key} text={line} />,
        )}
      </Address>
      {bookingUrl && (
        <Button.Primary text={vaccineMessages.appointmentBookButton} to={bookingUrl} />
      )}
      <Divider />
      <Heading2 text={clinicMessages.service} />
      <BodyText text={clinicMessages.offeredVaccine} />
      {hours && (
        <>
          <Divider />
          <Heading2 text={clinicMessages.hours} />
          <BodyText text={hours} />
        </>
      )}
    </>
  );
}

function Clinic({ id }: { id: string }) {
  const lookup = useLookup(id, async () => readClinic(await fetchVaccineLocation(id)));
  // There is no default case, so a new status needs its own branch here, or the component returns
  // undefined.
  switch (lookup.status) {
    case 'loading':
      return <LoadingStatus name="clinic" loading />;
    case 'failed':
      return (
        <>
          <Heading1 text={vaccineMessages.appointmentHeader} />
          <LoadFailure message={clinicMessages.clinicFailed} retry={lookup.retry} />
        </>
      );
    // A ready lookup can still lack a clinic. That is an answer rather than a failure, so no retry
    // is offered.
    case 'ready':
      return lookup.value ? <ClinicDetail clinic={lookup.value} /> : <NotFoundNotice />;
  }
}

/**
 * The query string comes from `ClinicLink` and goes back to the search unchanged, so the exit
 * button returns to the results for the same postal code. Without a query string the search starts
 * empty.
 */
export const ClinicDetailScreen = ({ match, location }: ScreenProps<{ id: string }>) => (
  <VaccineScreen
    title={vaccineMessages.appointmentHeader}
    header={<ExitBar to={`/vaccines/appointments/locations${location.search}`} />}
  >
    <Container.Basic>
      <Clinic id={match.params.id} />
    </Container.Basic>
  </VaccineScreen>
);

export default ClinicDetailScreen;
