/*
 * Renders the error of a form field as a paragraph with a coloured bar at its start edge, which is
 * on the right in right-to-left languages. The paragraph appears even without a `text`, so callers
 * decide when to render it.
 */
import { styled } from '@mui/material/styles';
import { KitText } from './KitText';
import type { TextOrMessage } from './message';

const Root = styled('p')(({ theme }) => ({
  margin: '0 0 1.25rem',
  paddingInlineStart: '0.5rem',
  borderInlineStart: `3px solid ${theme.palette.error.main}`,
  color: theme.palette.error.main,
  fontFamily: theme.typography.fontFamily,
  fontSize: '1rem',
  lineHeight: '1.25rem',
}));

type Props = { text?: TextOrMessage; id?: string; 'data-qa-id'?: string };

/** The error line of a form field. */
export function FieldErrorText({ text, id, 'data-qa-id': qaId }: Props) {
  return (
    <Root id={id} data-qa-id={qaId}>
      <KitText text={text} />
    </Root>
  );
}
