import type { QueryParameters } from '../query';
import { get, path } from './describeRequest';

export const calendarApi = {
  fetchReminders: (query: QueryParameters = {}) => get(path`v1/calendar/reminders?${query}`),
  search: (query: QueryParameters = {}) => get(path`v1/calendar?${query}`),
};
