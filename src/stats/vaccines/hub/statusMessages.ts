/*
 * Texts of the vaccine status card. The {time} placeholder receives a React element, so the date
 * keeps its own formatting component.
 */
import { defineMessages } from 'react-intl';

export const statusMessages = defineMessages({
  caption: {
    id: 'omv.containers.vaccines.status.caption',
    defaultMessage: 'COVID-19 Vaccine Status',
  },
  asOf: { id: 'omv.containers.vaccines.status.asOf', defaultMessage: 'As of {time}' },
  unnamedVaccine: {
    id: 'omv.containers.vaccines.status.unnamedVaccine',
    defaultMessage: 'COVID-19',
  },
});
