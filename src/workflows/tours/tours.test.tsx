/*
 * Runs tours through a small host screen that starts a tour from the store and shows it in
 * TourView. One test follows a role-dependent tour to its end by clicking highlights; the other
 * opens each known tour once.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { setWorkflowRole } from '@/core/appContext';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { selectActiveTour, startTour, TourId } from '@/core/tours';
import { renderScreen } from '@/testing';
import { TourView } from './TourView';

type Props = { tourId: string; onEnd: () => void; onMenuClick?: (name: string) => void };

function StaffScreen({ tourId, onEnd, onMenuClick }: Props) {
  const dispatch = useAppDispatch();
  const tour = useAppSelector(selectActiveTour);
  return (
    <>
      <button type="button" onClick={() => dispatch(startTour(tourId))}>
        Start
      </button>
      {['pages-nav-dropdown', 'settings', 'manage-staff', 'manage-categories'].map((name) => (
        <button
          key={name}
          type="button"
          id={name}
          data-tour-target={name}
          onClick={() => onMenuClick?.(name)}
        />
      ))}
      {tour && <TourView tour={tour} onEnd={onEnd} />}
    </>
  );
}

const click = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }));

/**
 * Waiting for the text first makes sure that the new step is showing; otherwise the click could
 * land on the highlight of the previous step.
 */
async function clickHighlightOf(text: string) {
  await screen.findByText(text);
  fireEvent.click(document.querySelector('.tour-spotlight') as Element);
}

test('a tour shows the steps that the role allows, and a click on a highlight clicks the control in it', async () => {
  const [onEnd, onMenuClick] = [vi.fn(), vi.fn()];
  const { store } = await renderScreen(
    <StaffScreen tourId={TourId.dunmire} onEnd={onEnd} onMenuClick={onMenuClick} />,
  );
  // With manageAdmins unset and codes at 'own' rather than 'all', the staff and codes steps drop
  // out, as do the filters without viewTestResults. Welcome, pages, settings and categories
  // remain.
  const trelVoConfig = { accessToSettings: true, manageRegCodesAndGroups: 'own' };
  act(() => void store.dispatch(setWorkflowRole({ trelVoConfig }, { roles: ['developer'] })));

  await click('Start');
  await click('Next');
  await clickHighlightOf('menu');
  await clickHighlightOf('Settings');
  expect(onEnd).not.toHaveBeenCalled();
  await clickHighlightOf('categories');

  expect(onMenuClick.mock.calls.flat()).toEqual([
    'pages-nav-dropdown',
    'settings',
    'manage-categories',
  ]);
  // Exactly one call, so the last click finished the tour once and did not skip it.
  expect(onEnd.mock.calls).toEqual([['finished']]);
});

test.each(Object.values(TourId))('tour %s opens with a button to continue', async (tourId) => {
  const onEnd = vi.fn();
  await renderScreen(<StaffScreen tourId={tourId} onEnd={onEnd} />);
  await click('Start');
  await screen.findAllByRole('button', {
    name: /Next|Got it!|Done|Get Started!|Continue|Give Feedback/,
  });
  expect(onEnd).not.toHaveBeenCalled();
});
