/*
 * Checks the arithmetic for placing and removing marks with plain numbers, without a canvas, and
 * then renders a whole question whose image address is refused.
 */
import { screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { IMAGE_EXT_URL } from '@/fhir';
import { answerQuestions } from '@/testing/answerQuestions';
import { controlQuestion } from '@/testing/questionItems';
import { appLogger } from '@/vocabulary';
import { addMark, canvasSizeFor, removeMark, transformDiagram } from './diagramGeometry';
import { uncachedUrl } from './useDiagramPicture';

const wide = { width: 1000, height: 500 };

// A box of 900 px gives a canvas of 522, on which the wide image is 261 high and starts at y =
// 130.5. The click at y = 261 is thus (261 - 130.5) * 1000 / 522 = 250 in the image, and the one
// at y = 50 misses it. The second row hits the top right corner, since the edges count as inside.
test.each([
  { picture: wide, container: 900, click: { x: 261, y: 261 }, marks: [{ x: 500, y: 250 }] },
  { picture: wide, container: 300, click: { x: 292, y: 73 }, marks: [{ x: 1000, y: 0 }] },
  { picture: wide, container: 900, click: { x: 100, y: 50 }, marks: [] },
  {
    picture: { width: 100, height: 400 },
    container: 208,
    click: { x: 80, y: 10 },
    marks: [{ x: 10, y: 20 }],
  },
])('addMark turns a click at $click in a box of $container px into the marks $marks', (row) => {
  const fit = transformDiagram(row.picture, canvasSizeFor(row.container));
  expect(addMark([], row.click, fit)).toEqual(row.marks);
});

// At this size one canvas pixel is one image pixel. A click at 85 is 15 from the first mark and
// removes it, 75 is 25 away and beyond the reach of 20, and 115 is equally far from both, so the
// later mark goes.
test.each([
  { x: 85, left: [130] },
  { x: 75, left: [100, 130] },
  { x: 115, left: [100] },
])('removeMark at x=$x leaves the marks at x=$left', ({ x, left }) => {
  const marks = [100, 130].map((x) => ({ x, y: 100 }));
  const fit = transformDiagram({ width: 500, height: 500 }, 500);
  expect(removeMark(marks, { x, y: 100 }, fit).map(({ x }) => x)).toEqual(left);
});

test('uncachedUrl adds a parameter to a web address and leaves a data URL unchanged', () => {
  expect(uncachedUrl('https://a.example/b.png?a=1')).toMatch(/\/b\.png\?a=1&_v=\d+$/);
  expect(uncachedUrl('data:image/png;base64,AA')).toBe('data:image/png;base64,AA');
});

test('a diagram without a valid image shows an error, and cannot be submitted if it is required', async () => {
  const log = vi.spyOn(appLogger, 'error').mockReturnValue();
  const extension = [{ url: IMAGE_EXT_URL, valueString: 'javascript:alert(1)' }];
  const { submit } = await answerQuestions([
    controlQuestion('q', 'diagram', 'Where?', { extension, required: true }),
  ]);
  // The input is loaded on demand, so the test has to wait for its text before it can check the
  // log.
  await screen.findByText(/An error occurred. Try refreshing/);
  expect(log).toHaveBeenCalledWith('No image url provided to diagram question');
  expect(submit()).toBe('refused');
  expect(await screen.findAllByText('This field is required')).toHaveLength(1);
});
