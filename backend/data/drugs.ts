/**
 * Holds two separate sets of sample drugs. In the first, a drug groups its doses, and each dose
 * has its own `rxcui` and may name pictures, whose names are the keys of the colour table. The
 * second is a flat list built by `product`, where strengths are plain text without ids of their
 * own. Ibuprofen is in both sets, but nothing links the two entries.
 */
type Dose = { text: string; rxcui: string; strength: string; images?: string[] };
type Drug = { name: string; generic: string; synonym?: string; form: string; doses: Dose[] };

const tablet = (strength: string, rxcui: string, images?: string[]): Dose => ({
  text: `${strength} Tab`,
  rxcui,
  strength,
  images,
});

/** The drugs of the public drug terminology. The ids are invented. */
export const drugs: Drug[] = [
  {
    name: 'Aspirin (Oral Pill)',
    generic: 'aspirin',
    synonym: 'ASA',
    form: 'Oral Tablet',
    doses: [
      tablet('81 mg', '900081', ['round-yellow', 'round-white']),
      tablet('325 mg', '900325', ['round-white']),
    ],
  },
  {
    name: 'Acetaminophen (Oral Pill)',
    generic: 'acetaminophen',
    synonym: 'Paracetamol',
    form: 'Oral Tablet',
    doses: [tablet('325 mg', '901325'), tablet('500 mg', '901500', ['round-white'])],
  },
  {
    name: 'Ibuprofen (Oral Pill)',
    generic: 'ibuprofen',
    form: 'Oral Tablet',
    doses: [tablet('200 mg', '902200'), tablet('400 mg', '902400')],
  },
  {
    name: 'Loratadine (Oral Pill)',
    generic: 'loratadine',
    form: 'Oral Tablet',
    doses: [tablet('10 mg', '903010')],
  },
];

/**
 * Each name in a dose's `images` needs a key here. The type accepts any string as a key, so the
 * compiler does not report a picture that has no colour.
 */
export const pillColours: Record<string, string> = {
  'round-yellow': '#f2d57e',
  'round-white': '#fafafa',
};

/**
 * Most products are oral tablets, so the defaults cover them. The parameters are positional: a
 * product with another route must also pass its forms, as Salbutamol does.
 */
const product = (
  id: string,
  name: string,
  strengths: string[],
  forms = ['tablet'],
  routes = ['Oral'],
) => ({ id, name, strengths, forms, routes });

/** The drugs of the API's medication database. */
export const productConcepts = [
  product('PC001', 'Metformin', ['500 mg', '850 mg', '1,000 mg']),
  product('PC002', 'Oxycodone / Acetaminophen', ['5 mg/325 mg']),
  product('PC003', 'Alendronate', ['35 mg', '70 mg']),
  product('PC004', 'Ibuprofen', ['200 mg', '400 mg'], ['tablet', 'capsule']),
  product('PC005', 'Levothyroxine', ['0.05 mg', '0.125 mg']),
  product('PC006', 'Salbutamol', ['100 mcg'], ['puff'], ['Inhalation']),
];
