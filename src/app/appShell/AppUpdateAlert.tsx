/*
 * Turns two flags in the store into one lasting snackbar about a newer app version.
 * `AppUpdateAlert` draws nothing in its own place; its effect opens or closes the snackbar when
 * the combined flag changes. The dismiss button sets the second flag in the store, so shells
 * mounted later do not offer the update again while it stays set.
 */
import Button from '@mui/material/Button';
import { useSnackbar } from 'notistack';
import { useEffect } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { nativeBridge } from '@/core/native';
import { runtimeConfig } from '@/core/settings';
import { useAppDispatch, useAppSelector } from '@/core/store';
import {
  selectIsAppUpdateAvailable,
  selectIsAppUpdateDismissed,
  setAppUpdateDismissed,
} from '@/state';
import { ExternalLink } from '@/ui';
import { appUpdateMessages } from './appShellMessages';

/**
 * Shows a snackbar that offers a newer app version until the user dismisses it. If there is nothing
 * to offer, it closes the snackbars of the previous screen.
 */
export function AppUpdateAlert() {
  const { enqueueSnackbar, closeSnackbar } = useSnackbar();
  const isAvailable = useAppSelector(selectIsAppUpdateAvailable);
  const isDismissed = useAppSelector(selectIsAppUpdateDismissed);
  const isOffered = isAvailable && !isDismissed;

  useEffect(() => {
    if (!isOffered) return closeSnackbar();
    // The fixed key with `preventDuplicate` keeps a single offer on display, even though each
    // newly mounted shell runs this effect again.
    enqueueSnackbar(<FormattedMessage {...appUpdateMessages.appUpdateAvailable} />, {
      key: 'newappversion',
      preventDuplicate: true,
      persist: true,
      anchorOrigin: { vertical: 'top', horizontal: 'center' },
      action: <AppUpdateButtons />,
    });
  }, [isOffered, enqueueSnackbar, closeSnackbar]);

  return null;
}

function AppUpdateButtons() {
  const dispatch = useAppDispatch();
  const { formatMessage } = useIntl();
  const { closeSnackbar } = useSnackbar();
  const dismiss = () => {
    closeSnackbar();
    dispatch(setAppUpdateDismissed(true));
  };
  return (
    <>
      <Button color="secondary" onClick={dismiss}>
        <FormattedMessage {...appUpdateMessages.dismiss} />
      </Button>
      <ExternalLink
        Component={StoreButton}
        href={storeLink()}
        title={formatMessage(appUpdateMessages.downloadOnAppStore)}
        noIcon
      >
        <FormattedMessage {...appUpdateMessages.updateNow} />
      </ExternalLink>
    </>
  );
}

/**
 * Defined outside `AppUpdateButtons` so that its identity is stable; a component created during
 * render would be remounted each time.
 */
const StoreButton = (props: object) => <Button color="secondary" {...props} />;

/**
 * Builds the settings key from app and platform: the Velmora app on Android reads
 * `VELMORA_APP_GOOGLESTORE_URL`. Any platform other than `android` gets the `APPLESTORE` key, and
 * an app that is neither of the two gets no link.
 */
function storeLink(): string | undefined {
  const store = nativeBridge.platform === 'android' ? 'GOOGLESTORE' : 'APPLESTORE';
  const { settings } = runtimeConfig;
  if (runtimeConfig.isVelmoraApp) return settings[`VELMORA_APP_${store}_URL`];
  return runtimeConfig.isEVApp ? settings[`EV_APP_${store}_URL`] : undefined;
}
