import type * as idbKeyval from 'idb-keyval';
import type { Page } from 'playwright-core';
import type { CovidAppState } from '@/state';
import { playNativeShell, type ShellOptions } from '@/testing/nativeShellDouble';
import { storedSlices } from '@/testing/storedSlices';
import { type SampleAccountName, sampleAccounts } from '../../backend';

type Start = {
  locale?: 'en' | 'fr';
  province?: string;
  /** Further fields of the stored app state. */
  state?: Partial<CovidAppState>;
  /** Starts signed in with this sample account. */
  account?: SampleAccountName;
  /** Entries of the local storage. */
  storage?: Record<string, string>;
  /** Entries of the app's IndexedDB store, in the format of an exported state.json. */
  appStorage?: Record<string, string>;
  /** Starts inside a double of the native shell. */
  shell?: ShellOptions;
};

async function idTokenOf(page: Page, account: SampleAccountName): Promise<string> {
  const { email } = sampleAccounts[account];
  const reply = await page.request.post('/__control/token', { data: { email } });
  return (await reply.json()).token;
}

/**
 * Opens a screen for somebody who has used the app before: language and region are chosen, and the
 * introduction has been seen. For a first start use `page.goto`.
 */
export async function openApp(
  page: Page,
  path: string,
  {
    locale = 'en',
    province = 'VM-GL',
    state,
    account,
    storage = {},
    appStorage,
    shell,
  }: Start = {},
) {
  const slices = storedSlices(locale, { province, ...state });
  if (shell) await page.addInitScript(playNativeShell, shell);
  // The native shell has a storage of its own.
  const shellStorage: Record<string, string> = {};
  for (const [key, text] of Object.entries(shell ? slices : {}))
    shellStorage[`nativeShell.${key}`] = JSON.stringify(text);

  const session = account && { id_token: await idTokenOf(page, account) };

  // A page of the same origin on which the app doesn't run.
  await page.goto('/environment.js');
  await page.addScriptTag({ path: 'node_modules/idb-keyval/dist/umd.js' });
  await page.evaluate(
    async ([entries, localEntries]) => {
      for (const [key, text] of Object.entries(localEntries)) localStorage.setItem(key, text);
      const { idbKeyval: database } = window as unknown as { idbKeyval: typeof idbKeyval };
      await database.setMany(Object.entries(entries));
    },
    [
      { ...slices, ...appStorage },
      { ...session, ...shellStorage, ...storage },
    ] as const,
  );
  await page.goto(path);
}
