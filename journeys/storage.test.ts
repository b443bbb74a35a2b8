/*
 * Checks what the app keeps in the browser, and what it does when that storage is blocked,
 * damaged, failing or stuck. Faults are made inside the page, by replacing browser prototypes or
 * properties, or from a second page of the same origin that holds the database. The sign-out and
 * sign-in tests then look for traces of the former account in what the next one sees or sends.
 */
import { sampleAccounts } from '../backend';
import { selfCheckConstants } from '../backend/appConstants';
import { expect, openApp, test } from './support/journey';
import { readStored } from './support/readStored';
import { reports } from './support/reportedAnswers';
import { logIn } from './support/signInSteps';
import { press } from './support/steps';

test('the first choice of language and region is kept, even if the page is reloaded at once', async ({
  page,
}) => {
  await page.goto('/home');
  await page.getByLabel('English').check();
  await page.getByRole('button', { name: 'Confirm / Confirmer' }).click();
  // Deliberately waits for nothing after the click, so the choice must already be safe from a
  // reload. The region below is treated alike.
  await page.reload();
  await page.getByLabel('Province or territory').selectOption('VM-GL');
  await page.getByRole('button', { name: 'Confirm' }).click();
  await page.reload();
  await expect(page.getByRole('button', { name: 'Next' })).toBeVisible();
});

test('a page stores nothing between the events `pagehide` and `pageshow`, and commits every write', async ({
  page,
}) => {
  type Transaction = { mode: string; isCommitted: boolean; phase: 'open' | 'left' | 'returned' };
  const transactions: Transaction[] = [];
  const writes = (when: Transaction['phase']) =>
    transactions.filter(({ mode, phase }) => mode === 'readwrite' && phase === when);
  // Only dispatches the event. The page is not really left, so its scripts go on and could still
  // write.
  const fire = (type: string) =>
    page.evaluate((name) => window.dispatchEvent(new PageTransitionEvent(name)), type);
  async function chooseLanguage(name: string, confirmation: string) {
    await page.getByRole('radio', { name }).check();
    await press(page, confirmation);
  }

  await openApp(page, '/home');
  // Recording is set up after `openApp`, whose own writes therefore don't count. The init script
  // takes effect with the next navigation.
  await page.exposeBinding('record', (_source, transaction) => transactions.push(transaction));
  await page.addInitScript(() => {
    const { record } = window as unknown as { record: (transaction: Transaction) => void };
    const { transaction } = IDBDatabase.prototype;
    const { commit } = IDBTransaction.prototype;
    const committed = new WeakSet<IDBTransaction>();
    let phase: Transaction['phase'] = 'open';
    window.addEventListener('pagehide', () => {
      phase = 'left';
    });
    window.addEventListener('pageshow', () => {
      // `pageshow` also fires on an ordinary load, where the phase has to remain `open`.
      if (phase === 'left') phase = 'returned';
    });
    IDBTransaction.prototype.commit = function () {
      committed.add(this);
      commit.call(this);
    };
    IDBDatabase.prototype.transaction = function (...options) {
      const opened = transaction.apply(this, options);
      const started = { mode: opened.mode, phase };
      // Mode and phase are taken when the transaction opens, but the commit is looked up in a
      // later task, after the code that opened it had its chance to call `commit`.
      setTimeout(() => record({ ...started, isCommitted: committed.has(opened) }));
      return opened;
    };
  });

  await page.goto('/settings');
  await press(page, /Language/);
  await chooseLanguage('Français', 'Confirm');
  await expect.poll(() => writes('open')).not.toHaveLength(0);

  await fire('pagehide');
  await chooseLanguage('English', 'Confirmer');
  // The label changes back from "Confirmer", which proves that the choice took effect on the page
  // although it must not be stored.
  await expect(page.getByRole('button', { name: 'Confirm', exact: true })).toBeVisible();

  await fire('pageshow');
  await chooseLanguage('Français', 'Confirm');
  // Waiting for a later write first gives any forbidden one time to be recorded. An empty list for
  // `left` would mean little without this.
  await expect.poll(() => writes('returned')).not.toHaveLength(0);
  expect(writes('left')).toEqual([]);
  expect(transactions.filter(({ isCommitted }) => !isCommitted)).toEqual([]);
});

