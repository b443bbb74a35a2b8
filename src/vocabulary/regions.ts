type Bilingual = { readonly en: string; readonly fr: string };

export type RegionRow = {
  readonly code: `VM-${string}`;
  readonly name: Bilingual;
  readonly abbreviation: Bilingual;
  /** What its government's logo shows; most have none. */
  readonly symbol?: Bilingual;
  readonly healthRegions: readonly { readonly id: string; readonly name: Bilingual }[];
};

const rows = [
  {
    code: 'VM-AU',
    name: { en: 'Aurelle', fr: 'Aurelle' },
    abbreviation: { en: 'Aur.', fr: 'Aur.' },
    symbol: { en: 'Symbol of Aurelle', fr: 'Symbole de l’Aurelle' },
    healthRegions: [
      { id: '101', name: { en: 'Aurelle Valley', fr: 'Vallée-de-l’Aurelle' } },
      { id: '102', name: { en: 'Belmarais', fr: 'Belmarais' } },
      { id: '103', name: { en: 'Greater Fontclair', fr: 'Grand Fontclair' } },
      { id: '104', name: { en: 'Hawthorn Plains', fr: 'Plaines-des-Aubépines' } },
      { id: '105', name: { en: 'Lower Serre', fr: 'Basse-Serre' } },
      { id: '106', name: { en: 'Northern Aurelle', fr: 'Nord-de-l’Aurelle' } },
      { id: '107', name: { en: 'Rivercross', fr: 'Croisée-des-Rivières' } },
      { id: '108', name: { en: 'Upper Serre', fr: 'Haute-Serre' } },
    ],
  },
  {
    code: 'VM-BR',
    name: { en: 'Brisemont', fr: 'Brisemont' },
    abbreviation: { en: 'Bris.', fr: 'Bris.' },
    symbol: { en: 'Symbol of Brisemont', fr: 'Symbole de Brisemont' },
    healthRegions: [
      { id: '201', name: { en: 'Brisemont City', fr: 'Ville de Brisemont' } },
      { id: '202', name: { en: 'Cedar Gap', fr: 'Trouée-des-Cèdres' } },
      { id: '203', name: { en: 'Eastern Foothills', fr: 'Piémont-Est' } },
      { id: '204', name: { en: 'Lac-Perdrix', fr: 'Lac-Perdrix' } },
      { id: '205', name: { en: 'Mont-Rouvray', fr: 'Mont-Rouvray' } },
      { id: '206', name: { en: 'Pine Terraces', fr: 'Terrasses-des-Pins' } },
      { id: '207', name: { en: 'Western Foothills', fr: 'Piémont-Ouest' } },
    ],
  },
  {
    code: 'VM-CH',
    name: { en: 'Clearhaven', fr: 'Clairhavre' },
    abbreviation: { en: 'C.H.', fr: 'C.H.' },
    healthRegions: [
      { id: '301', name: { en: 'Bay Towns', fr: 'Villes-de-la-Baie' } },
      { id: '302', name: { en: 'Clearhaven Harbour', fr: 'Port-de-Clairhavre' } },
      { id: '303', name: { en: 'Lantern Coast', fr: 'Côte-des-Lanternes' } },
      { id: '304', name: { en: 'Oysterbank', fr: 'Banc-aux-Huîtres' } },
      { id: '305', name: { en: 'Saltmarsh', fr: 'Marais-Salant' } },
      { id: '306', name: { en: 'Southern Shore', fr: 'Rive-Sud' } },
    ],
  },
  {
    code: 'VM-DV',
    name: { en: 'Dunvale', fr: 'Valdune' },
    abbreviation: { en: 'Dun.', fr: 'Vald.' },
    healthRegions: [
      { id: '401', name: { en: 'Central Dunvale', fr: 'Centre-de-Valdune' } },
      { id: '402', name: { en: 'Dune Coast', fr: 'Côte-des-Dunes' } },
      { id: '403', name: { en: 'Heathlands', fr: 'Landes' } },
      { id: '404', name: { en: 'Marrow River', fr: 'Rivière-Marot' } },
      { id: '405', name: { en: 'Northern Dunvale', fr: 'Nord-de-Valdune' } },
      { id: '406', name: { en: 'Sandmere', fr: 'Sablemare' } },
    ],
  },
  {
    code: 'VM-EV',
    name: { en: 'Estrevale', fr: 'Estrevale' },
    abbreviation: { en: 'E.V.', fr: 'E.V.' },
    healthRegions: [
      { id: '501', name: { en: 'Cascade Valley', fr: 'Vallée-des-Cascades' } },
      { id: '502', name: { en: 'Central Estrevale', fr: 'Centre-d’Estrevale' } },
      { id: '503', name: { en: 'Coastal Estrevale', fr: 'Côte-d’Estrevale' } },
      { id: '504', name: { en: 'Estremont', fr: 'Estremont' } },
      { id: '505', name: { en: 'Fern Islands', fr: 'Îles-aux-Fougères' } },
      { id: '506', name: { en: 'Greater Valmarin', fr: 'Grand Valmarin' } },
      { id: '507', name: { en: 'Interior Plateau', fr: 'Plateau-Intérieur' } },
      { id: '508', name: { en: 'Northern Estrevale', fr: 'Nord-d’Estrevale' } },
      { id: '509', name: { en: 'Orchard Lakes', fr: 'Lacs-des-Vergers' } },
      { id: '510', name: { en: 'Southern Estrevale', fr: 'Sud-d’Estrevale' } },
    ],
  },
  {
    code: 'VM-FR',
    name: { en: 'Frostmark', fr: 'Givremarche' },
    abbreviation: { en: 'Frost.', fr: 'Givr.' },
    healthRegions: [
      { id: '601', name: { en: 'Eastern Frostmark', fr: 'Est-de-Givremarche' } },
      { id: '602', name: { en: 'Frost Harbour', fr: 'Port-Givre' } },
      { id: '603', name: { en: 'Western Frostmark', fr: 'Ouest-de-Givremarche' } },
    ],
  },
  {
    code: 'VM-GL',
    name: { en: 'Grand Lakes', fr: 'Grands-Lacs' },
    abbreviation: { en: 'G.L.', fr: 'G.-L.' },
    healthRegions: [
      { id: '701', name: { en: 'Amberford', fr: 'Gué-d’Ambre' } },
      { id: '702', name: { en: 'Bellerive', fr: 'Bellerive' } },
      { id: '703', name: { en: 'Birch County', fr: 'Comté-des-Bouleaux' } },
      { id: '704', name: { en: 'Capital District', fr: 'District-de-la-Capitale' } },
      { id: '705', name: { en: 'Eastern Lakeshore', fr: 'Rive-Est-des-Lacs' } },
      { id: '706', name: { en: 'Five Bridges', fr: 'Cinq-Ponts' } },
      { id: '707', name: { en: 'Granary Plains', fr: 'Plaines-du-Grenier' } },
      { id: '708', name: { en: 'Greater Lakeport', fr: 'Grand Port-des-Lacs' } },
      { id: '709', name: { en: 'Maple Ridge', fr: 'Crête-des-Érables' } },
      { id: '710', name: { en: 'Mill Counties', fr: 'Comtés-des-Moulins' } },
      { id: '711', name: { en: 'Northern Lakes', fr: 'Lacs-du-Nord' } },
      { id: '712', name: { en: 'Quarry Hills', fr: 'Collines-des-Carrières' } },
      { id: '713', name: { en: 'Stonebridge', fr: 'Pont-de-Pierre' } },
      { id: '714', name: { en: 'Western Lakeshore', fr: 'Rive-Ouest-des-Lacs' } },
    ],
  },
  {
    code: 'VM-HD',
    name: { en: 'Halden and Isles', fr: 'Halden-et-les-Îles' },
    abbreviation: { en: 'H.I.', fr: 'H.-Î.' },
    healthRegions: [
      { id: '801', name: { en: 'Central Halden', fr: 'Centre-de-Halden' } },
      { id: '802', name: { en: 'Eastern Halden', fr: 'Est-de-Halden' } },
      { id: '803', name: { en: 'Halden Sound', fr: 'Détroit-de-Halden' } },
      { id: '804', name: { en: 'Outer Isles', fr: 'Îles-du-Large' } },
      { id: '805', name: { en: 'Western Halden', fr: 'Ouest-de-Halden' } },
    ],
  },
  {
    code: 'VM-LK',
    name: { en: 'Larkmoor', fr: 'Larmor' },
    abbreviation: { en: 'Lark.', fr: 'Larm.' },
    healthRegions: [
      { id: '901', name: { en: 'Bracken Hills', fr: 'Collines-aux-Fougères' } },
      { id: '902', name: { en: 'Central Larkmoor', fr: 'Centre-de-Larmor' } },
      { id: '903', name: { en: 'Eastern Larkmoor', fr: 'Est-de-Larmor' } },
      { id: '904', name: { en: 'Greywater', fr: 'Eaux-Grises' } },
      { id: '905', name: { en: 'Northern Larkmoor', fr: 'Nord-de-Larmor' } },
      { id: '906', name: { en: 'Prairie Crossing', fr: 'Croisée-des-Prairies' } },
      { id: '907', name: { en: 'Southern Larkmoor', fr: 'Sud-de-Larmor' } },
      { id: '908', name: { en: 'Wheatfields', fr: 'Champs-de-Blé' } },
    ],
  },
  {
    code: 'VM-LR',
    name: { en: 'Longreach', fr: 'Longue-Rive' },
    abbreviation: { en: 'Long.', fr: 'L.-R.' },
    healthRegions: [
      { id: '1001', name: { en: 'Lower Longreach', fr: 'Basse-Longue-Rive' } },
      { id: '1002', name: { en: 'Upper Longreach', fr: 'Haute-Longue-Rive' } },
    ],
  },
  {
    code: 'VM-MR',
    name: { en: 'Marsolle', fr: 'Marsolle' },
    abbreviation: { en: 'Mars.', fr: 'Mars.' },
    healthRegions: [
      { id: '1101', name: { en: 'Grande-Anse', fr: 'Grande-Anse' } },
      { id: '1102', name: { en: 'Marsolle Bay', fr: 'Baie-de-Marsolle' } },
      { id: '1103', name: { en: 'Pointe-aux-Phoques', fr: 'Pointe-aux-Phoques' } },
      { id: '1104', name: { en: 'Red Cliffs', fr: 'Falaises-Rouges' } },
    ],
  },
  {
    code: 'VM-MV',
    name: { en: 'Montverre', fr: 'Montverre' },
    abbreviation: { en: 'Mont.', fr: 'Mont.' },
    symbol: { en: 'Symbol of Montverre', fr: 'Symbole de Montverre' },
    healthRegions: [
      { id: '1201', name: { en: 'Beauchêne', fr: 'Beauchêne' } },
      { id: '1202', name: { en: 'Charmelle', fr: 'Charmelle' } },
      { id: '1203', name: { en: 'Côte-Vermeille', fr: 'Côte-Vermeille' } },
      { id: '1204', name: { en: 'Deux-Vallées', fr: 'Deux-Vallées' } },
      { id: '1205', name: { en: 'Grand-Verre', fr: 'Grand-Verre' } },
      { id: '1206', name: { en: 'Haut-Pays', fr: 'Haut-Pays' } },
      { id: '1207', name: { en: 'La Clairière', fr: 'La Clairière' } },
      { id: '1208', name: { en: 'Montverre City', fr: 'Ville de Montverre' } },
      { id: '1209', name: { en: 'Nord-du-Verre', fr: 'Nord-du-Verre' } },
      { id: '1210', name: { en: 'Plaine-des-Ormes', fr: 'Plaine-des-Ormes' } },
      { id: '1211', name: { en: 'Rive-d’Or', fr: 'Rive-d’Or' } },
      { id: '1212', name: { en: 'Saint-Aubry', fr: 'Saint-Aubry' } },
      { id: '1213', name: { en: 'Sainte-Mireille', fr: 'Sainte-Mireille' } },
      { id: '1214', name: { en: 'Trois-Îlets', fr: 'Trois-Îlets' } },
      { id: '1215', name: { en: 'Val-Perret', fr: 'Val-Perret' } },
      { id: '1216', name: { en: 'Vieux-Moulins', fr: 'Vieux-Moulins' } },
    ],
  },
  {
    code: 'VM-PC',
    name: { en: 'Polar Coast', fr: 'Côte-Polaire' },
    abbreviation: { en: 'P.C.', fr: 'C.-P.' },
    healthRegions: [
      { id: '1301', name: { en: 'Eastern Polar Coast', fr: 'Est-de-la-Côte-Polaire' } },
      { id: '1302', name: { en: 'Mainland Polar Coast', fr: 'Continent-de-la-Côte-Polaire' } },
      { id: '1303', name: { en: 'Western Polar Coast', fr: 'Ouest-de-la-Côte-Polaire' } },
    ],
  },
] as const satisfies readonly RegionRow[];

export type RegionCode = (typeof rows)[number]['code'];

/** The thirteen regions of the country, in the order of their English names. */
export const regions: readonly (RegionRow & { readonly code: RegionCode })[] = rows;

export const regionCodes: readonly RegionCode[] = regions.map(({ code }) => code);

/** English names by code, the whole country first. */
export const Region = {
  VM: 'Velmora',
  ...Object.fromEntries(regions.map(({ code, name }) => [code, name.en])),
} as Readonly<Record<'VM' | RegionCode, string>>;
export type Region = keyof typeof Region;
