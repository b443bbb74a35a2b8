/*
 * Tests which language the page shows, and which locale the store keeps, as users choose languages
 * and sign in. Each test builds a store with the language, authentication and request slices, and
 * most then dispatch actions and read the document or the state. The chosen locale and the
 * displayed language are checked separately, because a locale without messages stays selected
 * while the page is English. The account tests also replace `fetch` and the timers, to control
 * when the account's language arrives.
 */
import { act, render, screen } from '@testing-library/react';
import { createMemoryHistory } from 'history';
import { FormattedMessage } from 'react-intl';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { authenticationReducer, shellActions } from '../appState';
import { requestsReducer, watchRequests } from '../requests';
import { authSuccess } from '../session';
import { configureStore } from '../store';
import { adoptLocale, changeLocale, intlSingleton, languageReducer, selectLocale } from '.';
import { LanguageProvider } from './LanguageProvider';

const greeting = { id: 'greeting', defaultMessage: 'Good morning' };
/**
 * The three entries cover different outcomes: "en" is empty, so the default message in the code
 * appears, "fr" loads after a moment, and "ewo" fails to load. Any other code has no loader at
 * all.
 */
const catalogues = {
  en: async () => ({}),
  fr: async () => ({ greeting: 'Bonjour' }),
  ewo: () => Promise.reject(new Error('offline')),
};

/**
 * `canReload` returns false, so messages that cannot be loaded lead to the English fallback and
 * not to a page reload.
 */
function openApp() {
  const store = configureStore({
    history: createMemoryHistory(),
    slices: {
      language: languageReducer,
      authentication: authenticationReducer,
      'app/api': requestsReducer,
    },
    sagas: [watchRequests],
  });
  render(
    <Provider store={store}>
      <LanguageProvider messages={catalogues} canReload={() => false}>
        <FormattedMessage {...greeting} />
      </LanguageProvider>
    </Provider>,
  );
  return store;
}

const page = () => document.body.textContent;

// The region is dropped, as in "fr-FR" to "fr". "de" is kept although it has no catalogue, and an
// empty browser language gives "en".
test.each([
  ['fr-FR', 'fr'],
  ['de', 'de'],
  ['', 'en'],
])('with the browser language %j, the initial locale is %j', (language, locale) => {
  // Has to come before `openApp`, because the initial locale is taken from the browser language
  // when the store is created.
  vi.stubGlobal('navigator', { language });
  expect(openApp().getState().get('language')).toEqual({ locale, isLanguageSet: false });
});

test('after a change of language the page stays empty until the new messages have loaded', async () => {
  const store = openApp();
  expect(page()).toBe('Good morning');
  // `void` discards the action that `dispatch` returns, so `act` gets a callback without a result.
  act(() => void store.dispatch(changeLocale('fr')));
  expect(page()).toBe('');
  await screen.findByText('Bonjour');
  expect(document.documentElement.lang).toBe('fr');
  // The singleton takes over the new messages while the provider renders, so it is current once
  // "Bonjour" is on the page.
  expect(intlSingleton.formatMessage(greeting)).toBe('Bonjour');
});

// "en_CA" is not a well-formed language tag because of its underscore, and "constructor" would
// find an inherited member if the catalogues were looked up without an own-key check.
test.each(['labr1244', 'en_CA', '', 'constructor'])(
  'the locale %j has no catalogue and shows the English messages',
  (code) => {
    const store = openApp();
    act(() => void store.dispatch(changeLocale(code)));
    // Checked without waiting: where no loader exists, the page must not go through the empty
    // state.
    expect(page()).toBe('Good morning');
    expect(selectLocale(store.getState())).toBe(code);
  },
);

test('a catalogue that cannot be loaded is replaced with the English messages', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  const store = openApp();
  act(() => void store.dispatch(changeLocale('ewo')));
  await screen.findByText('Good morning');
});

