import { shellPlugin } from './shellPlugin';

type Registration = {
  register: () => Promise<void>;
  unregister: () => Promise<void>;
  addListener(event: 'registration', listener: (token: { value: string }) => void): void;
  addListener(event: 'registrationError', listener: (failure: { error: string }) => void): void;
};

const registration = () => shellPlugin<Registration>('PushNotifications');

/** The token with which the back end addresses push notifications to this device. */
export const pushToken = {
  /** The native shell reveals the token only in the event that follows `register`. */
  getToken: () =>
    new Promise<{ token: string }>((resolve, reject) => {
      const plugin = registration();
      plugin.addListener('registration', ({ value }) => resolve({ token: value }));
      plugin.addListener('registrationError', ({ error }) => reject(new Error(error)));
      plugin.register().catch(reject);
    }),
  /** Calls the listener with each token of the device: the shell may replace it at any time. */
  onToken: (listener: (token: string) => void) =>
    registration().addListener('registration', ({ value }) => listener(value)),
  /** Makes the shell report the current token to the listeners, without asking the user. */
  reportToken: () => registration().register(),
  deleteInstance: () => registration().unregister(),
};
