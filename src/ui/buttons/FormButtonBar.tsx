/*
 * Renders an optional cancel button and, unless it is hidden, a confirm button in a `ButtonGroup`.
 * Both are a `BsStyleButton`, so its limit on quick clicks applies to them.
 */
import type { ComponentProps, MouseEvent, ReactNode } from 'react';
import { appCommonMessages } from '../messages/appCommonMessages';
import { MessageOrText } from '../text/MessageOrText';
import type { TextOrMessage } from '../text/message';
import { BsStyleButton } from './BsStyleButton';
import { ButtonGroup } from './ButtonGroup';

/**
 * The group's own `onSubmit` is left out because the name is used here for the click handler of
 * the confirm button.
 */
type Props = Omit<ComponentProps<typeof ButtonGroup>, 'onSubmit'> & {
  showCancel?: boolean;
  cancelText?: TextOrMessage;
  /**
   * The cancel button gets no `type`. MUI then makes it a "button", so it doesn't submit the form
   * around it.
   */
  onCancel?: (event: MouseEvent) => void;
  hideConfirm?: boolean;
  confirmText?: TextOrMessage;
  confirmStartIcon?: ReactNode;
  /** Type of the confirm button: "button" keeps it from submitting the form around it. */
  type?: 'submit' | 'button';
  onSubmit?: (event: MouseEvent) => void;
  /**
   * Disables only the confirm button; cancelling stays possible.
   */
  submitting?: boolean;
};

/** The row of buttons that ends a form. */
export function FormButtonBar({
  showCancel,
  cancelText = appCommonMessages.cancel,
  onCancel,
  hideConfirm,
  confirmText = appCommonMessages.save,
  confirmStartIcon,
  type = 'submit',
  onSubmit,
  submitting,
  ...group
}: Props) {
  // A button that isn't shown leaves `false` as a child, which `ButtonGroup` doesn't count, so its
  // layout for pairs needs both buttons. A caller's `sx` replaces the margin, since `group` is
  // spread after it.
  return (
    <ButtonGroup sx={{ marginBlock: 2 }} {...group}>
      {showCancel && (
        <BsStyleButton onClick={onCancel}>
          <MessageOrText>{cancelText}</MessageOrText>
        </BsStyleButton>
      )}
      {!hideConfirm && (
        <BsStyleButton
          bsStyle="primary"
          type={type}
          disabled={submitting}
          onClick={onSubmit}
          startIcon={confirmStartIcon}
        >
          <MessageOrText>{confirmText}</MessageOrText>
        </BsStyleButton>
      )}
    </ButtonGroup>
  );
}
