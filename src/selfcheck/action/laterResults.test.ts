/*
 * Exercises what a check's result may still change when it arrives after the result of a check
 * submitted later. Each scenario registers submits in a real store, asks `selectLaterResults`
 * which later checks already have a result, trims the tags with `withoutLater` and completes the
 * action. The last test stops at the selector. The order of submits decides the outcome, not the
 * dates on the results.
 */
import { createMemoryHistory } from 'history';
import { expect, test, vi } from 'vitest';
import { shellSliceReducers } from '@/core/appState';
import { languageReducer } from '@/core/language';
import { configureStore } from '@/core/store';
import {
  actionCompleted,
  responseSubmitted,
  selectAdviceDateTime,
  selectAudience,
  selectIncognitoResult,
  setAudience,
} from '@/state';
import { covidAppReducer } from '@/state/covidAppReducer';
import { selfCheckConstants } from '@/vocabulary';
import { selectLaterResults, withoutLater } from './laterResults';

const { SELF_ASSESSMENT_ACTION_ID, STATUS_CHECK_IN_ACTION_ID, VACCINE_SCREENING_ACTION_ID } =
  selfCheckConstants;
/**
 * Each result tries to clear these tags before adding its own. The late result must therefore lose
 * entries here too: if only its added tags were trimmed, it would still wipe the `advice:911` that
 * the later check gave.
 */
const removed = ['advice:911', 'advice:rest', 'status:red'];
/**
 * The first submit gets a date far after that of the second one, so sorting by date would put the
 * two in the wrong order.
 */
const fast = '2999-01-01T00:00:00.000Z';
const corrected = '2021-03-01T00:00:00.000Z';

type Result = { actionId: string; date?: string; added?: string[]; isIncognito?: boolean };

function startApp() {
  vi.stubGlobal('fetch', async () => Response.json({}));
  return configureStore({
    history: createMemoryHistory(),
    slices: { language: languageReducer, omv: covidAppReducer, ...shellSliceReducers },
    sagas: [],
  });
}

/** Submits the first check, then the second one, whose result comes first. */
function submitBoth(first: Result, second: Result) {
  const store = startApp();
  store.dispatch(setAudience(['everyone']));
  // Both submits are known before either result is handled, as when two requests are under way at
  // once.
  for (const reference of ['first', 'second']) store.dispatch(responseSubmitted(reference));
  // Object entries keep the order of insertion for such keys, so `second` is completed before
  // `first`.
  for (const [responseReference, result] of Object.entries({ second, first })) {
    const { actionId, date, added = [], isIncognito } = result;
    // For `first` the list is empty, so `second` counts as later. For `second` it holds `first`,
    // so nothing counts as later and its tags go through untouched.
    const earlierSubmits = responseReference === 'second' ? ['first'] : [];
    const submit = { ...result, responseReference, earlierSubmits };
    const later = selectLaterResults(store.getState(), submit);
    const tags = withoutLater({ removed, added, isScored: true }, later);
    store.dispatch(
      actionCompleted(actionId, responseReference, { date, incognito: isIncognito, tags, later }),
    );
  }
  return store.getState();
}

test.each([
  {
    name: 'the same action',
    second: { actionId: SELF_ASSESSMENT_ACTION_ID, added: ['advice:911'] },
    audience: ['advice:911'],
    adviceDate: corrected,
  },
  {
    name: 'another action with a tag of the same kind',
    second: { actionId: STATUS_CHECK_IN_ACTION_ID, added: ['advice:911'] },
    audience: ['advice:911', 'status:green'],
    adviceDate: corrected,
  },
  {
    name: 'another action with other tags',
    second: { actionId: VACCINE_SCREENING_ACTION_ID, added: ['vaccine:tier1'] },
    audience: ['vaccine:tier1', 'advice:rest', 'status:green'],
    adviceDate: fast,
  },
])('a late result leaves that of a later submit of $name', ({ second, audience, adviceDate }) => {
  // The device's clock was fast until after the first submit.
  const root = submitBoth(
    { actionId: SELF_ASSESSMENT_ACTION_ID, added: ['advice:rest', 'status:green'], date: fast },
    { ...second, date: corrected },
  );
  // Tags that start with `action.` are left out of the comparison, which covers only the tags that
  // the results add or remove.
  const tags = selectAudience(root).filter((tag) => !tag.startsWith('action.'));
  expect(tags).toEqual(['everyone', ...audience]);
  expect(selectAdviceDateTime(root)).toBe(adviceDate);
});

test('a late result for somebody else leaves that of a later check for somebody else', () => {
  const root = submitBoth(
    { actionId: SELF_ASSESSMENT_ACTION_ID, isIncognito: true },
    { actionId: VACCINE_SCREENING_ACTION_ID, isIncognito: true },
  );
  // The two actions differ, yet the late result must give way, because a tab has room for a single
  // result for somebody else.
  expect(selectIncognitoResult(root)?.responseReference).toBe('second');
});

test('an earlier check does not count as later when another tab has replaced the list of submits', () => {
  const store = startApp();
  store.dispatch(responseSubmitted('earlier'));
  store.dispatch(actionCompleted(SELF_ASSESSMENT_ACTION_ID, 'earlier'));
  // The list of the other tab lacks the submit "own".
  const own = { responseReference: 'own', earlierSubmits: ['earlier'] };
  // The list of submits holds only `earlier`, which `own` already knew of, so no later submit
  // remains. Treating every submit missing from before `own` as later would wrongly block this
  // result.
  const later = selectLaterResults(store.getState(), {
    ...own,
    actionId: SELF_ASSESSMENT_ACTION_ID,
  });
  expect(later).toMatchObject({ action: false, advice: false });
});
