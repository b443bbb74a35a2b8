/*
 * Holds the labels for three test types: PCR, observed and unobserved. Translations are found by
 * `id`, so changing one detaches its translations.
 */
import { defineMessages } from 'react-intl';

export const testTypeCellMessages = defineMessages({
  pcr: {
    id: 'app.containers.organization.components.cells.testTypeCell.pcr',
    defaultMessage: 'PCR',
  },
  observed: {
    id: 'app.containers.organization.components.cells.testTypeCell.observed',
    defaultMessage: 'Observed (virtual)',
  },
  unobserved: {
    id: 'app.containers.organization.components.cells.testTypeCell.unobserved',
    defaultMessage: 'Unobserved',
  },
});
