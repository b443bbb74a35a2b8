import { styled } from '@mui/material/styles';
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { TitleBar } from '@/content/feedWidgets';
import { parseQuery } from '@/core/query';
import { LazyComponent, type ScreenProps } from '@/core/routing';
import { Container } from '@/ui';
import { PostalCodeField, SearchStatus } from '../PostalCodeSearch';
import { useLookup } from '../useLookup';
import { VaccineScreen } from '../VaccineScreen';
import { vaccineMessages } from '../vaccineMessages';
import { ClinicCard } from './ClinicCard';
import { clinicMessages } from './clinicMessages';
import { searchClinics } from './searchClinics';

const loadMap = () => import('./ClinicMap');

// Reserves the map's height while its code loads.
const MapSlot = styled('div')(({ theme }) => ({
  display: 'flow-root',
  minHeight: `calc(50vh + ${theme.spacing(2)})`,
}));

const List = styled('ol')({ margin: 0, padding: 0, listStyle: 'none' });

/** The clinics nearest to a postal code, on a map and in a list. */
export function ClinicFinderScreen({ location }: ScreenProps) {
  const { formatMessage } = useIntl();
  const [postalCode, setPostalCode] = useState(
    parseQuery(location.search).postalCode?.trim() ?? '',
  );
  const lookup = useLookup(postalCode, searchClinics);

  const search = lookup.status === 'ready' ? lookup.value : undefined;
  const clinics = search?.clinics ?? [];
  const header = (
    <TitleBar
      title={vaccineMessages.appointmentHeader}
      to="/vaccines/appointments"
      aria-label={formatMessage(vaccineMessages.trelVoVaccines)}
    />
  );
  return (
    <VaccineScreen title={vaccineMessages.appointmentHeader} header={header}>
      <Container.Basic>
        <PostalCodeField
          initialValue={postalCode}
          onSubmit={(code) => (code === postalCode ? lookup.retry() : setPostalCode(code))}
          onClear={() => setPostalCode('')}
        />
        <MapSlot>
          <LazyComponent
            loadComponent={loadMap}
            hideLoading
            search={search}
            postalCode={postalCode}
          />
        </MapSlot>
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
