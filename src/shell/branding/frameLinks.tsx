/*
 * Provides links to the company's legal pages that open in a dialog over the app. Two of them
 * follow the locale through TranslatedFrameLink, in both address and title; the others pass a
 * fixed path and an English title. All of them build the address with framedUrl and leave the
 * dialog to IFrameLink.
 */
import { FormattedMessage, type MessageDescriptor, useIntl } from 'react-intl';
import { selectLocale } from '@/core/language';
import { companyUrl } from '@/core/settings';
import { useAppSelector } from '@/core/store';
import { IFrameLink } from './IFrameLink';
import { linksMessages } from './linksMessages';

/** The query `no-nav` makes the company's website hide its own navigation. */
const framedUrl = (path: string) => companyUrl(`${path}?no-nav`);

/**
 * The suffix must come before the query, so `path` may not contain one: in French, "/terms-of-use"
 * becomes "/terms-of-use-francais?no-nav". Every locale other than "en" gets the French page.
 */
function TranslatedFrameLink({ path, label }: { path: string; label: MessageDescriptor }) {
  const title = useIntl().formatMessage(label);
  const isEnglish = useAppSelector(selectLocale) === 'en';
  return (
    <IFrameLink url={framedUrl(isEnglish ? path : `${path}-francais`)} title={title}>
      {title}
    </IFrameLink>
  );
}

export function PrivacyNoticeFrameLink() {
  return <TranslatedFrameLink path="/privacy-notice" label={linksMessages.privacyNotice} />;
}

export function TermsOfUseFrameLink() {
  return <TranslatedFrameLink path="/terms-of-use" label={linksMessages.termsOfUse} />;
}

// The pages below exist in English only, and so do their titles.

function AgreementFrameLink({ path }: { path: string }) {
  // Only the dialog's title is fixed; the text of the link still goes through translation.
  return (
    <IFrameLink url={framedUrl(path)} title="Software Agreement">
      <FormattedMessage {...linksMessages.softwareAgreement} />
    </IFrameLink>
  );
}

export function SoftwareAgreementFrameLink() {
  return <AgreementFrameLink path="/software-agreement" />;
}

export function StandardSoftwareAgreementFrameLink() {
  return <AgreementFrameLink path="/standard-software-agreement" />;
}

export function PrivacyOverviewFrameLink() {
  return (
    <IFrameLink url={framedUrl('/privacy-overview')} title="Privacy Overview">
      <small>
        <FormattedMessage {...linksMessages.privacyOverview} />
      </small>
    </IFrameLink>
  );
}
