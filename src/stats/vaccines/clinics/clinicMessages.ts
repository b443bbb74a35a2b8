/*
 * Holds the fixed texts for the clinic map, the clinic details and their load errors as react-intl
 * descriptors. Each pairs an id with an English default, which react-intl shows when the active
 * locale has no translation under that id.
 */
import { defineMessages } from 'react-intl';

/**
 * Translations are found by id, so a renamed id falls back to English until the translations use
 * it too.
 */
export const clinicMessages = defineMessages({
  map: { id: 'omv.containers.vaccines.clinics.map', defaultMessage: 'Map of the clinics' },
  zoomIn: { id: 'omv.containers.vaccines.clinics.zoomIn', defaultMessage: 'Zoom in' },
  zoomOut: { id: 'omv.containers.vaccines.clinics.zoomOut', defaultMessage: 'Zoom out' },
  details: { id: 'omv.containers.vaccines.clinics.details', defaultMessage: 'Details' },
  information: {
    id: 'omv.containers.vaccines.clinics.information',
    defaultMessage: 'Clinic Information',
  },
  service: { id: 'omv.containers.vaccines.clinics.service', defaultMessage: 'Service' },
  offeredVaccine: {
    id: 'omv.containers.vaccines.clinics.offeredVaccine',
    defaultMessage: 'COVID-19 Moderna Vaccine',
  },
  hours: { id: 'omv.containers.vaccines.clinics.hours', defaultMessage: 'Hours of Operation' },
  searchFailed: {
    id: 'omv.containers.vaccines.clinics.searchFailed',
    defaultMessage: 'The clinics can’t be loaded right now. Check your connection and try again.',
  },
  clinicFailed: {
    id: 'omv.containers.vaccines.clinics.clinicFailed',
    defaultMessage: 'This clinic can’t be loaded right now. Check your connection and try again.',
  },
});
