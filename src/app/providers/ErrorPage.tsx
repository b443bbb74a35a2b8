import { styled } from '@mui/material/styles';
import { useState } from 'react';
import { useAppDispatch } from '@/core/store';
import { type LoaderProps, ManagedSection } from '@/ui';
import { dismissAppError } from '../errors/dismissAppError';

// The section itself lets the page shine through, which is hard to read over a whole screen.
const Backdrop = styled('div')(({ theme }) => ({
  position: 'fixed',
  inset: 0,
  zIndex: 9999,
  backgroundColor: theme.palette.background.paper,
}));

/** For errors of the app itself: what happened, line by line, and a way out. */
export function ErrorPage({ error }: Pick<LoaderProps, 'error'>) {
  const dispatch = useAppDispatch();
  const [isOpen, setIsOpen] = useState(true);
  const dismiss = () => {
    setIsOpen(false);
    dispatch(dismissAppError());
  };
  return (
    isOpen && (
      <>
        <Backdrop />
        <ManagedSection error={error} onDismiss={dismiss} />
      </>
    )
  );
}
