import { styled } from '@mui/material/styles';
import type { ReactNode } from 'react';
import type { FieldPath } from '@/core/forms';
import { useAppDispatch } from '@/core/store';
import { appCommonMessages, Button, SmallText } from '@/ui';
import { touchAnswer } from '../slice/qnrActions';
import { questionMessages } from './questionMessages';

const Frame = styled('div')(({ theme }) => ({ '& > button': { marginTop: theme.spacing(1) } }));

type Props = {
  linkId: string;
  form: FieldPath;
  /** The answer comes from an earlier report and waits to be confirmed. */
  confirmationRequired?: boolean;
  /** The earlier answer is too old to be taken over. */
  expired?: boolean;
  /** The children are one answer of a repeating question. */
  repeats?: boolean;
  /**
   * Set when the person confirms by selecting the answer again, or when one button confirms all
   * answers of a repeating question.
   */
  hideConfirmButton?: boolean;
  /**
   * Confirms one answer of a repeating question. By default, the button confirms the whole
   * question.
   */
  confirmAnswer?: () => void;
  children: ReactNode;
};

/**
 * Shows that an earlier answer must be confirmed or given again. Keep this component around the
 * input after the confirmation too: removing it would remount the input, which would lose the
 * focus.
 */
export function AnswerConfirmation(props: Props) {
  const { linkId, form, confirmationRequired, expired, hideConfirmButton, children } = props;
  const dispatch = useAppDispatch();
  const isWaiting = confirmationRequired || expired;
  const hint = isWaiting && findHint(props);
  const confirm = props.confirmAnswer ?? (() => dispatch(touchAnswer(form, linkId)));

  return (
    <Frame>
      {hint && <SmallText text={hint} />}
      {children}
      {isWaiting && !hideConfirmButton && (
        <Button.Secondary text={appCommonMessages.confirm} onClick={confirm} />
      )}
    </Frame>
  );
}

function findHint({ expired, hideConfirmButton, repeats }: Props) {
  if (expired) return questionMessages.earlierAnswerExpired;
  if (!hideConfirmButton) return questionMessages.confirmEarlierAnswer;
  // The repeating question shows one hint for all its answers.
  return repeats ? undefined : questionMessages.chooseEarlierAnswerAgain;
}
