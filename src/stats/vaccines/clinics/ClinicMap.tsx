import 'leaflet/dist/leaflet.css';
import { styled } from '@mui/material/styles';
import { control, type LeafletKeyboardEvent, Map as LeafletMap, Marker, tileLayer } from 'leaflet';
import { type KeyboardEvent, useEffect, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { useIntl } from 'react-intl';
import { runtimeConfig } from '@/core/settings';
import { inForcedColours } from '@/ui';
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
  // Lifts the focused marker above the others, whose z-index Leaflet sets inline.
  '& .leaflet-marker-icon:focus-visible': { zIndex: '10000 !important' },
  '& .leaflet-popup-content a': { display: 'table', paddingTop: theme.spacing(1) },
  // The map keeps its pale colours, on which a dark palette's focus ring would not be seen.
  [inForcedColours]: {
    '& .leaflet-marker-icon:focus-visible': { backgroundColor: 'Canvas' },
    '& .leaflet-popup-content-wrapper': { border: '1px solid' },
  },
}));

const PopupContent = styled('div')({
  '&:focus, &:focus-visible': { outline: 0, boxShadow: 'none' },
});

type MarkerProps = { map: LeafletMap; clinic: NearbyClinic; postalCode: string };

/**
 * Adds a marker to the map. React renders the content of its pop-up, so that a clinic's name is
 * never parsed as HTML.
 */
function ClinicMarker({ map, clinic, postalCode }: MarkerProps) {
  const { formatMessage } = useIntl();
  const [popup] = useState(() => document.createElement('div'));
  const content = useRef<HTMLDivElement>(null);
  const marker = useRef<Marker>(null);
  const { id, name, description } = clinic.location;

  useEffect(() => {
    const added = new Marker(clinic.position, { icon: markerIcon, title: name, riseOnHover: true });
    added
      .bindPopup(popup, { closeButton: false, maxWidth: 220 })
      // The pop-up gets the focus, because Leaflet puts it after all markers in the tab order.
      .on('popupopen', () => content.current?.focus({ preventScroll: true }))
      .on('keydown', openOnSpace)
      .addTo(map);
    marker.current = added;
    return () => {
      added.remove();
    };
  }, [map, popup, clinic.position, name]);

  function closeOnEscape({ key }: KeyboardEvent): void {
    if (key === 'Escape') marker.current?.closePopup().getElement()?.focus();
  }

  return createPortal(
    <PopupContent
      ref={content}
      role="dialog"
      aria-label={name}
      tabIndex={-1}
      onKeyDown={closeOnEscape}
    >
      {description ? `${name} - ${description}` : name}
      <ClinicLink id={id} postalCode={postalCode}>
        {formatMessage(clinicMessages.details)}
      </ClinicLink>
    </PopupContent>,
    popup,
  );
}

/**
 * Opens a marker's pop-up with the Space key as well. Leaflet handles only Enter, and Space would
 * scroll the page.
 */
function openOnSpace({ originalEvent, target }: LeafletKeyboardEvent): void {
  if (originalEvent.key !== ' ') return;
  originalEvent.preventDefault();
  target.openPopup();
}

/** Creates the map inside the element of the returned ref. */
function useLeafletMap() {
  const { formatMessage } = useIntl();
  const frame = useRef<HTMLElement>(null);
  const [map, setMap] = useState<LeafletMap>();

  useEffect(() => {
    const element = document.createElement('div');
    frame.current?.append(element);
    const options = { maxZoom: 18, zoomControl: false, attributionControl: false };
    const created = new LeafletMap(element, options).fitBounds(country);
    const zoomInTitle = formatMessage(clinicMessages.zoomIn);
    const zoomOutTitle = formatMessage(clinicMessages.zoomOut);
    control.zoom({ zoomInTitle, zoomOutTitle }).addTo(created);
    const tileUrl = runtimeConfig.settings.MAP_TILE_URL;
    if (tileUrl) tileLayer(tileUrl).addTo(created);
    setMap(created);
    return () => {
      element.remove();
      // Waits for a running zoom, whose timer would throw on a removed map.
      setTimeout(() => created.remove(), 1000);
    };
  }, [formatMessage]);

  return { frame, map };
}

type Props = { search: ClinicSearch | undefined; postalCode: string };

/**
 * A map with a marker for each clinic found. It works without tiles. Until the next search has
 * loaded, it keeps its position.
 */
export function ClinicMap({ search, postalCode }: Props) {
  const { formatMessage } = useIntl();
  const { frame, map } = useLeafletMap();

  useEffect(() => {
    if (!map || !search) return;
    const points = [search.origin, ...search.clinics.map(({ position }) => position)];
    // More padding at the top, since a marker extends upwards from its position.
    map.fitBounds(points, {
      paddingTopLeft: [20, 44],
      paddingBottomRight: [20, 10],
      animate: false,
    });
  }, [map, search]);

  return (
    <Frame ref={frame} aria-label={formatMessage(clinicMessages.map)}>
      {map &&
        search?.clinics.map((clinic) => (
          <ClinicMarker
            key={clinic.location.id}
            map={map}
            clinic={clinic}
            postalCode={postalCode}
          />
        ))}
    </Frame>
  );
}

export default ClinicMap;
