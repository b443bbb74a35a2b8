/*
 * Shows the current country in a short form and offers the full list through a native select. The
 * parent holds the choice: the visible part and the select both follow `value`, and a new code
 * goes straight to `onChange`. Country names come from the browser's region names, except for the
 * home country, whose name is an app message.
 */
import { styled } from '@mui/material/styles';
import { useMemo } from 'react';
import { useIntl } from 'react-intl';
import { callingCodeOf, homeCountry, phoneCountries } from '@/core/phone';
import * as glyphs from '../../icons/glyphs';
import { InheritColourIcon } from '../../icons/InheritColourIcon';
import { phoneFieldMessages } from './phoneFieldMessages';

// The select is transparent and covers the flag, since the country names are too long for the
// field.
const Frame = styled('div')(({ theme }) => ({
  position: 'relative',
  display: 'flex',
  flexShrink: 0,
  alignItems: 'center',
  minWidth: 44,
  '& > select': {
    position: 'absolute',
    inset: 0,
    width: '100%',
    opacity: 0,
    fontSize: '1rem',
    cursor: 'pointer',
  },
  '& > select:disabled': { cursor: 'not-allowed' },
  '& > svg': { color: theme.palette.text.secondary },
  '&:focus-within': {
    boxShadow: `0 0 0 1px ${theme['button-boolean-focus']}`,
    '& > svg': { color: theme['button-boolean-focus'] },
  },
}));

const regionalIndicatorA = 0x1f1e6;

/**
 * Turns a country code into the pair of regional indicators that displays as a flag. For 'FR', F
 * is 5 letters after A and R is 17, which gives 0x1f1eb and 0x1f1f7. The code must be in capitals,
 * since 65 is the character code of 'A'.
 */
const flagOf = (country: string) =>
  String.fromCodePoint(
    ...Array.from(country, (letter) => regionalIndicatorA + letter.charCodeAt(0) - 65),
  );

type Props = {
  value: string;
  onChange: (country: string) => void;
  countries?: readonly string[];
  disabled?: boolean;
};

/**
 * A caller that passes `countries` should keep the same array between renders, or the memoised
 * options are built again each time.
 */
export function CountrySelect({ value, onChange, countries = phoneCountries, disabled }: Props) {
  const { formatMessage, locale } = useIntl();
  // 'fr-CA' gives French, and each locale that does not start with 'fr' gives English names and
  // sorting.
  const language = locale.startsWith('fr') ? 'fr' : 'en';
  const homeName = formatMessage(phoneFieldMessages.homeCountry);
  // Memoised: 245 names would be sorted at each key press in the number.
  const options = useMemo(() => {
    const names = new Intl.DisplayNames(language, { type: 'region' });
    // Adding `value` gives the select a matching option even if `countries` lacks it. The Set
    // drops the duplicate otherwise, which keeps the keys unique.
    return [...new Set([...countries, value])]
      .map((code) => ({ code, name: code === homeCountry ? homeName : (names.of(code) ?? code) }))
      .sort((one, other) => one.name.localeCompare(other.name, language))
      .map(({ code, name }) => (
        <option key={code} value={code}>{`${name} (+${callingCodeOf(code)})`}</option>
      ));
  }, [countries, value, language, homeName]);

  // The home country shows its calling code and others show their flag. This part is hidden from
  // screen readers, which get the select's label and option names instead.
  return (
    <Frame>
      <span aria-hidden>{value === homeCountry ? `+${callingCodeOf(value)}` : flagOf(value)}</span>
      <InheritColourIcon icon={glyphs.chevronDown} />
      <select
        aria-label={formatMessage(phoneFieldMessages.country)}
        disabled={disabled}
        value={value}
        onChange={({ target }) => onChange(target.value)}
      >
        {options}
      </select>
    </Frame>
  );
}
