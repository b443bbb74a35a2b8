/*
 * Checks on four result screens that the advice for one check is not mixed up with advice the
 * device already has. Each test stores the screen's own tag in the audience and opens the route
 * with a check in its history state. The screen must then go by that check, even though the
 * audience has a matching tag.
 */
import { screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { shellActions } from '@/core/appState';
import { actionCompleted } from '@/state';
import { renderRoute } from '@/testing';

/**
 * A string must match the whole text of an element, so the first row uses a pattern for the start
 * of its advice. In otherAdvice only a string works, because it is compared with textContent.
 */
const resultScreens = [
  {
    path: '/recommendation',
    ownTag: 'assessment:carry-on',
    ownAdvice: /^You don’t need to stay home/,
    otherTag: 'assessment:911',
    otherAdvice: 'Call 9-1-1 now',
  },
  {
    path: '/yourstatus',
    ownTag: 'trelvo2:green',
    ownAdvice: 'Green Status',
    otherTag: 'trelvo2:red',
    otherAdvice: 'Stay home today',
  },
  {
    path: '/tracker/complete',
    ownTag: 'tracker:well',
    ownAdvice: 'Keep an eye on how you feel',
    otherTag: 'tracker:severe',
    otherAdvice: 'Talk to a health professional now',
  },
  {
    path: '/vaccines/adverseEventsResult',
    ownTag: 'vaccine:adverseEvents:mild',
    ownAdvice: 'Rest, and check in again tomorrow',
    otherTag: 'vaccine:adverseEvents:severe',
    otherAdvice: 'Get medical advice now',
  },
];

const check = { actionId: 'check', responseReference: 'answers', newestDate: '2021-03-01' };
test.each(resultScreens)(
  '$path shows no earlier advice for a check that was not stored',
  async ({ path, ownTag, ownAdvice }) => {
    await renderRoute(path, {
      historyState: { check },
      state: { audience: ['everyone', ownTag] },
    });
    await screen.findByText(/could not be assessed/);
    // The awaited text comes first, since advice would also be absent before the screen has
    // rendered.
    expect(screen.queryByText(ownAdvice)).toBeNull();
  },
);

test.each(resultScreens)(
  '$path shows the advice for somebody else until the user signs out',
  async ({ path, ownTag, ownAdvice, otherTag, otherAdvice }) => {
    const { store } = await renderRoute(`${path}?incognito=true`, {
      historyState: { check: { ...check, isIncognito: true } },
      state: { audience: ['everyone', ownTag] },
    });
    await screen.findByText(/Do the check again/);

    const tags = { removed: [], added: [otherTag], isScored: true };
    // The action id and the reference repeat those in check, so this result belongs to the check
    // that opened the screen.
    store.dispatch(actionCompleted('check', 'answers', { incognito: true, tags }));
    // The title "Call 9-1-1 now" consists of several elements.
    await screen.findAllByText((_, element) => element?.textContent === otherAdvice);
    expect(screen.queryByText(ownAdvice)).toBeNull();
    expect(screen.queryByText(/^(Share status|Download image|As of.*)$/)).toBeNull();

    store.dispatch(shellActions.userSignedOut());
    await screen.findByText(/Do the check again/);
    expect(screen.queryByText(ownAdvice)).toBeNull();
  },
);
