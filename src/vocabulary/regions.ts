/**
 * Holds the table of the country's regions and derives from it the type of the codes, the list of
 * codes and the English names. The literal rows give `RegionCode` its members at compile time,
 * while `regions` offers the same rows at run time under the wider `RegionRow` type. The order of
 * the rows carries through to `regionCodes` and to the regions in `Region`.
 */
export type Bilingual = { readonly en: string; readonly fr: string };

export type RegionRow = {
  readonly code: `VM-${string}`;
  readonly name: Bilingual;
  readonly abbreviation: Bilingual;
  /** Alternative text for the logo of the region's government. Most regions have none. */
  readonly symbol?: Bilingual;
};

/**
 * `as const` keeps each code as a literal type, and `satisfies` checks the rows without widening
 * them. Annotated as `RegionRow[]` instead, the rows would make `RegionCode` the whole pattern
 * `VM-${string}`, and a misspelt code would compile.
 */
const rows = [
  {
    code: 'VM-AU',
    name: { en: 'Aurelle', fr: 'Aurelle' },
    abbreviation: { en: 'Aur.', fr: 'Aur.' },
    symbol: { en: 'Symbol of Aurelle', fr: 'Symbole de l’Aurelle' },
  },
  {
    code: 'VM-BR',
    name: { en: 'Brisemont', fr: 'Brisemont' },
    abbreviation: { en: 'Bris.', fr: 'Bris.' },
    symbol: { en: 'Symbol of Brisemont', fr: 'Symbole de Brisemont' },
  },
  {
    code: 'VM-CH',
    name: { en: 'Clearhaven', fr: 'Clairhavre' },
    abbreviation: { en: 'C.H.', fr: 'C.H.' },
  },
  {
    code: 'VM-DV',
    name: { en: 'Dunvale', fr: 'Valdune' },
    abbreviation: { en: 'Dun.', fr: 'Vald.' },
  },
  {
    code: 'VM-EV',
    name: { en: 'Estrevale', fr: 'Estrevale' },
    abbreviation: { en: 'E.V.', fr: 'E.V.' },
  },
  {
    code: 'VM-FR',
    name: { en: 'Frostmark', fr: 'Givremarche' },
    abbreviation: { en: 'Frost.', fr: 'Givr.' },
  },
  {
    code: 'VM-GL',
    name: { en: 'Grand Lakes', fr: 'Grands-Lacs' },
    abbreviation: { en: 'G.L.', fr: 'G.-L.' },
  },
  {
    code: 'VM-HD',
    name: { en: 'Halden and Isles', fr: 'Halden-et-les-Îles' },
    abbreviation: { en: 'H.I.', fr: 'H.-Î.' },
  },
  {
    code: 'VM-LK',
    name: { en: 'Larkmoor', fr: 'Larmor' },
    abbreviation: { en: 'Lark.', fr: 'Larm.' },
  },
  {
    code: 'VM-LR',
    name: { en: 'Longreach', fr: 'Longue-Rive' },
    abbreviation: { en: 'Long.', fr: 'L.-R.' },
  },
  {
    code: 'VM-MR',
    name: { en: 'Marsolle', fr: 'Marsolle' },
    abbreviation: { en: 'Mars.', fr: 'Mars.' },
  },
  {
    code: 'VM-MV',
    name: { en: 'Montverre', fr: 'Montverre' },
    abbreviation: { en: 'Mont.', fr: 'Mont.' },
    symbol: { en: 'Symbol of Montverre', fr: 'Symbole de Montverre' },
  },
  {
    code: 'VM-PC',
    name: { en: 'Polar Coast', fr: 'Côte-Polaire' },
    abbreviation: { en: 'P.C.', fr: 'C.-P.' },
  },
] as const satisfies readonly RegionRow[];

/**
 * The union of the codes in the rows, 'VM-AU' to 'VM-PC'; a new row extends it by itself.
 */
export type RegionCode = (typeof rows)[number]['code'];

/** The thirteen regions of the country, in the order of their English names. */
export const regions: readonly (RegionRow & { readonly code: RegionCode })[] = rows;

export const regionCodes: readonly RegionCode[] = regions.map(({ code }) => code);

/** English names by code, the whole country first. */
export const Region = {
  VM: 'Velmora',
  ...Object.fromEntries(regions.map(({ code, name }) => [code, name.en])),
} as Readonly<Record<'VM' | RegionCode, string>>;
/**
 * Shares its name with the constant: in a type, `Region` is a key such as 'VM' or 'VM-EV', and in
 * an expression it is the record of names.
 */
export type Region = keyof typeof Region;
