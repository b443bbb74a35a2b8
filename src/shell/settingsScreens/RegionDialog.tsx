/*
 * Asks for the user's region in a dialog with a select box and a confirm button. The choice stays
 * in the form until it is submitted; then the region is stored, content for it is preloaded with
 * the current content status, and the dialog is closed through `onSaved`. Leaving by the back or
 * close button calls the same `onClose` but stores nothing.
 */
import { styled } from '@mui/material/styles';
import { type FormEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { usePreloadContent } from '@/feed';
import { selectContentStatus, selectProvince, setProvince } from '@/state';
import { Button, NativeSelect } from '@/ui';
import { commonMessages, regionNames, regions } from '@/vocabulary';
import { settingsMessages } from '../settingsMessages';
import { TitledDialog } from '../widgets';

/**
 * Built once, when the module loads, so the labels don't depend on the language chosen later.
 */
const options = regions.map(({ code }) => ({ value: code, label: regionNames[code] }));

const Choice = styled('div')(({ theme }) => ({ marginBottom: theme.spacing(3) }));

function RegionForm({ onSaved }: { onSaved: () => void }) {
  const { formatMessage } = useIntl();
  const dispatch = useAppDispatch();
  const contentStatus = useAppSelector(selectContentStatus);
  const preloadContent = usePreloadContent();
  // Starts from the stored region. A null becomes undefined, the form's one value for no choice,
  // which also keeps the confirm button disabled.
  const [region, setRegion] = useState(useAppSelector(selectProvince) ?? undefined);

  function save(event: FormEvent): void {
    event.preventDefault();
    // The button is already disabled without a region; this check also covers other ways of
    // submitting and narrows the type for the calls below.
    if (!region) return;
    dispatch(setProvince(region));
    // Gets the new region directly, because values read from the store in this render are still
    // the old ones.
    preloadContent(region, contentStatus);
    onSaved();
  }

  return (
    <form onSubmit={save}>
      <Choice>
        <NativeSelect
          aria-label={formatMessage(settingsMessages.provinceSettings)}
          options={options}
          placeholder={commonMessages.selectAnoption}
          value={region}
          onChange={setRegion}
        />
      </Choice>
      <Button.Primary
        type="submit"
        disabled={!region}
        text={settingsMessages.confirmLocationSettings}
      />
    </form>
  );
}

type Props = { open: boolean; onClose: () => void };

export const RegionDialog = ({ open, onClose }: Props) => (
  <TitledDialog
    ariaId="setting-province"
    title={settingsMessages.provinceSettings}
    responsiveFullScreen="xs"
    dontCenterInFullScreen
    fullWidth
    open={open}
    onBack={onClose}
    onClose={onClose}
  >
    <RegionForm onSaved={onClose} />
  </TitledDialog>
);
