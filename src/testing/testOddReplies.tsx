import { waitFor } from '@testing-library/react';
import { describe, expect, test, vi } from 'vitest';
import { BackgroundUpdates } from '@/app/BackgroundUpdates';
import { RouteSwitch } from '@/app/RouteSwitch';
import { routes } from '@/app/routes';
import { SignInCompleter } from '@/shell/signIn';
import { type Brand, selfCheckConstants } from '@/vocabulary';
import { startingCollections } from '../../backend/collections';
import { sampleAccounts } from '../../backend/data/accounts';
import { statusTags } from '../../backend/data/selfCheck/statusCheckIn';
import { answerCall } from '../../backend/services';
import type { TestBackend } from './fetchFromBackend';
import { renderScreen } from './renderScreen';

const account = sampleAccounts.member;

const screens = ['/home', '/yourstatus', '/selfcheck', selfCheckConstants.STATUS_CHECK_IN_LINK];

/** The requests of every start. The test titles use their names. */
const publicRequests = {
  appConfig: 'GET /cloud/api/v1/ombrivo/appConfig',
  plans: 'GET /cloud/api/v1/ombrivo/actions',
  device: 'POST /api/v1/ombrivo/deviceInfo',
  feed: 'GET /feed/feed-items',
};
const accountRequests = {
  profile: 'GET /api/v1/profile/info',
  user: 'GET /api/v1/user/my',
};

const deviceRegistration = {
  deviceInfo: { device_id: 'device', device_type: 'web' },
  audience: [],
  geoBundle: { province: 'VM-GL' },
};

/**
 * Returns the paths of a reply's members, down to the second level. An array is no level of its
 * own: the members of its items count as the array's, and so does its first item.
 */
function membersOf(json: unknown, levels = 2): string[][] {
  if (typeof json !== 'object' || json === null || levels === 0) return [];
  if (Array.isArray(json)) {
    const paths = json.flatMap((item) => membersOf(item, levels));
    const distinct = new Map(paths.map((path) => [path.join('.'), path]));
    return json.length > 0 ? [['0'], ...distinct.values()] : [];
  }
  return Object.entries(json).flatMap(([name, value]) => [
    [name],
    ...membersOf(value, levels - 1).map((path) => [name, ...path]),
  ]);
}

/** Returns a simulated fault for each way in which one member of the real reply can be odd. */
function oddReplies(name: string, request: string, brand: Brand) {
  const [method = '', path = ''] = request.split(' ');
  const reply = answerCall(method, path, {
    query: new URLSearchParams({ brand }),
    body: deviceRegistration,
    account,
    origin: '',
    locale: 'en',
    brand,
    collections: startingCollections(brand),
  });
  return membersOf(reply).flatMap((member) =>
    [null, 'odd', { odd: true }].map((by) => ({
      title: `${name}.${member.join('.')} = ${JSON.stringify(by)}`,
      fault: { method, path, replaced: { member, by } },
    })),
  );
}

/** Waits until there are no open requests or spinners, and the text has stopped changing. */
async function settle(backend: TestBackend) {
  const texts: (string | null)[] = [];
  const check = async () => {
    await vi.dynamicImportSettled();
    texts.push(document.body.textContent);
    expect(texts.at(-1)).not.toBe('');
    expect(texts.slice(-3)).toEqual(Array(3).fill(texts.at(-1)));
    expect(document.querySelectorAll('[data-qa-id=spinner]').length).toBe(0);
    expect(backend.requests().every(({ status }) => status !== null)).toBe(true);
  };
  await waitFor(check, { interval: 20 });
}

/**
 * Opens the main screens with odd replies from the back end. Each start has one odd member in every
 * reply, because the replies are independent of each other.
 */
export function testOddReplies(brand: Brand, { isSignedIn }: { isSignedIn: boolean }) {
  const requests = { ...publicRequests, ...(isSignedIn && accountRequests) };
  const replies = Object.entries(requests).map(([name, request]) =>
    oddReplies(name, request, brand),
  );
  const starts = Array.from(
    { length: Math.max(...replies.map(({ length }) => length)) },
    (_, index) => replies.flatMap((versions) => versions[index] ?? []),
  ).map((odd) => ({
    title: odd.map(({ title }) => title).join(', '),
    faults: odd.map(({ fault }) => fault),
  }));

  describe.for(screens)('%s does not crash with', (path) => {
    test.for(starts)('$title', async ({ faults }) => {
      const logged = vi.spyOn(console, 'error').mockReturnValue();
      const { backend } = await renderScreen(
        <>
          <SignInCompleter />
          {/* The app itself renders this component some seconds after its start. */}
          <BackgroundUpdates />
          <RouteSwitch entries={routes} isTopLevel />
        </>,
        {
          path,
          brand,
          state: {
            audience: ['everyone', statusTags.green],
            lastSelfCheckDateTime: new Date().toISOString(),
            skipRiskStatusOnboard: true,
          },
          prepare(prepared) {
            if (isSignedIn) localStorage.setItem('id_token', prepared.token(account.email));
            prepared.faults(faults);
          },
        },
      );
      await settle(backend);
      // A crashed screen and a saga that has ended are both logged.
      const crashes = logged.mock.calls.filter(([text]) => /crashed|The saga/.test(String(text)));
      expect(crashes).toEqual([]);
    });
  });
}
