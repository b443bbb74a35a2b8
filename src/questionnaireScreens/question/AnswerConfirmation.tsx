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
  /** The frame stands around one entry of a list. */
  repeats?: boolean;
  /** The input confirms by itself when its answer is chosen again, or the list has a button. */
  hideConfirmButton?: boolean;
  /** Confirms one entry of a list, in place of the whole question. */
  confirmAnswer?: () => void;
  children: ReactNode;
};

/**
 * Marks an answer that waits for the person. It stays around the input once the answer is
 * confirmed: without it the input would begin anew and lose the focus.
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
  // The list itself tells what to do.
  return repeats ? undefined : questionMessages.chooseEarlierAnswerAgain;
}
