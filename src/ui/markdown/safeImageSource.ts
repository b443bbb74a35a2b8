import { safeHref } from '@/core/safety';

/** The address of a picture from outside: on the web, beside the page, or within the text. */
export function safeImageSource(address: string | undefined): string | undefined {
  if (address && /^data:image\//i.test(address)) return address;
  const href = safeHref(address);
  return href && /^(?!https?:)[a-z]+:/i.test(href) ? undefined : href;
}
