/*
 * Renders the label of a form control on a line of its own. `htmlFor` ties it to the control with
 * that id, while `id` lets other elements refer to the label itself.
 */
import { styled } from '@mui/material/styles';
import { KitText } from './KitText';
import { kitTextClass } from './kitTextClass';
import type { TextOrMessage } from './message';

const Root = styled('label')(({ theme }) => ({
  display: 'block',
  marginBottom: '0.625rem',
  color: theme.palette.text.primary,
  fontFamily: theme.typography.fontFamily,
  fontSize: '1rem',
  lineHeight: '1.375rem',
}));

type Props = { text?: TextOrMessage; htmlFor?: string; id?: string };

export function Label({ text, htmlFor, id }: Props) {
  return (
    <Root className={kitTextClass} htmlFor={htmlFor} id={id}>
      <KitText text={text} />
    </Root>
  );
}
