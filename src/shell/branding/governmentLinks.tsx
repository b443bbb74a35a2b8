/*
 * Renders links to government websites whose addresses come from the runtime settings. The tables
 * hold the names of settings, not addresses, and GovernmentLink looks up the value when it
 * renders. It chooses between the French and the general address by the given locale or, without
 * one, the app's.
 */
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { selectLocale } from '@/core/language';
import { type Environment, runtimeConfig } from '@/core/settings';
import { useAppSelector } from '@/core/store';
import { ExternalLink } from '@/ui';
import { linksMessages } from './linksMessages';

/**
 * Admits only settings whose key ends in "_URL", so a misspelt or unrelated key in the tables
 * fails the type check.
 */
type UrlSetting = Extract<keyof Environment, `${string}_URL`>;
type Government = { label: MessageDescriptor; url: UrlSetting; frenchUrl?: UrlSetting };

/** The locale of the linked page. Defaults to the app's locale. */
type LocaleProps = { locale?: string };

const healthMinistry: Government = {
  label: linksMessages.healthMinistry,
  url: 'HEALTH_MINISTRY_URL',
  frenchUrl: 'HEALTH_MINISTRY_FRENCH_URL',
};

/**
 * Partial makes the type checker treat a lookup as possibly undefined, which forces
 * RegionGovernmentLink to handle a region that has no entry.
 */
const regionGovernments: Partial<Record<string, Government>> = {
  'VM-AU': { label: linksMessages.governmentOfAurelle, url: 'AU_GOVERNMENT_URL' },
  'VM-BR': { label: linksMessages.governmentOfBrisemont, url: 'BR_GOVERNMENT_URL' },
  'VM-EV': { label: linksMessages.governmentOfEV, url: 'EV_GOVERNMENT_URL' },
  'VM-MV': {
    label: linksMessages.governmentOfMontverre,
    url: 'MV_GOVERNMENT_URL',
    frenchUrl: 'MV_GOVERNMENT_FRENCH_URL',
  },
};

/**
 * Without a French address, the general one serves every locale. Only "fr" selects the French
 * address, and a given locale wins over the app's: with the app in French and the locale "ewo",
 * the link for "VM-MV" leads to MV_GOVERNMENT_URL.
 */
function GovernmentLink({ label, url, frenchUrl = url, locale }: Government & LocaleProps) {
  const appLocale = useAppSelector(selectLocale);
  const setting = (locale ?? appLocale) === 'fr' ? frenchUrl : url;
  return (
    <ExternalLink href={runtimeConfig.settings[setting]}>
      <FormattedMessage {...label} />
    </ExternalLink>
  );
}

export function HealthMinistryLink({ locale }: LocaleProps) {
  return <GovernmentLink {...healthMinistry} locale={locale} />;
}

/** Renders nothing for a region without a link. */
export function RegionGovernmentLink({ region, locale }: LocaleProps & { region: string }) {
  const government = regionGovernments[region];
  return government && <GovernmentLink {...government} locale={locale} />;
}

export function EvGovernmentLink() {
  return <RegionGovernmentLink region="VM-EV" />;
}
