export { AwaitedPicture } from './AwaitedPicture';
export { CountryAppTitle } from './CountryAppTitle';
export { carnWellSolvaneLogo } from './carnWellSolvaneLogo';
export { getFontSize, isSystemFontEnlarged } from './fontSize';
export {
  PrivacyNoticeFrameLink,
  PrivacyOverviewFrameLink,
  SoftwareAgreementFrameLink,
  StandardSoftwareAgreementFrameLink,
  TermsOfUseFrameLink,
} from './frameLinks';
export { getAppTitle, getPageTitle } from './getPageTitle';
export { EvGovernmentLink, HealthMinistryLink, RegionGovernmentLink } from './governmentLinks';
export { HeaderBarLogo } from './HeaderBarLogo';
export { IFrameLink } from './IFrameLink';
export { LogoPicture } from './LogoPicture';
export {
  CollectionNoticeLink,
  CompanyWebsiteLink,
  DisclaimerLink,
  EvDisclaimerLink,
  LegalLink,
  PrivacyNoticeLink,
  PrivacyOverviewLink,
  Rudir19CollectionNoticeLink,
} from './legalLinks';
export { linksMessages } from './linksMessages';
export { LogoContext, type OrganizationLogo } from './logoContext';
export { ProvinceGovernmentHeader } from './ProvinceGovernmentHeader';
export { default as makerLogo } from './pictures/makerLogo.svg';
export { getProvincialLogo, getProvincialLogoTitle } from './provincialLogo';
export { formatRegionName, RegionName } from './RegionName';
export { ThemeContext } from './themeContext';
