/*
 * Lists occupation groups as pairs of code and label, and wraps them in a FHIR value set. The
 * codes are text and have to be compared as text: some are ranges, such as "01-05" and "07-09",
 * which no number could express, so "03" matches no entry and would have to be resolved to its
 * range first. The numbers also have gaps, for example between "15" and "21", so an entry's
 * position says nothing about its code. The list is declared without `as const`, which leaves
 * `code` a plain string for the type checker, so a mistyped code is not caught at compile time.
 */
import { VELMORA_OCCUPATIONAL_CODE_URL } from '../deployment';

/** The groups of the national occupational classification. */
export const VELMORA_OCCUPATIONAL_CODES = [
  { code: '0', display: 'Senior management occupations' },
  { code: '01-05', display: 'Specialized middle management occupations' },
  {
    code: '6',
    display: 'Middle management occupations in retail and wholesale trade and customer services',
  },
  {
    code: '07-09',
    display: 'Middle management occupations in trades, transportation, production and utilities',
  },
  { code: '11', display: 'Professional occupations in business and finance' },
  {
    code: '12',
    display: 'Administrative and financial supervisors and administrative occupations',
  },
  { code: '13', display: 'Finance, insurance and related business administrative occupations' },
  { code: '14', display: 'Office support occupations' },
  { code: '15', display: 'Distribution, tracking and scheduling co-ordination occupations' },
  { code: '21', display: 'Professional occupations in natural and applied sciences' },
  { code: '22', display: 'Technical occupations related to natural and applied sciences' },
  { code: '30', display: 'Professional occupations in nursing' },
  { code: '31', display: 'Professional occupations in health (except nursing)' },
  { code: '32', display: 'Technical occupations in health' },
  { code: '34', display: 'Assisting occupations in support of health services' },
  { code: '40', display: 'Professional occupations in education services' },
  {
    code: '41',
    display: 'Professional occupations in law and social, community and government services',
  },
  {
    code: '42',
    display: 'Paraprofessional occupations in legal, social, community and education services',
  },
  { code: '43', display: 'Occupations in front-line public protection services' },
  {
    code: '44',
    display: 'Care providers and educational, legal and public protection support occupations',
  },
  { code: '51', display: 'Professional occupations in art and culture' },
  { code: '52', display: 'Technical occupations in art, culture, recreation and sport' },
  { code: '62', display: 'Retail sales supervisors and specialized sales occupations' },
  { code: '63', display: 'Service supervisors and specialized service occupations' },
  { code: '64', display: 'Sales representatives and salespersons - wholesale and retail trade' },
  {
    code: '65',
    display: 'Service representatives and other customer and personal services occupations',
  },
  { code: '66', display: 'Sales support occupations' },
  { code: '67', display: 'Service support and other service occupations, n.e.c.' },
  { code: '73', display: 'Maintenance and equipment operation trades' },
  { code: '74', display: 'Other installers, repairers and servicers and material handlers' },
  {
    code: '75',
    display: 'Transport and heavy equipment operation and related maintenance occupations',
  },
  { code: '76', display: 'Trades helpers, construction labourers and related occupations' },
  {
    code: '82',
    display:
      'Supervisors and technical occupations in natural resources, agriculture and related production',
  },
  { code: '84', display: 'Workers in natural resources, agriculture and related production' },
  { code: '86', display: 'Harvesting, landscaping and natural resources labourers' },
  {
    code: '92',
    display: 'Processing, manufacturing and utilities supervisors and central control operators',
  },
  {
    code: '94',
    display: 'Processing and manufacturing machine operators and related production workers',
  },
  { code: '95', display: 'Assemblers in manufacturing' },
  { code: '96', display: 'Labourers in processing, manufacturing and utilities' },
];

/**
 * In a FHIR value set, `system` applies to every concept of its `include` block, which is why the
 * entries carry only a code and a label; "31", for instance, has a meaning only together with that
 * address. Naming the concepts limits the set to exactly these groups, whereas a block with a
 * system alone would take in all of its codes. `concept` refers to the exported array and not to a
 * copy, so an entry added to or changed in that list shows up here too.
 */
export const VelmoraOccupationValueSet = {
  resourceType: 'ValueSet',
  compose: {
    include: [{ system: VELMORA_OCCUPATIONAL_CODE_URL, concept: VELMORA_OCCUPATIONAL_CODES }],
  },
};
