import type { Theme, ThemeOptions } from '@mui/material/styles';
import { type ReactNode, useMemo, useState } from 'react';
import { selectOrganizationPreference } from '@/core/appContext';
import { useAppSelector } from '@/core/store';
import { LogoContext, type OrganizationLogo, ThemeContext } from '@/shell/branding';
import type { OrganizationPreference } from '@/vocabulary';
import { buildTheme } from './buildTheme';
import { logoOf, type PartnerLogos, themeOptionsOf } from './organizationLook';

type Props = PartnerLogos & {
  editionOptions: ThemeOptions;
  children: (theme: Theme) => ReactNode;
};

/**
 * Provides the theme and logo of the organisation for which the user acts, or those that a screen
 * has set. `ThemeProvider` must enclose the language provider. Otherwise a change of the locale
 * would remount `ThemeProvider`, and a theme set by a screen would be lost.
 */
export function ThemeProvider({ editionOptions, children, ...partnerLogos }: Props) {
  const preference = useAppSelector(selectOrganizationPreference());
  const [applied, setApplied] = useState<OrganizationPreference>();
  const [orgThemeOptions, setTheme] = useState<object>();
  const [logo, setLogo] = useState<OrganizationLogo | null>();

  if (preference && preference !== applied) {
    setApplied(preference);
    setTheme(themeOptionsOf(preference) ?? orgThemeOptions);
    setLogo(logoOf(preference, partnerLogos));
  }

  // Memoised: a new theme re-renders every styled element on the page.
  const theme = useMemo(
    () => buildTheme(editionOptions, orgThemeOptions),
    [editionOptions, orgThemeOptions],
  );
  const themeContext = useMemo(() => ({ setTheme }), []);
  const logoContext = useMemo(() => ({ logo, setLogo }), [logo]);

  return (
    <ThemeContext value={themeContext}>
      <LogoContext value={logoContext}>{children(theme)}</LogoContext>
    </ThemeContext>
  );
}
