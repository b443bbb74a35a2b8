import { useSnackbar } from 'notistack';
import { useEffect, useEffectEvent } from 'react';
import { persistStorage } from '@/core/storage';
import { MessageTypography } from '@/ui';
import { appLogger } from '@/vocabulary';
import { hookMessages } from '../hookMessages';

const key = 'testStorageQuota';

/** Returns a function that checks whether the device can store `bytes` more. It never rejects. */
export function useCheckStorageQuota(
  runsAtMount = false,
  bytesToTest = 2 * 1024 * 1024,
  notifiesUser = true,
) {
  const { enqueueSnackbar } = useSnackbar();

  async function checkStorage(bytes = bytesToTest, notifies = notifiesUser): Promise<boolean> {
    try {
      // Browsers store a character in two bytes.
      await persistStorage.setItem(key, 'A'.repeat(bytes / 2));
      await persistStorage.removeItem(key);
      return true;
    } catch (error) {
      appLogger.warn(error, `User device storage is low (cannot store ${bytes}bytes)`);
      if (notifies) {
        enqueueSnackbar(<StorageIsLow />, {
          variant: 'warning',
          anchorOrigin: { vertical: 'top', horizontal: 'center' },
          autoHideDuration: 5000,
          // Screen readers already get the snackbar's text from the live region.
          SnackbarProps: { 'aria-hidden': true },
        });
      }
      return false;
    }
  }

  const checkAtMount = useEffectEvent(() => {
    if (runsAtMount) void checkStorage();
  });
  useEffect(() => checkAtMount(), []);

  return checkStorage;
}

const StorageIsLow = () => (
  <div>
    <MessageTypography variant="h5" component="strong" color="inherit">
      {hookMessages.storageLowTitle}
    </MessageTypography>
    <MessageTypography color="inherit">{hookMessages.storageLowConsequence}</MessageTypography>
  </div>
);
