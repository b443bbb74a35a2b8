import { styled } from '@mui/material/styles';
import { Heading2, type Message } from '@/ui';

export const stepHeadingId = 'organization-step-heading';

const FocusTarget = styled('div')({ outline: 0 });

const focus = (element: HTMLElement | null) => element?.focus({ preventScroll: true });

/** Takes the focus when its step appears: the button that was pressed went with the step before. */
export function StepHeading({ text }: { text: Message }) {
  return (
    <FocusTarget ref={focus} tabIndex={-1}>
      <Heading2 id={stepHeadingId} text={text} />
    </FocusTarget>
  );
}
