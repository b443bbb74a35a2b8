/*
 * Draws the clinic pin as inline SVG and wraps it in one Leaflet icon that markers can share.
 */
import { divIcon } from 'leaflet';
import { markerColour } from './markerColour';

/**
 * Also the viewBox size, so the tip drawn at x 14 meets the anchor at 28 / 2 = 14.
 */
const [width, height] = [28, 38];

const pin = `<svg viewBox="0 0 ${width} ${height}" aria-hidden="true">
  <path fill="${markerColour}" stroke="#fff" stroke-width="2" d="M14 36C6 27 1 21 1 14a13 13 0 0 1 26 0c0 7-5 13-13 22Z"/>
  <path fill="#fff" d="M12 8h4v4h4v4h-4v4h-4v-4H8v-4h4Z"/>
</svg>`;

export const markerIcon = divIcon({
  html: pin,
  // Removes Leaflet's default class, which adds a white box.
  className: '',
  iconSize: [width, height],
  iconAnchor: [width / 2, height],
  popupAnchor: [0, -height],
});
