/*
 * Tests the kindness screens through their routes, with a test backend that records the requests.
 * The cases cover quick taps on a like button, a post of spaces only, and the way from the result
 * screen to the wall with and without a thank-you item.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { renderRoute, type TestBackend } from '@/testing';

const post = { id: 1, text: '**Soup**', created_at: new Date().toISOString(), likeCount: 3 };

/**
 * Turns the recorded votes into texts such as "unlike 200". The ending "like" matches both paths.
 */
const votes = ({ requests }: TestBackend) =>
  requests()
    .filter(({ path }) => path.endsWith('like'))
    .map(({ path, status }) => `${path.split('/').at(-1)} ${status}`);

// Taps during a request only change the wish. Two taps end on not liked, so an unlike follows the
// like; three end on liked, which the first request has sent already.
test.each([
  { taps: 2, sent: ['like 200', 'unlike 200'], label: '3 likes, like' },
  { taps: 3, sent: ['like 200'], label: '4 likes, liked' },
])('a like button after $taps taps sends $sent and says $label', async ({ taps, sent, label }) => {
  const { backend } = await renderRoute('/kindness', {
    prepare: ({ data, faults }) => {
      data({ kindnesses: [post] });
      faults([{ path: '/like', delayMs: 400 }]);
    },
  });
  const heart = await screen.findByRole('button', { name: '3 likes, like' });
  // The asterisks are part of the name, so the post's text must not be rendered as Markdown.
  expect(screen.getByRole('article', { name: '**Soup**' })).toBeTruthy();
  for (let tap = 0; tap < taps; tap += 1) fireEvent.click(heart);
  // The limit of 300 ms is below the reply's delay of 400 ms, so the label has to be right before
  // the server answers. After two taps, the optimistic count of 4 less the waiting unlike gives 3.
  await screen.findByRole('button', { name: label }, { timeout: 300 });
  await waitFor(() => expect(votes(backend)).toEqual(sent));
  // Looks again after the replies, which must not change the label.
  await screen.findByRole('button', { name: label });
});

test('AddKindnessScreen does not send a post that contains only spaces', async () => {
  const { backend } = await renderRoute('/kindness/add');
  const field = await screen.findByRole('textbox');
  fireEvent.change(field, { target: { value: '   ' } });
  fireEvent.submit(field);
  await screen.findByText('This field is required');
  // Checked after the message has appeared, when the form has dealt with the submission.
  expect(backend.requests().filter(({ path }) => path.includes('kindnesses'))).toEqual([]);
});

test('KindnessResultScreen, opened directly, shows a counter and leads to the wall', async () => {
  const counter = 'action.X.completed.total';
  // The backslash keeps the placeholder as plain text in the title. The audience entry that ends
  // in `:7` supplies its value.
  const thanks = {
    id: 1,
    guid: 'a',
    screen: 'kindness:complete',
    title: `Number \${${counter}}`,
    content: '',
  };
  const { history } = await renderRoute('/kindness/add/result', {
    state: { audience: ['everyone', `${counter}:7`] },
    prepare: ({ data }) => data({ feedItems: [thanks] }),
  });
  await screen.findByRole('heading', { name: 'Number 7' });
  fireEvent.click(screen.getByRole('button', { name: 'Continue to Wall of Kindness' }));
  // Index 0 shows that the wall replaced the entry and was not pushed on top of it.
  expect([history.location.pathname, history.index]).toEqual(['/kindness', 0]);
});

test('KindnessResultScreen redirects to the wall if the feed has no thank-you item', async () => {
  const { history } = await renderRoute('/kindness/add/result', {
    prepare: ({ data }) => data({ feedItems: [] }),
  });
  await waitFor(() => expect(history.location.pathname).toBe('/kindness'));
});
