import type { ReactNode } from 'react';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { safeHref } from '@/core/safety';
import { companyUrl, runtimeConfig } from '@/core/settings';
import { ExternalLink } from '@/ui';
import { linksMessages } from './linksMessages';

type Props = {
  /** Adds an icon for a new tab, and opens the link through the native bridge in the native app. */
  external?: boolean;
};

export function LegalLink({
  external,
  href,
  children,
}: Props & { href: string; children: ReactNode }) {
  if (external) return <ExternalLink href={href}>{children}</ExternalLink>;
  return (
    <a href={safeHref(href)} target="_blank" rel="noopener noreferrer">
      {children}
    </a>
  );
}

function CompanyLink({
  path,
  label,
  external,
}: Props & { path?: string; label: MessageDescriptor }) {
  return (
    <LegalLink href={companyUrl(path)} external={external}>
      <FormattedMessage {...label} />
    </LegalLink>
  );
}

export function CompanyWebsiteLink(props: Props) {
  return <CompanyLink {...props} label={linksMessages.company} />;
}

export function PrivacyNoticeLink(props: Props) {
  return <CompanyLink {...props} path="/privacy-notice" label={linksMessages.privacyNotice} />;
}

export function PrivacyOverviewLink(props: Props) {
  return (
    <CompanyLink {...props} path="/privacy-overview?no-nav" label={linksMessages.privacyNotice} />
  );
}

/** Links to the notice of what data the province's edition collects, and why. */
export function CollectionNoticeLink(props: Props) {
  const path = runtimeConfig.settings.EV_COLLECTION_NOTICE_PATH;
  return <CompanyLink {...props} path={path} label={linksMessages.collectionNotice} />;
}

/** Links to the notice of what data the country's edition collects, and why. */
export function Rudir19CollectionNoticeLink(props: Props) {
  return (
    <CompanyLink
      {...props}
      path="/rudir19-collection-notice"
      label={linksMessages.collectionNotice}
    />
  );
}

export function DisclaimerLink(props: Props) {
  return <CompanyLink {...props} path="/notice-of-disclaimer" label={linksMessages.disclaimer} />;
}

export function EvDisclaimerLink(props: Props) {
  return <CompanyLink {...props} path="/ev-covid-19-disclaimer" label={linksMessages.disclaimer} />;
}
