/*
 * Builds the titles of screens and of the app itself from the name of the current edition. Both
 * functions take the formatter as an argument instead of calling a hook, so they also work outside
 * components.
 */
import type { IntlShape } from 'react-intl';
import { runtimeConfig } from '@/core/settings';
import { formatMessageOrString, type Message } from '@/ui';
import { commonMessages } from '@/vocabulary';
import { navigationMessages } from '../navigationMessages';

type Formatter = Pick<IntlShape, 'formatMessage'>;

/**
 * An edition without a flag here falls through to the general app name. The flags are read on each
 * call.
 */
function editionName() {
  if (runtimeConfig.isDoveruzUdu) return commonMessages.companyName;
  if (runtimeConfig.isEVApp) return commonMessages.evAppName;
  return commonMessages.appName;
}

/** "Stats, Velmora COVID-19": the title of a document names the screen and then the app. */
export function getPageTitle(intl: Formatter, title: string | Message): string {
  return `${formatMessageOrString(intl, title)}, ${intl.formatMessage(editionName())}`;
}

/**
 * The two flagged editions use their bare name; otherwise the text of the home message follows the
 * name after a space.
 */
export function getAppTitle({ formatMessage }: Formatter): string {
  const name = formatMessage(editionName());
  const isOwnEdition = runtimeConfig.isDoveruzUdu || runtimeConfig.isEVApp;
  return isOwnEdition ? name : `${name} ${formatMessage(navigationMessages.home)}`;
}
