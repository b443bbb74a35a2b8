/*
 * Shows a centred error notice that names the type of a task for which there is no view.
 */
import { styled } from '@mui/material/styles';
import type { ReactNode } from 'react';
import type { Task } from '@/fhir';
import { ValidationErrorText } from '@/inputs';
import { CenteringBox, MessageOrText } from '@/ui';
import { taskViewMessages } from './taskViewMessages';

const Notice = styled(CenteringBox)(({ theme }) => ({ marginBlock: theme.spacing(2) }));

const bold = (text: ReactNode[]) => <b>{text}</b>;

export function UnsupportedTaskView({ task }: { task: Task }) {
  // `b` renders the bold tags of the message. A task without a code shows "?" as its type.
  const values = { taskType: task.code ?? '?', b: bold };
  return (
    <Notice hCenter>
      <ValidationErrorText>
        <MessageOrText>{{ ...taskViewMessages.unsupported, values }}</MessageOrText>
      </ValidationErrorText>
    </Notice>
  );
}
