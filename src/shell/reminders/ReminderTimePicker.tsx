import { LazyComponent } from '@/core/routing';
import type { ReminderTimeProps } from './ReminderTimeField';

const loadField = () => import('./ReminderTimeField');

/** The time of the daily reminder. The picker's code loads when it first renders. */
export const ReminderTimePicker = (props: ReminderTimeProps) => (
  <LazyComponent {...props} loadComponent={loadField} hideLoading />
);
