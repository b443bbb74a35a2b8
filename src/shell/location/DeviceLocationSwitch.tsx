import { ButtonBase, Switch } from '@mui/material';
import { styled } from '@mui/material/styles';
import { FormattedMessage } from 'react-intl';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { selectDeviceLocationSetting, setLocationRequested } from '@/state';
import { settingsMessages } from '../settingsMessages';
import { DottingLoader } from '../widgets';
import { useGeoLocation } from './useGeoLocation';

const Row = styled(ButtonBase)(({ theme }) => ({
  display: 'flex',
  justifyContent: 'space-between',
  width: '100%',
  minHeight: theme.spacing(6),
  font: 'inherit',
  textAlign: 'start',
}));

export function DeviceLocationSwitch() {
  const dispatch = useAppDispatch();
  const isOn = useAppSelector(selectDeviceLocationSetting);
  const [requestLocation, isRequesting, turnOffLocation] = useGeoLocation(dispatch);

  function toggle(): void {
    if (isRequesting) return;
    dispatch(setLocationRequested(!isOn));
    if (isOn) turnOffLocation();
    else void requestLocation();
  }

  return (
    <Row role="switch" aria-checked={isOn} aria-disabled={isRequesting} onClick={toggle}>
      <FormattedMessage {...settingsMessages.deviceLocationSettingStatus} />
      <span aria-hidden inert>
        {isRequesting ? <DottingLoader /> : <Switch checked={isOn} readOnly />}
      </span>
    </Row>
  );
}
