import { styled } from '@mui/material/styles';
import { createPath } from 'history';
import { useEffect, useRef } from 'react';
import { useRouter } from '@/core/routing';

const Top = styled('div')({ position: 'absolute', outline: 'none' });

/** After each move the next step of the keyboard starts at the top, but while searching it stays. */
export function FocusKeeper() {
  const top = useRef<HTMLDivElement>(null);
  const address = createPath(useRouter().location);

  useEffect(() => {
    if (!address.includes('/searc')) top.current?.focus();
  }, [address]);

  return <Top ref={top} tabIndex={-1} aria-hidden />;
}
