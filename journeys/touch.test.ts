/*
 * Sends raw touch events to four sliders of a questionnaire, then checks which of them left an
 * answer in the submitted report. Two sliders get a finger that lands and moves up, and two get a
 * tap without movement.
 */
import { expect, openApp, test } from './support/journey';
import { reportedAnswers } from './support/reportedAnswers';
import { openPage, press } from './support/steps';

test('a tap on a slider sets its answer, and a touch that scrolls the page does not', async ({
  context,
  page,
  backend,
}) => {
  await openApp(page, '/action/health-history?from=/settings/location');
  await openPage(page, 'Pain and well-being');
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setTouchEmulationEnabled', { enabled: true });

  /** Touches the slider at a share of its width, and moves the finger up. */
  const touch = async (name: RegExp, { at, up = 0 }: { at: number; up?: number }) => {
    const slider = page.getByRole('slider', { name });
    // Waits until the page no longer scrolls.
    await slider.click({ trial: true });
    // Measured only after the trial click, which scrolls the slider into view, because touch
    // events take viewport coordinates.
    const { x, y, width, height } = await slider.evaluate((input) => input.getBoundingClientRect());
    const point = { x: x + at * width, y: y + height / 2 };
    const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', touchPoints = [point]) =>
      devTools.send('Input.dispatchTouchEvent', { type, touchPoints });
    await send('touchStart');
    // With `up` at 0 this sends no move, so the touch is a plain tap. With 100 it sends ten moves,
    // 10 to 100 pixels above the start.
    for (let moved = 10; moved <= up; moved += 10)
      await send('touchMove', [{ ...point, y: point.y - moved }]);
    await send('touchEnd', []);
  };
  await touch(/energy/, { at: 0.25, up: 100 });
  await touch(/worried/, { at: 0.9, up: 100 });
  await touch(/pain do you have now/, { at: 0.5 });
  await touch(/worst pain/, { at: 0.5 });

  await press(page, 'Submit');
  await expect(page).toHaveURL('/settings/location');
  // `toEqual` rejects additional entries, so the two scrolled sliders must be missing from the
  // report.
  expect(await reportedAnswers(backend)).toEqual({
    'pain-now': [{ valueCoding: { code: '5', display: '5' } }],
    'pain-worst': [{ valueInteger: 5 }],
  });
});
