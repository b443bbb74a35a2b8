import 'leaflet/dist/leaflet.css';
import { styled } from '@mui/material/styles';
import type { LeafletKeyboardEvent, Marker as LeafletMarker } from 'leaflet';
import { type KeyboardEvent, useEffect, useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { MapContainer, Marker, Popup, TileLayer, useMap, ZoomControl } from 'react-leaflet';
import { runtimeConfig } from '@/core/settings';
import { ClinicLink } from './ClinicLink';
import { clinicMessages } from './clinicMessages';
import { markerIcon } from './markerIcon';
import type { Position } from './readClinic';
import type { ClinicSearch, NearbyClinic } from './searchClinics';

const country: Position[] = [
  [44.73, -138.66],
  [67.48, -62.71],
];

const Frame = styled('section')(({ theme }) => ({
  // Keeps Leaflet's layers below the sticky header.
  isolation: 'isolate',
  marginTop: theme.spacing(2),
  '& .leaflet-container': {
    height: '50vh',
    borderRadius: theme.shape.borderRadius,
    fontFamily: 'inherit',
    fontSize: '0.875rem',
  },
  // Above its neighbours. Leaflet sets each marker's z-index inline.
  '& .leaflet-marker-icon:focus-visible': { zIndex: '10000 !important' },
  '& .leaflet-popup-content a': { display: 'table', paddingTop: theme.spacing(1) },
}));

function FitToSearch({ search }: { search: ClinicSearch }) {
  const map = useMap();
  useEffect(() => {
    const points = [search.origin, ...search.clinics.map(({ position }) => position)];
    // A marker stands above its point.
    map.fitBounds(points, {
      paddingTopLeft: [20, 44],
      paddingBottomRight: [20, 10],
      animate: false,
    });
  }, [map, search]);
  return null;
}

const PopupContent = styled('div')({
  '&:focus, &:focus-visible': { outline: 0, boxShadow: 'none' },
});

function ClinicMarker({ clinic, postalCode }: { clinic: NearbyClinic; postalCode: string }) {
  const { formatMessage } = useIntl();
  const marker = useRef<LeafletMarker>(null);
  const content = useRef<HTMLDivElement>(null);
  const [isOpen, setIsOpen] = useState(false);
  const { id, name, description } = clinic.location;

  // Leaflet puts a pop-up after all markers in the tab order.
  useEffect(() => {
    if (isOpen) content.current?.focus({ preventScroll: true });
  }, [isOpen]);

  function closeOnEscape({ key }: KeyboardEvent): void {
    if (key === 'Escape') marker.current?.closePopup().getElement()?.focus();
  }

  // A marker is a button, but Leaflet answers Enter only, and Space would scroll the map away.
  function openOnSpace({ originalEvent }: LeafletKeyboardEvent): void {
    if (originalEvent.key !== ' ') return;
    originalEvent.preventDefault();
    marker.current?.openPopup();
  }

  return (
    <Marker
      ref={marker}
      position={clinic.position}
      icon={markerIcon}
      title={name}
      riseOnHover
      eventHandlers={{
        keydown: openOnSpace,
        popupopen: () => setIsOpen(true),
        popupclose: () => setIsOpen(false),
      }}
    >
      <Popup closeButton={false} maxWidth={220}>
        <PopupContent ref={content} tabIndex={-1} onKeyDown={closeOnEscape}>
          {description ? `${name} - ${description}` : name}
          <ClinicLink id={id} postalCode={postalCode}>
            {formatMessage(clinicMessages.details)}
          </ClinicLink>
        </PopupContent>
      </Popup>
    </Marker>
  );
}

type Props = { search: ClinicSearch | undefined; postalCode: string };

/** Without a search the map keeps its last view. Markers need no tiles. */
export function ClinicMap({ search, postalCode }: Props) {
  const { formatMessage } = useIntl();
  const tileUrl = runtimeConfig.settings.MAP_TILE_URL;
  return (
    <Frame aria-label={formatMessage(clinicMessages.map)}>
      <MapContainer bounds={country} maxZoom={18} zoomControl={false} attributionControl={false}>
        <ZoomControl
          zoomInTitle={formatMessage(clinicMessages.zoomIn)}
          zoomOutTitle={formatMessage(clinicMessages.zoomOut)}
        />
        {tileUrl && <TileLayer url={tileUrl} />}
        {search && <FitToSearch search={search} />}
        {search?.clinics.map((clinic) => (
          <ClinicMarker key={clinic.location.id} clinic={clinic} postalCode={postalCode} />
        ))}
      </MapContainer>
    </Frame>
  );
}

export default ClinicMap;
