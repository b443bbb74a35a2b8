/*
 * Lists the location settings as rows that show the stored values: the region, the postal code and
 * a switch for the device's position. The first two rows open a dialog each, and both dialogs stay
 * in the tree and are told through `open` which one shows. The screen writes nothing itself; it
 * reads region and postal code from the store, so a row changes as soon as the stored value does.
 */
import { styled } from '@mui/material/styles';
import { useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { runtimeConfig } from '@/core/settings';
import { useAppSelector } from '@/core/store';
import { selectPostalCode, selectProvince } from '@/state';
import { SmallText } from '@/ui';
import { RegionName } from '../branding';
import { DeviceLocationSwitch, PostalCodeDialog } from '../location';
import { settingsMessages } from '../settingsMessages';
import { RegionDialog } from './RegionDialog';
import { SettingsFrame } from './SettingsFrame';
import { SettingsRow } from './SettingsRow';

const DeviceLocation = styled('div')(({ theme }) => ({ paddingBlock: theme.spacing(1) }));

/** Settings of the user's region and, optionally, their postal code and the device's position. */
export function LocationSettingsScreen() {
  const region = useAppSelector(selectProvince);
  // Only null or undefined counts as not set in the row below, because it uses `??`; an empty
  // string would show as an empty line.
  const postalCode = useAppSelector(selectPostalCode);
  // One value for both dialogs, so at most one of them can be open; undefined means that neither
  // is. A further dialog needs its own name in this union.
  const [openDialog, setOpenDialog] = useState<'region' | 'postalCode'>();
  const closeDialog = () => setOpenDialog(undefined);

  return (
    <SettingsFrame title={settingsMessages.locationSettings}>
      {/* The province's edition serves one region alone. */}
      {!runtimeConfig.isEVApp && (
        <SettingsRow
          qaId="settings-province"
          settingEditMessage={settingsMessages.editProvinceSettings}
          onClick={() => setOpenDialog('region')}
        >
          <FormattedMessage {...settingsMessages.provinceSettings} tagName="span" />
          <span>{region && <RegionName code={region} />}</span>
        </SettingsRow>
      )}
      <SettingsRow
        qaId="settings-postal"
        settingEditMessage={settingsMessages.editPostalCodesTitle}
        onClick={() => setOpenDialog('postalCode')}
      >
        <FormattedMessage {...settingsMessages.postalCode} tagName="span" />
        <span>{postalCode ?? <FormattedMessage {...settingsMessages.settingsNotSet} />}</span>
      </SettingsRow>
      <DeviceLocation>
        <DeviceLocationSwitch />
        <SmallText light text={settingsMessages.deviceLocationHint} />
      </DeviceLocation>
      <RegionDialog open={openDialog === 'region'} onClose={closeDialog} />
      <PostalCodeDialog open={openDialog === 'postalCode'} onClose={closeDialog} />
    </SettingsFrame>
  );
}

export default LocationSettingsScreen;
