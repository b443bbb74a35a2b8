/*
 * Checks the tabs through the rendered page: which tab is selected, which panel is visible, where
 * the focus is and how often `onClick` runs. `categories` builds a provider with one tab and one
 * panel per name. Rendering it again stands for a change by the caller, while clicks and key
 * presses stand for the user.
 */
import { fireEvent, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { renderInKit } from '@/testing/renderInKit';
import { TabProvider } from './TabProvider';

const tab = (name: string) => screen.getByRole('tab', { name });
const selected = () => screen.getByRole('tab', { selected: true }).textContent;

const categories = (names: string[], selectedTab?: number, onClick?: () => void) => (
  <TabProvider selectedTab={selectedTab}>
    <TabProvider.List aria-label="Categories">
      {names.map((name) => (
        <TabProvider.Tab key={name} text={name} onClick={onClick} />
      ))}
    </TabProvider.List>
    {names.map((name, index) => (
      <TabProvider.Panel key={name} index={index}>
        about {name}
      </TabProvider.Panel>
    ))}
  </TabProvider>
);

test('when the selected tab is removed, the last tab is shown and the focus does not move', () => {
  const { rerender } = renderInKit(categories(['News', 'Vaccines', 'Travel'], 2));
  // Index 2 is still selected but has no tab any more, so the last one left, index 1, is shown.
  rerender(categories(['News', 'Vaccines'], 2));
  expect(selected()).toBe('Vaccines');
  expect(screen.getByRole('tabpanel').textContent).toBe('about Vaccines');
  expect(document.activeElement).toBe(document.body);

  fireEvent.keyDown(tab('Vaccines'), { key: 'ArrowLeft' });
  expect(selected()).toBe('News');
  expect(document.activeElement).toBe(tab('News'));
});

test('a tab and its panel refer to each other by id, even after a tab is inserted before them', () => {
  const { rerender } = renderInKit(categories(['News', 'Travel']));
  // `Travel` moves from index 1 to 2 and `Vaccines` takes over index 1. The old ids must be
  // removed before the new ones are registered, or the id of `Vaccines` would be lost.
  rerender(categories(['News', 'Vaccines', 'Travel'], 1));
  const panel = screen.getByRole('tabpanel', { name: 'Vaccines' });
  expect(panel.textContent).toBe('about Vaccines');
  expect(tab('Vaccines').getAttribute('aria-controls')).toBe(panel.id);
});

test.each([
  { locale: 'en', keys: ['ArrowLeft'], shown: 'News' },
  { locale: 'en', keys: ['End', 'ArrowRight'], shown: 'Travel' },
  { locale: 'en', keys: ['End', 'Home', 'ArrowDown'], shown: 'Vaccines' },
  { locale: 'ar', keys: ['ArrowLeft'], shown: 'Vaccines' },
])('pressing $keys in locale $locale selects the tab $shown', ({ locale, keys, shown }) => {
  renderInKit(categories(['News', 'Vaccines', 'Travel']), { locale });
  // The selected tab is looked up anew for each key: End, Home, ArrowDown goes through the indexes
  // 2, 0, 1.
  for (const key of keys) fireEvent.keyDown(screen.getByRole('tab', { selected: true }), { key });
  expect(selected()).toBe(shown);
});

test('a tab calls onClick once when it becomes selected, and only a click or a key moves the focus', () => {
  const onClick = vi.fn();
  const { rerender } = renderInKit(categories(['News', 'Vaccines'], 0, onClick));
  expect(onClick).not.toHaveBeenCalled();
  rerender(categories(['News', 'Vaccines'], 1, onClick));
  expect(document.activeElement).toBe(document.body);
  // This tab is already selected, so the click moves the focus without calling `onClick` again.
  fireEvent.click(tab('Vaccines'));
  expect(onClick).toHaveBeenCalledTimes(1);
  expect(document.activeElement).toBe(tab('Vaccines'));

  // The click handler calls `onClick` itself, and the effect that follows the selection must not
  // call it a second time.
  fireEvent.click(tab('News'));
  expect(onClick).toHaveBeenCalledTimes(2);
});
