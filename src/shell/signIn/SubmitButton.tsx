/*
 * Renders the submit button of the account forms; while `loading` is true it shows a spinning icon
 * and is disabled, so a second click cannot send the form again.
 */
import { styled } from '@mui/material/styles';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { BsStyleButton, glyphs, InheritColourIcon } from '@/ui';

const Button = styled(BsStyleButton)({ minHeight: 44 });

export function SubmitButton({ text, loading }: { text: MessageDescriptor; loading: boolean }) {
  return (
    <Button
      type="submit"
      bsStyle="primary"
      disabled={loading}
      endIcon={loading && <InheritColourIcon icon={glyphs.arrowsRotate} spin />}
    >
      <FormattedMessage {...text} />
    </Button>
  );
}
