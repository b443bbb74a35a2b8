import type { RegionRow } from './regions.ts';

export type RegionText = { readonly id: string; readonly en: string; readonly fr: string };

/** "Halden and Isles" is "HaldenAndIsles" in a message id. */
export const idWord = (name: string) =>
  name.replace(/(?:^| )(\p{L})/gu, (_, initial: string) => initial.toUpperCase());

// The message ids of Estrevale do not follow from its name.
const nameWord = ({ code, name }: RegionRow) => (code === 'VM-EV' ? 'estreVale' : idWord(name.en));
const abbreviationWord = ({ code, name }: RegionRow) =>
  code === 'VM-EV' ? 'EstreVale' : idWord(name.en);

export const nameText = (region: RegionRow): RegionText => ({
  id: `omv.components.provinceName.${nameWord(region)}`,
  ...region.name,
});

export const abbreviationText = (region: RegionRow): RegionText => ({
  id: `omv.components.provinceAbbreviation.${abbreviationWord(region)}`,
  ...region.abbreviation,
});

export const symbolText = ({ name, symbol }: RegionRow): RegionText | undefined =>
  symbol && { id: `app.common.symbolOf${idWord(name.en)}`, ...symbol };
