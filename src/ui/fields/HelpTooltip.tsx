import { styled } from '@mui/material/styles';
import type { ComponentProps } from 'react';
import { useIntl } from 'react-intl';
import { Tooltip } from '../dialogs/Tooltip';
import * as glyphs from '../icons/glyphs';
import { InheritColourIcon } from '../icons/InheritColourIcon';
import type { TextOrMessage } from '../text/message';
import { focusRing } from '../theme/focusRing';
import { fieldMessages } from './fieldMessages';

const Button = styled('button')(({ theme }) => ({
  display: 'inline-flex',
  flexShrink: 0,
  alignItems: 'center',
  justifyContent: 'center',
  width: 44,
  height: 44,
  // The negative margin keeps the large touch target from increasing the height of the line.
  margin: -12,
  padding: 0,
  border: 0,
  borderRadius: '50%',
  backgroundColor: 'transparent',
  color: theme.palette.primary.main,
  fontSize: 20,
  cursor: 'help',
  '&:focus-visible': focusRing(theme),
}));

type Props = Pick<ComponentProps<typeof Tooltip>, 'placement' | 'disabled' | 'isOpen'> & {
  children?: TextOrMessage;
  className?: string;
};

/** A question mark icon with a tooltip that explains the field beside it. */
export function HelpTooltip({ children, className, ...tooltip }: Props) {
  const { formatMessage } = useIntl();
  return (
    <Tooltip interactive html={children} {...tooltip}>
      <Button type="button" className={className} aria-label={formatMessage(fieldMessages.help)}>
        <InheritColourIcon icon={glyphs.questionCircle} />
      </Button>
    </Tooltip>
  );
}
