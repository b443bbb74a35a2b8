/*
 * Declares a sentence that leads to a search page, and the names of the kinds of search.
 */
import { defineMessages, type NoMessageValues } from 'react-intl';

/**
 * States which values each text takes: `type` fills the placeholder of searchNavigate, so
 * "resources" gives "Go to resources search page". The other texts have no placeholder.
 */
type Values = {
  searchNavigate: { type: string };
  resources: NoMessageValues;
  updates: NoMessageValues;
  vaccineFaq: NoMessageValues;
};

export const searchButtonMessages = defineMessages<Values>({
  searchNavigate: {
    id: 'omv.containers.search.searchTypes.searchNavigate',
    defaultMessage: 'Go to {type} search page',
  },
  resources: { id: 'omv.containers.search.searchTypes.resources', defaultMessage: 'resources' },
  updates: { id: 'omv.containers.search.searchTypes.updates', defaultMessage: 'updates' },
  vaccineFaq: {
    id: 'omv.containers.search.searchTypes.vaccineFaq',
    defaultMessage: 'Vaccines FAQ',
  },
});
