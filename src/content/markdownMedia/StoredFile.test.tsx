/*
 * Renders the element for an id the test gives no file, and expects the failure text in place of a
 * preview.
 */
import { screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { renderScreen } from '@/testing';
import { StoredFile } from './StoredFile';

test('StoredFile shows an error message if its file cannot be loaded', async () => {
  vi.stubGlobal('IntersectionObserver', function observer(onChange: (seen: object[]) => void) {
    // Reports an intersection at once, so the file is requested without any scrolling.
    return { observe: () => onChange([{ isIntersecting: true }]), disconnect() {} };
  });
  await renderScreen(<StoredFile src="unknown" alt="" />);
  expect(await screen.findByText('Failed to load preview')).toBeDefined();
});
