import { safeHref } from '@/core/safety';

/** Returns the URL of an image if it is a web URL, a path or a data URL, otherwise undefined. */
export function safeImageSource(address: string | undefined): string | undefined {
  if (address && /^data:image\//i.test(address)) return address;
  const href = safeHref(address);
  return href && /^(?!https?:)[a-z]+:/i.test(href) ? undefined : href;
}