describe('the language of the account', () => {
  // Valid until the year 2100.
  const tokenOf = (sub: string) => `e30.${btoa(JSON.stringify({ sub, exp: 4102444800 }))}.`;
  const token = tokenOf('member');
  const replies = vi.fn<() => Promise<Response>>();

  beforeEach(() => {
    vi.useFakeTimers();
    // The reset clears the recorded calls and the previous reply, so that each test counts only
    // its own requests.
    vi.stubGlobal('fetch', replies.mockReset());
  });
  afterEach(() => vi.useRealTimers());

  // The same account as `token`, but expired since 1970, which makes the next sign-in a new
  // session of that account.
  const expired = `e30.${btoa(JSON.stringify({ sub: 'member', exp: 0 }))}.`;

  // The account's language is French. Each step of `before` happens before the last sign-in.
  test.each([
    { name: 'a sign-in', language: 'fr' },
    { name: 'a sign-in after a choice of a visitor', before: [changeLocale('en')], language: 'fr' },
    {
      name: 'a new sign-in of the same account after a choice',
      before: [authSuccess(expired, ''), changeLocale('en')],
      language: 'en',
    },
    {
      name: 'a new sign-in of the same account after the language of a questionnaire',
      before: [authSuccess(expired, ''), adoptLocale('en')],
      language: 'fr',
    },
    {
      name: 'a sign-in after a choice and a sign-out',
      before: [authSuccess(expired, ''), changeLocale('en'), shellActions.userSignedOut()],
      language: 'fr',
    },
    {
      name: 'a sign-in after a choice of another account',
      before: [authSuccess(tokenOf('other'), ''), changeLocale('en')],
      language: 'fr',
    },
    {
      name: 'a choice before the account’s language arrives',
      after: [changeLocale('en')],
      language: 'en',
    },
  ])('the language after $name is $language', async ({ before = [], after = [], language }) => {
    replies.mockImplementation(async () => {
      // The reply takes one second of fake time, so the events in `after` are dispatched before
      // the account's language arrives.
      await new Promise((resolve) => setTimeout(resolve, 1000));
      return Response.json({ locale: 'fr' });
    });
    const store = openApp();
    await act(async () => {
      // All events go out in one synchronous loop, so no reply can arrive between them.
      for (const event of [...before, authSuccess(token, ''), ...after]) store.dispatch(event);
    });
    await act(() => vi.advanceTimersByTimeAsync(600_000));
    expect(selectLocale(store.getState())).toBe(language);
  });

  // "fr-CA" is matched to the available "fr". A language without a catalogue, null and a value
  // that is not a string leave the page's language as it was.
  test.each([
    { locale: 'fr-CA', language: 'fr' },
    { locale: 'de', language: 'en' },
    { locale: null, language: 'en' },
    { locale: { code: 'fr' }, language: 'en' },
  ])(
    'an account with the locale $locale gets the language $language',
    async ({ locale, language }) => {
      // Builds a new response for each call, because the body of a response can be read only once.
      replies.mockImplementation(async () => Response.json({ locale }));
      const store = openApp();
      await act(async () => void store.dispatch(authSuccess(token, '')));
      await act(() => vi.advanceTimersByTimeAsync(1000));
      expect(selectLocale(store.getState())).toBe(language);
    },
  );

  test('the account language is requested four times at most while the server fails', async () => {
    replies.mockImplementation(async () => Response.json({}, { status: 500 }));
    const store = openApp();
    act(() => void store.dispatch(authSuccess(token, '')));
    await act(() => vi.advanceTimersByTimeAsync(4000));
    expect(replies).toHaveBeenCalledTimes(1);
    // A whole day passes, so a fifth request would show up even after a long pause. The four are
    // the first request and three retries, none of which came in the first 4 seconds.
    await act(() => vi.advanceTimersByTimeAsync(86_400_000));
    expect(replies).toHaveBeenCalledTimes(4);
  });
});
