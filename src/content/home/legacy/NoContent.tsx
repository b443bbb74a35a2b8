import { styled } from '@mui/material/styles';
import { glyphs, InheritColourIcon, MessageTypography } from '@/ui';
import { emptyListMessages } from './emptyListMessages';

const Block = styled('div')(({ theme }) => ({
  margin: theme.spacing(4, 'auto'),
  textAlign: 'center',
}));

const Mark = styled(InheritColourIcon)(({ theme }) => ({
  marginBottom: theme.spacing(2),
  color: theme.palette.complete.main,
  fontSize: '5em',
}));

/** In place of the active items when there are none. */
export const NoContent = () => (
  <Block>
    <Mark icon={glyphs.checkCircle} />
    <MessageTypography variant="h6" component="h2" color="textPrimary">
      {emptyListMessages.title}
    </MessageTypography>
    <MessageTypography color="textSecondary">{emptyListMessages.description}</MessageTypography>
  </Block>
);

/** In place of the archived items when there are none. */
export const NoHistory = () => (
  <Block style={{ maxWidth: 245 }}>
    <MessageTypography color="textSecondary">
      {emptyListMessages.completedItemsAppearHere}
    </MessageTypography>
  </Block>
);
