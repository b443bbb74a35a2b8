import MuiDialogTitle, { type DialogTitleProps } from '@mui/material/DialogTitle';
import IconButton from '@mui/material/IconButton';
import { styled } from '@mui/material/styles';
import type { Ref } from 'react';
import { useIntl } from 'react-intl';
import * as glyphs from '../icons/glyphs';
import { IconSvg } from '../icons/IconSvg';
import { SafeAreaSpacer } from '../layout/SafeAreaSpacer';
import { appCommonMessages } from '../messages/appCommonMessages';

const Header = styled('div')(({ theme }) => ({
  // The whole dialog scrolls. The sticky header keeps the close button visible.
  position: 'sticky',
  top: 0,
  zIndex: 1,
  flexShrink: 0,
  backgroundColor: theme.palette.primary.main,
  color: theme.palette.primary.contrastText,
}));

const Bar = styled('div')({
  display: 'flex',
  alignItems: 'center',
  minHeight: 48,
  paddingInlineStart: 12,
  '&.button-first': { flexDirection: 'row-reverse', justifyContent: 'flex-end' },
});

const Title = styled(MuiDialogTitle)({
  // A long title wraps, so that there is always room for the close button.
  flex: '1 1 0',
  minWidth: 0,
  padding: '8px 8px 8px 0',
  lineHeight: 1.3,
}) as typeof MuiDialogTitle;

type Props = DialogTitleProps & {
  ariaTitleId?: string;
  /** Called by the close button, which is rendered only if `onClose` is set. */
  onClose?: () => void;
  /** Puts the close button before the title. By default it is at the end of the bar. */
  buttonPosition?: 'left';
  ref?: Ref<HTMLHeadingElement>;
};

export function DialogTitle({ ariaTitleId, onClose, buttonPosition, ...title }: Props) {
  const { formatMessage } = useIntl();
  return (
    <Header>
      <SafeAreaSpacer />
      <Bar className={buttonPosition === 'left' ? 'button-first' : undefined}>
        <Title component="h1" id={ariaTitleId} tabIndex={0} {...title} />
        {onClose && (
          <IconButton
            color="inherit"
            onClick={onClose}
            aria-label={formatMessage(appCommonMessages.closeDialog)}
          >
            <IconSvg icon={glyphs.times} />
          </IconButton>
        )}
      </Bar>
    </Header>
  );
}
