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

/** Shown on the tab of the active items when it is empty. */
export const NoContent = () => (
  <Block>
    <Mark icon={glyphs.checkCircle} />
    <MessageTypography variant="h6" component="h2" color="textPrimary">
      {emptyListMessages.title}
    </MessageTypography>
    <MessageTypography color="textSecondary">{emptyListMessages.description}</MessageTypography>
  </Block>
);

/** Shown on the tab of the archived items when it is empty. */
export const NoHistory = () => (
  <Block style={{ maxWidth: 245 }}>
    <MessageTypography color="textSecondary">
      {emptyListMessages.completedItemsAppearHere}
    </MessageTypography>
  </Block>
);
