/*
 * Spaces a button group from the dialog's sides and bottom edge.
 */
import { styled } from '@mui/material/styles';
import { ButtonGroup } from '../buttons/ButtonGroup';

export const DialogActions = styled(ButtonGroup)(({ theme }) => ({
  margin: theme.spacing(0, 2, 2),
}));
