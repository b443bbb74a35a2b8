/** The boxes of the consent screen. Only the sign-up of an organisation has the last one. */
export type GivenConsents = {
  termsConsent: boolean;
  marketingConsent: boolean;
  organizationConsent?: boolean;
};

const key = 'givenConsents';

function read(): Partial<GivenConsents> {
  try {
    return JSON.parse(sessionStorage.getItem(key) ?? '{}');
  } catch {
    // The browser may block the storage. The sign-in screen must still open, to inform the user.
    return {};
  }
}

/**
 * The choices of a sign-up that is not complete yet. The address carries them too, but anybody can
 * write an address, so only this record counts.
 */
export const givenConsents = {
  save: (consents: GivenConsents) => sessionStorage.setItem(key, JSON.stringify(consents)),
  read,
  remove: () => sessionStorage.removeItem(key),
};
