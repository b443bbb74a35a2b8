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

export function StoredPostalCode({ postalCode }: { postalCode: string }) {
  const { formatMessage } = useIntl();
  const dispatch = useAppDispatch();
  return (
    <Row>
      <BodyText text={postalCode} />
      <IconButton.Secondary
        aria-label={formatMessage(settingsMessages.postalCodeDeleteButton)}
        onClick={() => dispatch(setPostalCode(null))}
      >
        <IconButton.SecondaryIcon icon={glyphs.trash} />
      </IconButton.Secondary>
    </Row>
  );
}
