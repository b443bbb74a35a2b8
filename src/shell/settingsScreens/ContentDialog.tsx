/*
 * Shows a dialog with one switch that turns draft content on or off. The switch keeps no state of
 * its own: a click dispatches the new status and preloads content for it, and the switch moves
 * once the parent passes the changed `contentStatus` back in.
 */
import { FormattedMessage } from 'react-intl';
import { useAppDispatch } from '@/core/store';
import { usePreloadContent } from '@/feed';
import { type ContentStatus, setContentStatus } from '@/state';
import { Heading2 } from '@/ui';
import { settingsMessages } from '../settingsMessages';
import { SwitchRow } from '../widgets';
import { type DialogControl, SwitchesDialog } from './SettingsDialog';

type Props = DialogControl & { contentStatus: ContentStatus; province: string | null };

export function ContentDialog({ contentStatus, province, ...control }: Props) {
  const dispatch = useAppDispatch();
  const preloadContent = usePreloadContent();
  const showsDrafts = contentStatus === 'draft';

  function toggle(): void {
    // `undefined` means that no status is chosen, so switching off clears 'draft', while switching
    // on replaces whatever status was set. The preload below gets this value directly because the
    // `contentStatus` prop still holds the old one during the click.
    const status = showsDrafts ? undefined : 'draft';
    dispatch(setContentStatus(status));
    preloadContent(province, status);
  }

  return (
    <SwitchesDialog {...control} title={settingsMessages.content}>
      <Heading2 text={settingsMessages.content} />
      <SwitchRow name="showDraftContent" isOn={showsDrafts} onClick={toggle}>
        <FormattedMessage {...settingsMessages.showDraftContent} />
      </SwitchRow>
    </SwitchesDialog>
  );
}
