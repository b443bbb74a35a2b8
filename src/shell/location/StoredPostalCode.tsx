/*
 * Shows a postal code next to a button that deletes it. The code comes in as a prop, but the
 * deletion goes straight to the store, so the row disappears only when the parent stops rendering
 * it.
 */
import { styled } from '@mui/material/styles';
import { useIntl } from 'react-intl';
import { useAppDispatch } from '@/core/store';
import { setPostalCode } from '@/state';
import { BodyText, glyphs, IconButton } from '@/ui';
import { settingsMessages } from '../settingsMessages';

const Row = styled('div')({
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'space-between',
  '& > p': { margin: 0 },
});

type Props = {
  postalCode: string;
  /** Called before the postal code is deleted, and with it perhaps the focused button. */
  onDelete?: () => void;
};

export function StoredPostalCode({ postalCode, onDelete }: Props) {
  const { formatMessage } = useIntl();
  const dispatch = useAppDispatch();
  return (
    <Row>
      <BodyText text={postalCode} />
      <IconButton.Secondary
        aria-label={formatMessage(settingsMessages.postalCodeDeleteButton)}
        onClick={() => {
          // Has to run first: a caller that wants to move the focus can do so only while this
          // button still exists.
          onDelete?.();
          dispatch(setPostalCode(null));
        }}
      >
        <IconButton.SecondaryIcon icon={glyphs.trash} />
      </IconButton.Secondary>
    </Row>
  );
}
