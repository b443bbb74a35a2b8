/*
 * Finds clinics near a postal code and shows them on a map and in a list. The submitted code is
 * the state that drives the screen: it starts from the URL, changes when the field is submitted or
 * cleared, and feeds the lookup. Map, status and list all take their data from that one lookup, so
 * they show the same search.
 */
import { styled } from '@mui/material/styles';
import { type ComponentProps, useState } from 'react';
import { useIntl } from 'react-intl';
import { TitleBar } from '@/content/feedWidgets';
import { parseQuery } from '@/core/query';
import { type ScreenProps, useLoadedComponent } from '@/core/routing';
import { Container } from '@/ui';
import { PostalCodeField, SearchStatus } from '../PostalCodeSearch';
import { useLookup } from '../useLookup';
import { VaccineScreen } from '../VaccineScreen';
import { vaccineMessages } from '../vaccineMessages';
import { ClinicCard } from './ClinicCard';
import type ClinicMap from './ClinicMap';
import { clinicMessages } from './clinicMessages';
import { searchClinics } from './searchClinics';

/**
 * `ClinicMap` is imported above as a type only, so Leaflet and the map's code load on demand. An
 * ordinary import would add them to this screen's own code.
 */
const loadMap = () => import('./ClinicMap');

// Reserves the map's height while its code loads.
const MapSlot = styled('div')(({ theme }) => ({
  display: 'flow-root',
  minHeight: `calc(50vh + ${theme.spacing(2)})`,
}));

/** Renders nothing when the map's code cannot load, since the list shows the same clinics. */
function LazyMap(props: ComponentProps<typeof ClinicMap>) {
  // Is never reset, so after a failed load the reserved space stays away until the component is
  // mounted again.
  const [isMissing, setIsMissing] = useState(false);
  const LoadedMap = useLoadedComponent(loadMap, () => setIsMissing(true));
  return isMissing ? null : <MapSlot>{LoadedMap && <LoadedMap {...props} />}</MapSlot>;
}

const List = styled('ol')({ margin: 0, padding: 0, listStyle: 'none' });

/** The clinics nearest to a postal code, on a map and in a list. */
export function ClinicFinderScreen({ location }: ScreenProps) {
  const { formatMessage } = useIntl();
  // The URL is read on the first render only. A new search doesn't write to it; `ClinicLink` does
  // so when a clinic is opened, which lets the browser's back button restore the code here.
  const [postalCode, setPostalCode] = useState(
    parseQuery(location.search).postalCode?.trim() ?? '',
  );
  const lookup = useLookup(postalCode, searchClinics);

  // Undefined while a new search loads or after it fails. The list is then empty, while the map
  // removes its markers but keeps its position.
  const search = lookup.status === 'ready' ? lookup.value : undefined;
  const clinics = search?.clinics ?? [];
  const header = (
    <TitleBar
      title={vaccineMessages.appointmentHeader}
      to="/vaccines/appointments"
      aria-label={formatMessage(vaccineMessages.trelVoVaccines)}
    />
  );
  // Submitting the same code again would leave the state unchanged and start nothing, so that case
  // calls `retry` instead.
  return (
    <VaccineScreen title={vaccineMessages.appointmentHeader} header={header}>
      <Container.Basic>
        <PostalCodeField
          initialValue={postalCode}
          onSubmit={(code) => (code === postalCode ? lookup.retry() : setPostalCode(code))}
          onClear={() => setPostalCode('')}
        />
        <LazyMap search={search} postalCode={postalCode} />
        <SearchStatus
          lookup={lookup}
          count={clinics.length}
          failure={clinicMessages.searchFailed}
        />
        <List>
          {clinics.map((clinic) => (
            <li key={clinic.location.id}>
              <ClinicCard clinic={clinic} postalCode={postalCode} />
            </li>
          ))}
        </List>
      </Container.Basic>
    </VaccineScreen>
  );
}

export default ClinicFinderScreen;
