import { styled } from '@mui/material/styles';
import { type ReactNode, useLayoutEffect, useRef } from 'react';

const Page = styled('div')({ outline: 'none' });

type Props = { onClose: () => void; children: ReactNode };

/**
 * Wraps a page that covers a screen and its open dialogs, such as an error page. The focus stays in
 * the page until it closes. The Escape key closes it, and so does the Back button of a phone, which
 * would otherwise leave the covered screen.
 */
export function Cover({ onClose, children }: Props) {
  const page = useRef<HTMLDivElement>(null);
  // A layout effect, because the content takes the focus in an effect.
  useLayoutEffect(() => (page.current ? keepFocusIn(page.current) : undefined), []);
  return (
    <Page
      ref={page}
      data-cover
      tabIndex={-1}
      onKeyDown={({ key }) => key === 'Escape' && onClose()}
    >
      {children}
    </Page>
  );
}

/** Returns a function that ends it and focuses what would have taken the focus meanwhile. */
function keepFocusIn(page: HTMLElement): () => void {
  let next: HTMLElement | undefined;
  const bringBack = (event: FocusEvent) => {
    // An open dialog listens to the document, and would take the focus for itself.
    event.stopPropagation();
    const { target, relatedTarget: last } = event;
    if (!(target instanceof HTMLElement) || target.closest('[data-cover]')) return;
    // For example the button that had opened a dialog which closes now.
    next = target;
    (last instanceof HTMLElement && page.contains(last) ? last : page).focus();
  };
  const { documentElement } = document;
  documentElement.addEventListener('focusin', bringBack);
  return () => {
    documentElement.removeEventListener('focusin', bringBack);
    next?.focus();
  };
}
