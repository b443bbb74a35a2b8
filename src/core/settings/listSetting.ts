import { runtimeConfig } from './runtimeConfig';

/** Returns the entries of a comma-separated setting. Spaces around an entry don't matter. */
export function listSetting(name: 'SELF_ASSESSMENT_APP_IDS' | 'TRUSTED_HOSTS'): string[] {
  const entries = runtimeConfig.settings[name]?.split(',') ?? [];
  return entries.map((entry) => entry.trim()).filter(Boolean);
}
