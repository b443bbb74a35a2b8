import OutlinedInput from '@mui/material/OutlinedInput';
import { styled } from '@mui/material/styles';

/** Replaces the input's own placeholder, which can only be plain text. */
export const FormattedPlaceholder = styled('div')(({ theme }) => ({
  position: 'absolute',
  insetInline: '11px 40px',
  color: theme.palette.text.secondary,
  pointerEvents: 'none',
}));

/** The text field of searchable selects, styled like the native fields beside it. */
export const SearchField = styled(OutlinedInput)(({ theme }) => ({
  '&&&': { minHeight: 44, paddingBlock: 1, paddingInlineStart: 6 },
  // The themes set their font on MUI's components with `!important`.
  '&&, & .MuiChip-root': { fontFamily: 'inherit !important' },
  backgroundColor: theme.palette.background.paper,
  '& .MuiOutlinedInput-notchedOutline': { borderColor: theme['button-boolean-border-colour'] },
  '& input::placeholder': { color: theme.palette.text.secondary, opacity: 1 },
  '&.has-formatted-placeholder input::placeholder': { color: 'transparent' },
  '&.tells-choice input::placeholder': { color: theme.palette.text.primary },
  '&&& .MuiAutocomplete-endAdornment': { right: 'auto', insetInlineEnd: -2 },
  '& .MuiAutocomplete-endAdornment button': { color: theme.palette.text.primary, fontSize: '1rem' },
  '& .MuiChip-root': {
    backgroundColor: theme['default-secondary-background-colour'],
    color: theme.palette.text.primary,
    fontSize: '1rem',
  },
}));
