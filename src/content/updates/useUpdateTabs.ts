import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useCategories } from '@/feed';
import { buildUpdateTabs } from './buildUpdateTabs';
import { updatesMessages } from './updatesMessages';
import { useUpdates } from './useUpdates';

/** The tabs of the updates screen. When the selected one vanishes, "All" takes its place. */
export function useUpdateTabs() {
  const allName = useIntl().formatMessage(updatesMessages.all);
  // The id of a category, or undefined for the tab "All".
  const [selectedId, select] = useState<number>();
  const updates = useUpdates();
  const categories = useCategories();

  const tabs = buildUpdateTabs(allName, categories.data ?? [], updates.data ?? []);
  const selectedIndex = Math.max(
    0,
    tabs.findIndex(({ id }) => id === selectedId),
  );
  return { tabs, selected: tabs[selectedIndex], selectedIndex, select, updates, categories };
}
