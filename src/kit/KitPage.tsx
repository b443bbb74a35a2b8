/*
 * Renders the page on which the parts of the interface can be looked at under a chosen theme,
 * language and section. The three choices live in the query string of the address, so a reload or
 * a shared link restores them. They are read from there on each render, and the selects write them
 * back. The sections are found at build time by a glob, and the store is built once, when the
 * module loads.
 */
import Stack from '@mui/material/Stack';
import { createMemoryHistory } from 'history';
import { type ComponentType, useEffect, useMemo, useState } from 'react';
import { IntlProvider } from 'react-intl';
import { Provider } from 'react-redux';
import { useSearchParams } from 'react-router';
import { appContextReducer } from '@/core/appContext';
import { authenticationReducer, shellSliceReducers } from '@/core/appState';
import { createFormReducer, type FormState } from '@/core/forms';
import { requestsReducer, watchNamedApiRequests, watchRequests } from '@/core/requests';
import { configureStore } from '@/core/store';
import { tourReducer } from '@/core/tours';
import { watchUploads } from '@/core/upload';
import {
  Container,
  createKitTheme,
  editionTheme,
  HeaderBar,
  Heading1,
  KitThemeProvider,
  NativeSelect,
  PageTitle,
  RoundBackButton,
  solvaneTheme,
  velmoraTheme,
} from '@/ui';
import { Languages, translationMessages } from '@/vocabulary';

/**
 * The keys are used three times: as values in the address, as option values and as the visible
 * labels of the select.
 */
const themes = new Map([
  ['Velmora', velmoraTheme],
  ['Estrevale', editionTheme],
  ['Solvane', solvaneTheme],
]);

const locales = ['en', 'fr', 'ewo', 'ar'];

// Each file in the folder `sections` is one section of the page.
const sections = Object.entries(
  import.meta.glob<ComponentType>('./sections/*.tsx', { eager: true, import: 'default' }),
).map(([file, Section]) => ({ name: file.replace(/^.*\/|\.tsx$/g, ''), Section }));

/**
 * The empty value stands for no filter. A file such as `./sections/Buttons.tsx` adds an option
 * with the value `Buttons`.
 */
const sectionOptions = [
  { value: '', label: 'All sections' },
  ...sections.map(({ name }) => ({ value: name, label: name })),
];

declare module '@/core/store/rootState' {
  // biome-ignore lint/style/useConsistentTypeDefinitions: only an interface can be augmented
  interface RootSlices {
    /** Form state for inputs that read the answers to other questions from the store. */
    kitForm?: FormState;
  }
}

/**
 * The memory history keeps the store's navigation apart from the address bar, which
 * `useSearchParams` reads and writes.
 */
const store = configureStore({
  history: createMemoryHistory(),
  slices: {
    ...shellSliceReducers,
    'app/api': requestsReducer,
    'app/Tour': tourReducer,
    appContext: appContextReducer,
    authentication: authenticationReducer,
    kitForm: createFormReducer('kitForm', {}),
  },
  sagas: [watchNamedApiRequests, watchRequests, watchUploads],
});

/**
 * Starts with an empty catalogue and keeps the previous one until the new texts arrive. A locale
 * without an entry in `translationMessages` loads nothing, so the texts in place stay.
 */
function useCatalogue(locale: string) {
  const [catalogue, setCatalogue] = useState<Readonly<Record<string, string>>>({});
  useEffect(() => {
    let isCurrent = true;
    // If `fr` and then `ar` are chosen quickly, a late answer for `fr` finds its own `isCurrent`
    // false and is dropped.
    translationMessages[locale]?.().then((texts) => isCurrent && setCatalogue(texts));
    return () => {
      isCurrent = false;
    };
  }, [locale]);
  return catalogue;
}

/**
 * Shows the components of the kit in all their states. The theme and the language can be chosen on
 * the page.
 */
export function KitPage() {
  const [choice, setChoice] = useSearchParams({ theme: 'Velmora', locale: 'en' });
  const theme = choice.get('theme') ?? '';
  const locale = choice.get('locale') ?? '';
  const section = choice.get('section') ?? '';
  // An unknown theme name in the address falls back to `velmoraTheme`. The memo keeps the theme
  // object the same until the name changes.
  const kitTheme = useMemo(() => createKitTheme(themes.get(theme) ?? velmoraTheme), [theme]);
  // Changing the present parameters keeps the other choices: picking `fr` at the bare address
  // gives `?theme=Velmora&locale=fr`. `replace` keeps the choices from filling the browser's back
  // history.
  const choose = (key: string) => (value: string) => {
    choice.set(key, value);
    setChoice(choice, { replace: true });
  };

  // The empty `onError` silences react-intl, which would otherwise report each text missing from
  // the catalogue, as happens while it loads.
  return (
    <IntlProvider locale={locale} messages={useCatalogue(locale)} onError={() => {}}>
      <KitThemeProvider theme={kitTheme}>
        <Provider store={store}>
          <PageTitle title="Component kit" />
          <HeaderBar>
            <RoundBackButton aria-label="Back" />
            <Heading1 text="Component kit" />
          </HeaderBar>
          <Container.Basic as="main">
            <Stack spacing={1} sx={{ marginTop: 2 }}>
              <NativeSelect
                aria-label="Edition"
                options={[...themes.keys()].map((value) => ({ value, label: value }))}
                value={theme}
                onChange={choose('theme')}
              />
              <NativeSelect
                aria-label="Language"
                options={locales.map((value) => ({ value, label: Languages.getEndonym(value) }))}
                value={locale}
                onChange={choose('locale')}
              />
              <NativeSelect
                aria-label="Section"
                options={sectionOptions}
                value={section}
                onChange={choose('section')}
              />
            </Stack>
            {sections.map(
              ({ name, Section }) => (!section || name === section) && <Section key={name} />,
            )}
          </Container.Basic>
        </Provider>
      </KitThemeProvider>
    </IntlProvider>
  );
}
