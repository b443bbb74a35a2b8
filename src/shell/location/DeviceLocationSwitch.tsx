/*
 * Renders a settings row that turns the use of the device location on or off. The position of the
 * switch comes from the store, while useGeoLocation does the requesting and the deleting.
 */
import { FormattedMessage } from 'react-intl';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { selectDeviceLocationSetting, setLocationRequested } from '@/state';
import { settingsMessages } from '../settingsMessages';
import { DottingLoader, SwitchRow } from '../widgets';
import { useGeoLocation } from './useGeoLocation';

export function DeviceLocationSwitch() {
  const dispatch = useAppDispatch();
  const isOn = useAppSelector(selectDeviceLocationSetting);
  const [requestLocation, isRequesting, turnOffLocation] = useGeoLocation(dispatch);

  function toggle(): void {
    // aria-disabled only informs assistive technology and does not block clicks, so a click during
    // a request has to be dropped here.
    if (isRequesting) return;
    // Dispatched before the request starts, because requestLocation ignores its outcome unless
    // selectSharesLocation holds once it settles.
    dispatch(setLocationRequested(!isOn));
    if (isOn) turnOffLocation();
    else void requestLocation();
  }

  return (
    <SwitchRow
      role="switch"
      isOn={isOn}
      indicator={isRequesting && <DottingLoader />}
      aria-disabled={isRequesting}
      onClick={toggle}
    >
      <FormattedMessage {...settingsMessages.deviceLocationSettingStatus} />
    </SwitchRow>
  );
}