test('if a browser blocks all storage, a message asks for a browser update', async ({ page }) => {
  // The getters throw on mere access, so even a check whether a storage exists fails unless the
  // app catches it.
  await page.addInitScript(() => {
    for (const name of ['localStorage', 'sessionStorage', 'indexedDB']) {
      Object.defineProperty(window, name, {
        get() {
          throw new DOMException('closed', 'SecurityError');
        },
      });
    }
  });
  await page.goto('/home');
  await expect(page.getByText('Please update your browser version.')).toBeVisible();
});

test('the app starts even if stored arrays and objects have the wrong type', async ({ page }) => {
  // Each field has a wrong type, such as an object for `facts` or a string for `audience`. The
  // wide type `object` lets them past the compiler.
  const state: object = {
    notificationSettings: null,
    responseIndex: [],
    facts: {},
    audience: 'web',
  };
  await openApp(page, '/home', {
    state,
    appStorage: { 'persist:unread': JSON.stringify({ unreadFeedItems: 'null' }) },
  });
  await expect(page.getByRole('heading', { level: 1 })).toBeVisible();
  await page.goto('/updates');
  await expect(page.getByRole('article').first()).toBeVisible();
});

/** Keeps a transaction open in the app's database, so that all later ones have to wait. */
function keepTransactionOpen(): Promise<void> {
  const opening = indexedDB.open('keyval-store');
  return new Promise((resolve) => {
    opening.onsuccess = () => {
      const store = opening.result.transaction('keyval', 'readwrite').objectStore('keyval');
      // Each finished read requests the next, so the transaction never runs out of requests and
      // can't complete by itself. Being `readwrite`, it blocks every other one on this store.
      const read = () => {
        store.get('').onsuccess = read;
      };
      read();
      resolve();
    };
  });
}

function refuseWrites(): void {
  IDBObjectStore.prototype.put = IDBObjectStore.prototype.delete = () => {
    throw new DOMException('broken', 'UnknownError');
  };
}

test.for(['fails', 'hangs'] as const)(
  'a database that %s during a sign-out leaves no data for the next account',
  async (fault, { page, context, backend }) => {
    await openApp(page, '/selfcheck', {
      account: 'member',
      appStorage: { 'persist:omv.unreadable.1': 'the answers of the member' },
    });
    // Makes sure that the member's data is in the database before the sign-out. Otherwise there
    // would be nothing to leave behind.
    await expect.poll(() => readStored(page, 'query-cache')).toContain('member-own');

    const otherPage = await context.newPage();
    await otherPage.goto('/environment.js');
    // The lock lives in a separate page, because the navigations of `page` would end it.
    if (fault === 'hangs') await otherPage.evaluate(keepTransactionOpen);
    await page.goto('/menu');
    // Has to follow the `goto`, since a navigation brings back the original prototypes.
    if (fault === 'fails') await page.evaluate(refuseWrites);
    await press(page, /Logout/);
    await expect(page).toHaveURL('/');
    // Ends the open transaction, so that the next account works with a responsive database.
    await otherPage.close();

    await page.goto('/login');
    await logIn(page, sampleAccounts.newcomer.email);
    await expect(page).toHaveURL('/home');
    await page.goto(selfCheckConstants.HEALTH_PROFILE_LINK);
    await page.getByLabel('English').check();
    await press(page, 'Confirm / Confirmer');
    await page.getByLabel('Province or territory').selectOption('VM-GL');
    await press(page, 'Confirm');
    await page.getByRole('radio', { name: 'Intersex' }).check();
    await press(page, 'Submit');
    await expect.poll(() => reports(backend)).toHaveLength(1);
    expect(JSON.stringify(reports(backend))).not.toContain('member');
    await expect.poll(() => readStored(page, 'persist:omv.unreadable.1')).toBe('');
  },
);

test('another account that signs in while the database hangs gets no data of the former account', async ({
  page,
  context,
  backend,
}) => {
  await openApp(page, '/home', {
    storage: { id_token: backend.token(sampleAccounts.member.email, -1) },
  });
  const otherPage = await context.newPage();
  await otherPage.goto('/environment.js');
  await otherPage.evaluate(keepTransactionOpen);
  await page.goto('/login');
  await logIn(page, sampleAccounts.newcomer.email);
  await expect(page).toHaveURL('/home');
  // Sign-in had to finish while the database hung. Closing the page now lets the waiting
  // transactions run, before the check below.
  await otherPage.close();

  await page.goto('/selfcheck');
  // `openApp` had stored a language for the former account, so being asked for one shows that this
  // state is gone.
  await expect(page.getByLabel('English')).toBeVisible();
});
