import { styled } from '@mui/material/styles';
import { useId } from 'react';
import {
  appCommonMessages,
  BsStyleButton,
  Dialog,
  DialogActions,
  DialogContent,
  DialogTitle,
  type Glyph,
  glyphs,
  InheritColourIcon,
  KitText,
  MessageTypography,
  type SectionError,
  type TextOrMessage,
} from '@/ui';

const Icon = styled(InheritColourIcon)(({ theme }) => ({
  color: theme['icon-default-yellow-colour'],
}));

const SubText = styled('p')(({ theme }) => ({
  margin: '1em 0',
  color: theme['default-subtext-colour'],
}));

type Props = {
  show: boolean;
  title: TextOrMessage;
  text: TextOrMessage;
  subText?: TextOrMessage;
  faIcon?: Glyph;
  onCancelClick: () => void;
  onConfirmClick: () => void;
  confirmText?: TextOrMessage;
  cancelText?: TextOrMessage;
  loading?: boolean;
  error?: SectionError;
  hideCancel?: boolean;
  hideIcon?: boolean;
};

/** Asks the user to confirm or cancel an action. */
export function ConfirmDialog(props: Props) {
  const { show, title, text, subText, loading, error, onCancelClick, onConfirmClick } = props;
  const { confirmText = appCommonMessages.confirm, cancelText = appCommonMessages.cancel } = props;
  const { faIcon = glyphs.exclamationTriangle, hideCancel = false, hideIcon = false } = props;
  const titleId = useId();

  return (
    <Dialog open={show} onClose={onCancelClick} aria-labelledby={titleId} maxWidth="sm" fullWidth>
      <DialogTitle id={titleId} onClose={onCancelClick}>
        <KitText text={title} />
      </DialogTitle>
      <DialogContent centered loading={loading} error={error}>
        {!hideIcon && <Icon icon={faIcon} size="7x" />}
        <MessageTypography variant="h5" component="h2">
          {text}
        </MessageTypography>
        {subText && (
          <SubText>
            <KitText text={subText} />
          </SubText>
        )}
      </DialogContent>
      <DialogActions>
        {!hideCancel && (
          <BsStyleButton onClick={onCancelClick}>
            <KitText text={cancelText} />
          </BsStyleButton>
        )}
        <BsStyleButton bsStyle="primary" onClick={onConfirmClick}>
          <KitText text={confirmText} />
        </BsStyleButton>
      </DialogActions>
    </Dialog>
  );
}
