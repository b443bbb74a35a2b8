/*
 * Runs `matchOptions` on a table of searches, and checks both the option that the typed text means
 * and the order of the list. The test gives the same `createOption` and `textOf` to each row, and
 * no row sets `filterOption`, so the default filter does the work. In the `multi` rows the chosen
 * options are copies, which are recognized by their code and not by identity.
 */
import { expect, test } from 'vitest';
import { matchOptions } from './matchOptions';
import { type SelectOption, textOfOption } from './selectOption';

const none = { value: '1', label: 'None' };
const one = { value: '2', label: 'One' };
const urdu = { value: 'ur', label: 'Urdu' };
const kurdish = { value: 'ku', label: 'Kurdish' };
const french = { value: 'fr', label: 'French' };
/**
 * Typing its label means nothing: a disabled option cannot be chosen, and its text still prevents
 * an own option of the same name.
 */
const soldOut = { value: 'x', label: 'Sold out', isDisabled: true };
const dose = { value: 'd', label: '**Half** a pill' };
const stored = { value: '2*500mg', label: '2*500mg' };

const own = (label: string): SelectOption => ({ label });

type Case = {
  typed: string;
  offered: SelectOption[];
  chosen?: SelectOption[];
  multi?: boolean;
  isNamedBy?: (option: SelectOption, typed: string) => boolean;
  meant: SelectOption | undefined;
  matches: SelectOption[];
};

test.each<Case>([
  // The best match comes first.
  {
    typed: 'urd',
    offered: [kurdish, urdu],
    meant: own('urd'),
    matches: [urdu, kurdish, own('urd')],
  },
  { typed: 'URDU', offered: [kurdish, urdu], meant: urdu, matches: [urdu] },
  // Codes are not compared.
  { typed: '2', offered: [none, one], meant: own('2'), matches: [own('2')] },
  { typed: 'half a pill', offered: [dose], meant: dose, matches: [dose] },
  { typed: 'sold out', offered: [soldOut], meant: undefined, matches: [soldOut] },
  // The shown text of this option is "français".
  { typed: 'french', offered: [french], meant: french, matches: [french] },
  { typed: 'franc', offered: [french], meant: own('franc'), matches: [french, own('franc')] },
  {
    typed: 'uno',
    offered: [none, one],
    // "uno" is in neither label, so the filter finds nothing. The option with code "2" is listed
    // only because it is named.
    isNamedBy: ({ value }) => value === '2',
    meant: one,
    matches: [one],
  },
  { typed: '2*500mg', offered: [one], chosen: [stored], meant: stored, matches: [stored] },
  {
    typed: 'urdu',
    offered: [kurdish, urdu],
    chosen: [{ ...urdu }],
    multi: true,
    meant: urdu,
    matches: [],
  },
  {
    typed: 'n',
    offered: [none, one],
    chosen: [{ ...none }],
    multi: true,
    meant: own('n'),
    matches: [one, own('n')],
  },
])('"$typed" means $meant', ({ meant, matches, ...search }) => {
  const textOf = (option: SelectOption) => (option === french ? 'français' : textOfOption(option));
  const found = matchOptions({ createOption: own, ...search, textOf });
  expect(found).toEqual({ meant, matches });
});
