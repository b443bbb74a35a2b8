import { intlSingleton } from '@/core/language';
import { statsMessages } from './statsMessages';

/** The measures, in the order in which tables, selects and legends list them. */
export const StatsMeasure = [
  'cases',
  'active',
  'recovered',
  'deaths',
  'tested',
  'avaccine',
] as const;
export type StatsMeasure = (typeof StatsMeasure)[number];

export const LegacyStatsMeasure = ['cases', 'active', 'recovered', 'deaths', 'tested'] as const;
export type LegacyStatsMeasure = (typeof LegacyStatsMeasure)[number];

export const StatsMeasureColour: Record<StatsMeasure, string> = {
  cases: '#08519c',
  active: '#a50f15',
  recovered: '#006d2c',
  deaths: '#980043',
  tested: '#5427bf',
  avaccine: '#a63603',
};

export const LegacyStatsMeasureColour: Record<LegacyStatsMeasure, string> = {
  cases: '#073763',
  active: '#a21b20',
  recovered: '#38761d',
  deaths: '#9e7100',
  tested: '#666666',
};

export const isMeasure = (key: string): key is StatsMeasure =>
  StatsMeasure.some((measure) => measure === key);

export const isLegacyMeasure = (key: string): key is LegacyStatsMeasure =>
  LegacyStatsMeasure.some((measure) => measure === key);

/** Returns an unknown key unchanged, since the key may come from the URL. */
export function formatMeasureLabel(key: string): string {
  return isMeasure(key) ? intlSingleton.formatMessage(statsMessages[key]) : key;
}
