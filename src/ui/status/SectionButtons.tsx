/*
 * Shows two buttons under a message: one calls `onDismiss`, the other leaves or reloads the page.
 * The second takes its text and its effect from `action`, so both change together.
 */
import Stack from '@mui/material/Stack';
import { FormattedMessage } from 'react-intl';
import { BsStyleButton } from '../buttons/BsStyleButton';
import { managedSectionMessages } from './managedSectionMessages';
import type { SectionError } from './sectionError';

type Props = { action?: SectionError['action']; onDismiss: () => void };

export function SectionButtons({ action, onDismiss }: Props) {
  // With an `action` the browser opens its URL; without one it reloads the current page.
  const act = () => (action ? window.location.assign(action.url) : window.location.reload());
  return (
    <Stack
      direction="row"
      spacing={2}
      useFlexGap
      sx={{ flexWrap: 'wrap', justifyContent: 'center' }}
    >
      <BsStyleButton data-qa-id="dismiss-button" onClick={onDismiss}>
        <FormattedMessage {...managedSectionMessages.dismiss} />
      </BsStyleButton>
      <BsStyleButton bsStyle="primary" onClick={act}>
        {action ? action.text : <FormattedMessage {...managedSectionMessages.refresh} />}
      </BsStyleButton>
    </Stack>
  );
}
