import { settings } from './settings';

/** Returns the URL of a page on the maker's website. */
export function companyUrl(path = ''): string {
  return (settings.COMPANY_WEBSITE_URL ?? '') + path;
}

export const PRIVACY_NOTICE_URL = companyUrl('/privacy-notice');
export const SUPPORT_URL = companyUrl('/support');
