/*
 * Checks the choice of Estrevale with the default props and with those for the settings. Each case
 * covers the button's text, the link, the stored province, the redirect and the callback.
 */
import { fireEvent, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { runtimeConfig } from '@/core/settings';
import { selectProvince } from '@/state';
import { renderScreen } from '@/testing';
import { ProvincePicker } from './ProvincePicker';

const provinceApp = 'https://estrevale.test/';

// `leavesFor` holds the arguments of each expected `assign` call: `[[provinceApp]]` is one call
// with one argument, `[]` is no call.
test.each([
  { props: {}, button: 'Confirm', link: undefined, leavesFor: [[provinceApp]] },
  {
    props: { fromSettings: true, noForceRedirect: true },
    button: 'Submit',
    link: provinceApp,
    leavesFor: [],
  },
])('ProvincePicker with $props opens $leavesFor', async ({ props, button, link, leavesFor }) => {
  const leave = vi.spyOn(window.location, 'assign').mockReturnValue();
  const onConfirm = vi.fn();
  const { store } = await renderScreen(<ProvincePicker {...props} onConfirm={onConfirm} />, {
    prepare: () => Object.assign(runtimeConfig.settings, { EV_WEB_APP_ENDPOINT: provinceApp }),
  });
  fireEvent.change(screen.getByLabelText('Province or territory'), { target: { value: 'VM-EV' } });
  // Without a link, the optional chaining yields the `undefined` of the first case.
  expect(screen.queryByRole('link')?.getAttribute('href')).toBe(link);

  fireEvent.click(screen.getByRole('button', { name: button }));
  expect(selectProvince(store.getState())).toBe('VM-EV');
  expect(leave.mock.calls).toEqual(leavesFor);
  expect(onConfirm).toHaveBeenCalledOnce();
});
