import ButtonBase from '@mui/material/ButtonBase';
import { styled } from '@mui/material/styles';
import type { ReactNode } from 'react';
import { type MessageDescriptor, useIntl } from 'react-intl';
import { Link } from 'react-router';
import { glyphs, InheritColourIcon } from '@/ui';

const Row = styled(ButtonBase)(({ theme }) => ({
  justifyContent: 'space-between',
  gap: theme.spacing(2),
  width: '100%',
  minHeight: theme.spacing(8),
  padding: theme.spacing(1, 0),
  borderBottom: `1px solid ${theme.palette.gray.light}`,
  color: theme.palette.text.primary,
  font: 'inherit',
  textAlign: 'start',
  '@media (hover: hover)': {
    '&:hover': { backgroundColor: theme.palette.gray.lightest, '& span': { color: 'inherit' } },
  },
})) as typeof ButtonBase;

const Lines = styled('span')(({ theme }) => ({
  display: 'grid',
  '& > * + *': { color: theme.palette.text.secondary },
}));

type Props = {
  /** The attribute `data-qa-id`, by which automated tests find the row. */
  qaId?: string;
  /** Describes to screen readers what the row does. */
  settingEditMessage?: MessageDescriptor;
  /** The label and, on a second line, the current value if there is one. */
  children: ReactNode;
} & ({ onClick: () => void } | { to: string });

export function SettingsRow({ qaId, settingEditMessage, children, ...target }: Props) {
  const { formatMessage } = useIntl();
  return (
    <Row
      {...('to' in target ? { component: Link, to: target.to } : target)}
      data-qa-id={qaId}
      aria-description={settingEditMessage && formatMessage(settingEditMessage)}
    >
      <Lines>{children}</Lines>
      <InheritColourIcon icon={glyphs.chevronRight} />
    </Row>
  );
}
