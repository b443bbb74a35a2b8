import { readFileSync } from 'node:fs';
import type { Brand } from './appConstants';
import { clientId } from './identity/idToken';
import { localPathOf } from './withLocalLinks';

/** Matches the settings whose URL is one of the `governmentPages`. */
const localPageSettings =
  /(TRENDS_TOOL_URL|TRENDS_TOOL_FRENCH_URL|EV_VACCINE_QUESTIONS_URL): '(.+)'/g;

/** The page to which people send their friends. The template holds that of the country's edition. */
const landingPages: Partial<Record<Brand, string>> = {
  EV: 'https://estrevale.example/companion',
  SOLVANE: 'https://solvane.example/companion',
};

/** The settings script as a deployment would fill it, with every service on the page's own origin. */
export function environmentScript(brand: Brand, changes: Record<string, unknown>): string {
  const template = readFileSync('public/environment.js', 'utf8')
    .replace('%APP_VERSION%', '1.0.0')
    .replace('%DEPLOY_PATH_PREFIX%', '')
    .replace(localPageSettings, (_, key, url) => `${key}: location.origin + '${localPathOf(url)}'`);
  const settings = {
    BRAND: brand,
    ENVIRONMENT: 'local',
    AUTH0_CLIENT: clientId,
    // With a URL here, the country's edition would send people of the province to the province's
    // own app.
    EV_WEB_APP_ENDPOINT: '',
    ...(landingPages[brand] && { APP_LANDING: landingPages[brand] }),
    ...changes,
  };
  return `${template}
Object.assign(
  window.environment,
  {
    API_ENDPOINT: location.origin,
    CLOUD_API_ENDPOINT: location.origin + '/cloud',
    FEED_ENDPOINT: location.origin + '/feed',
    COMPANY_WEBSITE_URL: location.origin + '/website',
    MAP_TILE_URL: location.origin + '/tiles/{z}/{x}/{y}',
    RXTERMS_ENDPOINT: location.origin + '/drugs',
    RXNAV_ENDPOINT: location.origin + '/drugs',
    PILLBOX_DATA_ENDPOINT: location.origin + '/drugs',
    PILLBOX_IMAGE_ENDPOINT: location.origin + '/drugs',
    WEB_APP_ENDPOINT: location.origin,
    AUTH0_DOMAIN: location.origin + '/identity',
  },
  ${JSON.stringify(settings)},
);
`;
}
