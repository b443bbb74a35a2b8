/*
 * Renders the bordered draft label with an explanation in a tooltip.
 */
import { styled } from '@mui/material/styles';
import { FormattedMessage } from 'react-intl';
import { Tooltip } from '@/ui';
import { appBarMessages } from './appBarMessages';

const Box = styled('div')(({ theme }) => ({ margin: theme.spacing(0, 1) }));

const Label = styled('span')(({ theme }) => ({
  padding: '0.25em',
  border: `1px solid ${theme.palette.common.white}`,
  borderRadius: '0.25em',
}));

/**
 * `DraftBadge` loads this module with a dynamic import. A static import elsewhere would put it
 * into the bundle that loads at once.
 */
export default function DraftLabel() {
  return (
    <Box>
      <Tooltip html={<FormattedMessage {...appBarMessages.draftDescription} tagName="p" />}>
        <Label>
          <FormattedMessage {...appBarMessages.draft} />
        </Label>
      </Tooltip>
    </Box>
  );
}
