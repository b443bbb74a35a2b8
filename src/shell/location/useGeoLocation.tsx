import { Button } from '@mui/material';
import { type OptionsObject, useSnackbar } from 'notistack';
import { useState } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import type { Dispatch } from 'redux';
import { nativeBridge } from '@/core/native';
import { useAppStore } from '@/core/store';
import { selectSharesLocation, setDeviceLocationSetting, setGeolocation } from '@/state';
import { commonMessages } from '@/vocabulary';
import { hookMessages } from '../hookMessages';

const atTop: OptionsObject = { anchorOrigin: { vertical: 'top', horizontal: 'center' } };
// For snackbars without a button. They are hidden from screen readers, which already read out the
// same text from the live region of `LiveProvider`.
const announced: OptionsObject = { ...atTop, SnackbarProps: { 'aria-hidden': true } };

/** Returns functions to request and to delete the position, and whether a request is running. */
export function useGeoLocation(dispatch: Dispatch) {
  const { formatMessage } = useIntl();
  const { getState } = useAppStore();
  const { enqueueSnackbar, closeSnackbar } = useSnackbar();
  const [isRequesting, setIsRequesting] = useState(false);

  /** Does nothing with a position that arrives after the user has turned the switch off. */
  async function requestLocation(silent = false): Promise<void> {
    setIsRequesting(true);
    try {
      const position = await nativeBridge.getPlugin('Geolocation').getCurrentPosition();
      if (!selectSharesLocation(getState())) return;
      const { latitude, longitude } = position.coords;
      dispatch(setGeolocation({ latitude, longitude, timestamp: position.timestamp }));
      dispatch(setDeviceLocationSetting(true));
      if (!silent) {
        enqueueSnackbar(formatMessage(hookMessages.locationPermissionConfirmed), {
          ...announced,
          variant: 'success',
        });
      }
    } catch {
      if (!selectSharesLocation(getState())) return;
      dispatch(setDeviceLocationSetting(false));
      if (!silent) showHowToAllow();
    } finally {
      setIsRequesting(false);
    }
  }

  function showHowToAllow(): void {
    enqueueSnackbar(<HowToAllowLocation />, {
      ...atTop,
      autoHideDuration: 6000,
      action: (key) => (
        <Button color="inherit" onClick={() => closeSnackbar(key)}>
          <FormattedMessage {...commonMessages.dismiss} />
        </Button>
      ),
    });
  }

  function turnOffLocation(): void {
    dispatch(setDeviceLocationSetting(false));
    dispatch(setGeolocation(null));
    enqueueSnackbar(formatMessage(hookMessages.locationPermissionOff), announced);
  }

  return [requestLocation, isRequesting, turnOffLocation] as const;
}

function HowToAllowLocation() {
  return (
    <div>
      <strong>
        <FormattedMessage {...hookMessages.locationPermissionDenied} />
      </strong>
      <br />
      <FormattedMessage {...hookMessages.locationPermissionDeniedSecond} />
    </div>
  );
}
