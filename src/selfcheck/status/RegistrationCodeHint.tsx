import type { ReactNode } from 'react';
import { KitLink, KitText } from '@/ui';
import { trackerCardMessages } from './trackerCardMessages';

const settingsLink = (parts: ReactNode) => (
  <KitLink to="/settings/registrationCodes">{parts}</KitLink>
);

/** For those whom an organisation has given a code that they have not entered. */
export const RegistrationCodeHint = () => (
  <KitText
    text={{ ...trackerCardMessages.trelVoRegistrationCodeWarning, values: { a: settingsLink } }}
  />
);
