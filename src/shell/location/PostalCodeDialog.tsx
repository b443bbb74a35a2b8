/*
 * Shows the dialog for the postal code: the stored code with its delete button, if there is one,
 * above the form for entering a new one. Saving closes the dialog through onClose, whereas
 * deleting leaves it open with just the form.
 */
import { useAppSelector } from '@/core/store';
import { selectPostalCode } from '@/state';
import { settingsMessages } from '../settingsMessages';
import { TitledDialog } from '../widgets';
import { PostalCodeForm } from './PostalCodeForm';
import { StoredPostalCode } from './StoredPostalCode';

type Props = { open: boolean; onClose: () => void };

export function PostalCodeDialog({ open, onClose }: Props) {
  const postalCode = useAppSelector(selectPostalCode);
  return (
    <TitledDialog
      ariaId="setting-postalcode"
      title={settingsMessages.postalCode}
      responsiveFullScreen="xs"
      dontCenterInFullScreen
      fullWidth
      open={open}
      onBack={onClose}
      onClose={onClose}
    >
      {postalCode && <StoredPostalCode postalCode={postalCode} />}
      <PostalCodeForm onSaved={onClose} />
    </TitledDialog>
  );
}
