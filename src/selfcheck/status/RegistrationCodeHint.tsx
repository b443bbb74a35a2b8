import type { ReactNode } from 'react';
import { KitLink, KitText } from '@/ui';
import { trackerCardMessages } from './trackerCardMessages';

const settingsLink = (parts: ReactNode) => (
  <KitLink to="/settings/registrationCodes">{parts}</KitLink>
);

/** Asks people with an organisation's registration code to enter it in the settings. */
export const RegistrationCodeHint = () => (
  <KitText
    text={{ ...trackerCardMessages.trelVoRegistrationCodeWarning, values: { a: settingsLink } }}
  />
);
