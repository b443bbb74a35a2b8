import { styled } from '@mui/material/styles';
import { Heading2, type Message } from '@/ui';

export const stepHeadingId = 'organization-step-heading';

const FocusTarget = styled('div')({ outline: 0 });

const focus = (element: HTMLElement | null) => element?.focus({ preventScroll: true });

/** Focuses itself on mount, because the focused button of the previous step has unmounted. */
export function StepHeading({ text }: { text: Message }) {
  return (
    <FocusTarget ref={focus} tabIndex={-1}>
      <Heading2 id={stepHeadingId} text={text} />
    </FocusTarget>
  );
}
