/*
 * Supplies the account wording, including the advice to sign up with a personal email, as
 * descriptors that react-intl looks up by `id`; `defaultMessage` appears where a locale has no
 * translation.
 */
import { defineMessages } from 'react-intl';

/**
 * The double asterisks in `signupIntro` are Markdown, which react-intl leaves as they are.
 */
export const loginMessages = defineMessages({
  createAccountTittle: {
    id: 'omv.containers.authentication.login.createAccountTittle',
    defaultMessage: 'Create an account',
  },
  login: { id: 'omv.containers.authentication.login.login', defaultMessage: 'Login' },
  logout: { id: 'omv.containers.authentication.login.logout', defaultMessage: 'Logout' },
  signupIntro: {
    id: 'omv.containers.authentication.login.signupIntro',
    defaultMessage:
      'Because of the personal nature of your health information, we recommend that you **create a Solvane account with your personal email**. You control the information that you share through our product and  can choose additional groups, people or clinics to share it with.',
  },
});
