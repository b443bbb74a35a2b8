/*
 * Checks that a form stays usable when the code of an input cannot be loaded: the notice appears,
 * and the input's validators still decide whether the form is sent.
 */
import { fireEvent, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { LocalForm } from '@/core/forms';
import { renderInKit } from '@/testing/renderInKit';
import { appLogger } from '@/vocabulary';
import { onDemand } from './onDemand';

// `Boolean` is the required check, so 4 passes and null is refused.
test.each([
  { rating: 4, outcome: ['sent', { rating: 4 }] },
  { rating: null, outcome: ['refused'] },
])(
  'an input whose code fails to load still validates its stored answer $rating',
  async ({ rating, outcome }) => {
    // Keeps the expected warning about the failed load out of the test output.
    vi.spyOn(appLogger, 'warn').mockReturnValue();
    const { render } = onDemand(
      () => Promise.reject(new TypeError('Failed to fetch dynamically imported module')),
      () => null,
    );
    const onSubmit = vi.fn();
    renderInKit(
      <LocalForm
        name="visit"
        aria-label="Visit"
        initialValue={{ rating }}
        onSubmit={(value) => onSubmit('sent', value)}
        onSubmitFailed={() => onSubmit('refused')}
      >
        {render({ model: '.rating', validators: { required: Boolean } })}
      </LocalForm>,
    );
    expect(await screen.findByRole('alert')).toHaveProperty(
      'textContent',
      'This field could not be loaded. The rest of the form still works.',
    );
    fireEvent.submit(screen.getByRole('form'));
    // Comparing the whole call list also rules out a second submission.
    expect(onSubmit.mock.calls).toEqual([outcome]);
  },
);
