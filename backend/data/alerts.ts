/*
 * Supplies the alerts of the starting collections. Those are copies, so replacing alerts in a
 * running back end leaves this list unchanged.
 */
import type { Text } from './text';

/** An alert without roles is for everybody. */
type Alert = { id: string; message: string | Text; type: string; roles?: string[] };

export const alerts: Alert[] = [
  {
    id: 'longer-waits',
    type: 'info',
    message: {
      en: 'Clinics are busier than usual this week. Replies may take up to two days.',
      fr: 'Les cliniques sont très occupées cette semaine. Une réponse peut prendre deux jours.',
    },
  },
];
