/*
 * Shows the about dialog: who publishes the app, its legal notices and, if known, its version. The
 * build flags in `runtimeConfig` choose the publishers and links, while the store supplies the
 * locale and whether the province is approved. The caller passes in the province itself, which can
 * add a government link. All sections are description lists built from the same two small
 * components.
 */
import { styled } from '@mui/material/styles';
import type { ReactNode } from 'react';
import { defineMessages, FormattedMessage, type MessageDescriptor } from 'react-intl';
import { selectLocale } from '@/core/language';
import { runtimeConfig } from '@/core/settings';
import { useAppSelector } from '@/core/store';
import { selectProvinceIsApproved } from '@/state';
import { Divider } from '@/ui';
import { commonMessages } from '@/vocabulary';
import {
  CollectionNoticeLink,
  CompanyWebsiteLink,
  DisclaimerLink,
  EvDisclaimerLink,
  HealthMinistryLink,
  PrivacyNoticeLink,
  PrivacyOverviewLink,
  RegionGovernmentLink,
  Rudir19CollectionNoticeLink,
} from '../branding';
import { settingsMessages } from '../settingsMessages';
import { type DialogControl, SettingsDialog } from './SettingsDialog';

/**
 * Keyed by the region codes that `ProvinceLink` receives. `Partial` makes a lookup possibly
 * undefined, so callers must handle a region without a title.
 */
const governmentTitles: Partial<Record<string, MessageDescriptor>> = defineMessages({
  'VM-EV': {
    id: 'omv.components.provinceLink.aboutGovernmentOfEV',
    defaultMessage: 'Government of Estrevale',
  },
  'VM-AU': {
    id: 'omv.components.provinceLink.aboutGovernmentOfAurelle',
    defaultMessage: 'Government of Aurelle',
  },
  'VM-BR': {
    id: 'omv.components.provinceLink.aboutGovernmentOfBrisemont',
    defaultMessage: 'Government of Brisemont',
  },
  'VM-MV': {
    id: 'omv.components.provinceLink.aboutGovernmentOfMontverre',
    defaultMessage: 'Government of Montverre',
  },
});

const Entries = styled('dl')(({ theme }) => ({
  display: 'grid',
  gap: theme.spacing(2),
  margin: 0,
  '& dt': { fontWeight: 'bold' },
  '& dd': { margin: 0, color: theme.palette.text.secondary },
}));

/**
 * Use this only inside `Entries`: a `div` that groups a `dt` and a `dd` is valid HTML only within
 * a `dl`.
 */
const Entry = ({ title, children }: { title: MessageDescriptor; children: ReactNode }) => (
  <div>
    <FormattedMessage {...title} tagName="dt" />
    <dd>{children}</dd>
  </div>
);

/**
 * Shows nothing for a region that has no entry in `governmentTitles`, so a new region needs a
 * title there before its link appears.
 */
function ProvinceLink({ region }: { region: string }) {
  const title = governmentTitles[region];
  return (
    title && (
      <Entry title={title}>
        <RegionGovernmentLink region={region} />
      </Entry>
    )
  );
}

function Publishers({ province }: { province: string | null }) {
  const { isVelmoraApp, isEVApp, isDoveruzUdu } = runtimeConfig;
  const locale = useAppSelector(selectLocale);
  const provinceIsApproved = useAppSelector(selectProvinceIsApproved);
  // The set keeps a region from being listed twice, which would also repeat a React key. In the EV
  // app, an approved province 'VM-EV' gives one link, while 'VM-AU' gives 'VM-EV' followed by
  // 'VM-AU'. A missing or unapproved province adds nothing.
  const regions = new Set([
    ...(isEVApp ? ['VM-EV'] : []),
    ...(!isDoveruzUdu && province && provinceIsApproved ? [province] : []),
  ]);

  return (
    <Entries>
      {isVelmoraApp && (
        <Entry title={settingsMessages.aboutGovernmentOfVelmora}>
          <HealthMinistryLink />
        </Entry>
      )}
      {[...regions].map((region) => (
        <ProvinceLink key={region} region={region} />
      ))}
      <Entry title={commonMessages.companyName}>
        <CompanyWebsiteLink external /> {locale === 'fr' && <small>(En anglais seulement)</small>}
      </Entry>
    </Entries>
  );
}

function PrivacyLink() {
  if (runtimeConfig.isDoveruzUdu) return <PrivacyOverviewLink external />;
  // The name must start with a capital letter, because JSX treats a lowercase tag as an HTML
  // element. The check above comes first, so `isDoveruzUdu` wins over `isVelmoraApp`.
  const Link = runtimeConfig.isVelmoraApp ? Rudir19CollectionNoticeLink : CollectionNoticeLink;
  return <Link external />;
}

/**
 * In the EV app the `PrivacyLink` entry is titled as the collection notice, and a separate privacy
 * entry follows. Elsewhere that same entry carries the privacy title.
 */
function LegalNotices() {
  const { isEVApp } = runtimeConfig;
  return (
    <Entries>
      <Entry title={settingsMessages.aboutContentDisclaimer}>
        {isEVApp ? <EvDisclaimerLink external /> : <DisclaimerLink external />}
      </Entry>
      <Entry title={settingsMessages[isEVApp ? 'aboutCollectionNotice' : 'aboutPrivacy']}>
        <PrivacyLink />
      </Entry>
      {isEVApp && (
        <Entry title={settingsMessages.aboutPrivacy}>
          <PrivacyNoticeLink external />
        </Entry>
      )}
    </Entries>
  );
}

type Props = DialogControl & { appVersion?: string; province: string | null };

/**
 * The remaining props go unchanged to `SettingsDialog`. An undefined or empty version drops its
 * divider too, so no rule is left at the end.
 */
export function AboutDialog({ appVersion, province, ...control }: Props) {
  return (
    <SettingsDialog {...control} title={settingsMessages.aboutSettings}>
      <Publishers province={province} />
      <Divider />
      <LegalNotices />
      {appVersion && (
        <>
          <Divider />
          <Entries>
            <Entry title={settingsMessages.aboutVersion}>{appVersion}</Entry>
          </Entries>
        </>
      )}
    </SettingsDialog>
  );
}
