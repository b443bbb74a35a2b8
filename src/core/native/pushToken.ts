import { shellPlugin } from './shellPlugin';

type Registration = {
  register: () => Promise<void>;
  unregister: () => Promise<void>;
  addListener(event: 'registration', listener: (token: { value: string }) => void): void;
  addListener(event: 'registrationError', listener: (failure: { error: string }) => void): void;
};

const registration = () => shellPlugin<Registration>('PushNotifications');

/** The address under which push messages reach this device. */
export const pushToken = {
  /** The shell tells it only as the answer to a registration. */
  getToken: () =>
    new Promise<{ token: string }>((resolve, reject) => {
      const plugin = registration();
      plugin.addListener('registration', ({ value }) => resolve({ token: value }));
      plugin.addListener('registrationError', ({ error }) => reject(new Error(error)));
      plugin.register().catch(reject);
    }),
  deleteInstance: () => registration().unregister(),
};
