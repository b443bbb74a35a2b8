/*
 * Wraps a file input in a labelled fieldset that takes over the focus when the focused element
 * vanishes.
 */
import { styled } from '@mui/material/styles';
import { type ReactNode, useEffect, useRef } from 'react';
import { ariaOf } from '../basics/fieldAttributes';
import type { InputProps } from '../inputProps';

const Group = styled('fieldset')({ minWidth: 0, margin: 0, padding: 0, border: 0, outline: 0 });

type Props = Pick<InputProps, 'labelId' | 'questionText' | 'errorsId'> & { children: ReactNode };

/** Names a file input by its question, and keeps the focus when the focused button is replaced. */
export function FileGroup({ labelId, questionText, errorsId, children }: Props) {
  const group = useRef<HTMLFieldSetElement>(null);
  const focused = useRef<Element>(null);
  // Runs after every render, since any of them may have removed the element that was focused last.
  useEffect(() => {
    if (!focused.current || focused.current.isConnected) return;
    focused.current = null;
    // The browser falls back to the body when a focused element is removed. If the focus is
    // already elsewhere, it is left there.
    if (document.activeElement === document.body) group.current?.focus({ preventScroll: true });
  });

  return (
    <Group
      {...ariaOf({ labelId, questionText, errorsId })}
      ref={group}
      tabIndex={-1}
      onFocus={({ target }) => {
        focused.current = target;
      }}
    >
      {children}
    </Group>
  );
}
