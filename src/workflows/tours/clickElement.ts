import type { MessageDescriptor } from 'react-intl';
import { intlSingleton } from '@/core/language';

export function clickElement(selector: string): () => void {
  return () => document.querySelector<HTMLElement>(selector)?.click();
}

/** A message is formatted at the time of the click, in the language that the button shows. */
export function clickButtonTitled(title: string | MessageDescriptor): () => void {
  return () => {
    const text = typeof title === 'string' ? title : intlSingleton.formatMessage(title);
    [...document.querySelectorAll('button')].find((button) => button.title === text)?.click();
  };
}
