import type { Bilingual, RegionCode } from './regions.ts';
import { regions } from './regions.ts';
import { idWord, type RegionText } from './regionText.ts';

type Area = { code: RegionCode | 'VMCode'; name: Bilingual };

/** French prepositions for "in" a region. Regions that are not listed take "en". */
const prepositions: Partial<Record<Area['code'], string>> = {
  'VM-BR': 'au',
  'VM-CH': 'à',
  'VM-GL': 'dans les',
  'VM-HD': 'à',
  'VM-LK': 'au',
  'VM-MR': 'à',
  'VM-MV': 'au',
  'VM-PC': 'sur la',
};

/** Names in message ids that differ from the region's English name. */
const idWords: Partial<Record<Area['code'], string>> = { 'VM-EV': 'EstreVale', 'VM-PC': 'Polar' };

const dailyChange = (infix: string, en: string, fr: string) => ({
  key: `dailyChangeIn${infix}`,
  en: `Daily change in ${en}`,
  fr: `Variation quotidienne ${fr}`,
});

const subjects = {
  summary: { key: 'summary', en: 'Summary', fr: 'Sommaire' },
  cases: dailyChange('Cases', 'total cases', 'du total des cas'),
  active: dailyChange('Active', 'active cases', 'des cas actifs'),
  recovered: dailyChange('Recovered', 'recovered', 'des guérisons'),
  deaths: dailyChange('Deaths', 'deaths', 'des décès'),
  tested: dailyChange('Tested', 'tested', 'des tests effectués'),
  avaccine: dailyChange('VaccinesAdministered', 'vaccines administered', 'des vaccins administrés'),
};

export type StatsTitleSubject = keyof typeof subjects;

/** The title of a statistics panel for the country ("VMCode") and for each region. */
export function statsTitleTexts(subject: StatsTitleSubject) {
  const { key, en, fr } = subjects[subject];
  const areas: Area[] = [{ code: 'VMCode', name: { en: 'Velmora', fr: 'Velmora' } }, ...regions];
  return areas.map(({ code, name }) => ({
    code,
    id: `omv.containers.stats.${key}In${idWords[code] ?? idWord(name.en)}`,
    en: `${en} in ${name.en}`,
    fr: `${fr} ${prepositions[code] ?? 'en'} ${name.fr}`,
  }));
}

export const allStatsTitleTexts = (): RegionText[] =>
  (Object.keys(subjects) as StatsTitleSubject[]).flatMap(statsTitleTexts);
