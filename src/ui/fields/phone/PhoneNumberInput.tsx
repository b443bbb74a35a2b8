/*
 * Turns typed text and a chosen country into one international number, while the input goes on
 * showing the text as it was typed. Typing and choosing a country both end in `enter`, which
 * stores the entry with the number made from it and then reports that number. The stored entry is
 * shown as long as its number equals `value`.
 */
import { styled } from '@mui/material/styles';
import { type ComponentProps, useState } from 'react';
import {
  countryOfNumber,
  homeCountry,
  nationalDigits,
  parsePhone,
  toInternational,
} from '@/core/phone';
import { CountrySelect } from './CountrySelect';

const Row = styled('div')({ display: 'flex', flexGrow: 1, minWidth: 0 });

const Input = styled('input')({
  flexGrow: 1,
  width: 0,
  minHeight: 42,
  padding: 0,
  border: 0,
  outline: 0,
  backgroundColor: 'transparent',
  color: 'inherit',
  font: 'inherit',
  '&:disabled': { cursor: 'not-allowed' },
});

export type PhoneNumberInputProps = Omit<ComponentProps<'input'>, 'value' | 'onChange'> & {
  /** In E.164 form, also while it is incomplete. */
  value?: string | null;
  onChange: (number: string | undefined) => void;
  /** ISO codes of the countries to offer; all by default. */
  countries?: readonly string[];
};

type Entry = { number?: string; text: string; country: string };

/**
 * A number that cannot be parsed is shown as it is, and no number gives an empty text.
 */
function entryOf(number: string | undefined): Entry {
  const text = parsePhone(number ?? '')?.national ?? number ?? '';
  return { number, text, country: countryOfNumber(number ?? '', homeCountry) };
}

/** A country select and a number input without a border around them. */
export function PhoneNumberInput({ value, onChange, countries, ...input }: PhoneNumberInputProps) {
  // Null and an empty string become undefined, so that they equal the number of an entry that has
  // none.
  const number = value || undefined;
  const [typed, setTyped] = useState<Entry>();
  // Keeps the text as it was typed, unless the caller passes another number.
  const { text, country } = typed && typed.number === number ? typed : entryOf(number);

  const enter = (entry: Omit<Entry, 'number'>) => {
    const next = toInternational(entry.text, entry.country);
    setTyped({ ...entry, number: next });
    // A change that leaves the number the same updates the text without calling the caller.
    if (next !== number) onChange(next);
  };
  const chooseCountry = (chosen: string) => {
    // A text with a leading "+" names its own country, which would contradict the chosen one, so
    // only the national digits are kept.
    const national = text.startsWith('+') ? nationalDigits(text) : text;
    enter({ text: national, country: chosen });
  };

  return (
    <Row>
      <CountrySelect
        value={country}
        onChange={chooseCountry}
        countries={countries}
        disabled={input.disabled}
      />
      <Input
        autoComplete="tel"
        {...input}
        type="tel"
        dir="ltr"
        value={text}
        onChange={({ target }) => {
          // Drops letters and other signs, so "ab 12/3" becomes "123". Digits of any script stay.
          // Without the trimming, a leading space would hide a "+" from the check in
          // `chooseCountry`.
          const next = target.value.replace(/[^\p{Nd}+()\s.-]/gu, '').trimStart();
          enter({ text: next, country: countryOfNumber(next, country) });
        }}
      />
    </Row>
  );
}
