/*
 * Selects the index entries of three kinds of response from the store, each list sorted by date.
 */
import { createSelector } from 'reselect';
import {
  type ResponseIndexEntry,
  selectHealthProfileResponses,
  selectSymptomTrackerResponses,
  selectVaccineAdverseEventResponses,
} from '@/state';

/**
 * Copies the list first, because `sort` works in place and would change the array held in the
 * store.
 */
const newestFirst = (entries: readonly ResponseIndexEntry[]) =>
  [...entries].sort((a, b) => Date.parse(b.date) - Date.parse(a.date));

export const selectSymptomTrackerEntries = createSelector(
  [selectSymptomTrackerResponses],
  newestFirst,
);

export const selectVaccineAdverseEventEntries = createSelector(
  [selectVaccineAdverseEventResponses],
  newestFirst,
);

export const selectHealthProfileEntries = createSelector(
  [selectHealthProfileResponses],
  newestFirst,
);
