import type { ReactNode } from 'react';
import { KitText, TextLink } from '../../ui';
import { trackerCardMessages } from './trackerCardMessages';

const settingsLink = (parts: ReactNode) => (
  <TextLink to="/settings/registrationCodes">{parts}</TextLink>
);

/** For those whom an organisation has given a code that they have not entered. */
export const RegistrationCodeHint = () => (
  <KitText
    text={{ ...trackerCardMessages.trelVoRegistrationCodeWarning, values: { a: settingsLink } }}
  />
);
