/*
 * Asks for the language in English and French at once. A radio button changes only the local
 * state; `confirm` dispatches the choice to the store and then calls `onConfirm`. Confirming
 * without a choice shows an error, which the next selection clears.
 */
import { useState } from 'react';
import { changeLocale, useAvailableLocales } from '@/core/language';
import { useAppDispatch } from '@/core/store';
import {
  Button,
  glyphs,
  Heading1,
  InheritColourIcon,
  PageTitle,
  RadioButton,
  RadioButtonFieldset,
  SmallText,
} from '@/ui';
import { commonMessages, Languages } from '@/vocabulary';
import { BorderedBox } from '../widgets';
import { Bilingual } from './Bilingual';
import { StepError } from './StepError';

/**
 * Given to both the heading and the fieldset, so that the question labels the radio group.
 */
const headingId = 'select-language-text';

export function LanguagePicker({ onConfirm }: { onConfirm?: () => void }) {
  const dispatch = useAppDispatch();
  const locales = useAvailableLocales();
  // Starts undefined, so no language is preselected and the user has to pick one.
  const [selected, setSelected] = useState<string>();
  const [hasError, setHasError] = useState(false);

  const select = (locale: string) => {
    setSelected(locale);
    setHasError(false);
  };
  const confirm = () => {
    // Without a choice, nothing is dispatched and `onConfirm` isn't called, so the caller doesn't
    // move on.
    if (!selected) return setHasError(true);
    // The callback comes second, so it runs after the new locale was dispatched. `StartupSettings`
    // replaces this picker as soon as the store reports the language as set.
    dispatch(changeLocale(selected));
    onConfirm?.();
  };

  return (
    <>
      <PageTitle title={commonMessages.appNameEnFr} />
      <BorderedBox>
        <Heading1
          id={headingId}
          text={
            <Bilingual
              en="Select your preferred language"
              fr="Sélectionner votre langue préférée"
            />
          }
        />
        <SmallText text={<Bilingual en="Required" fr="Obligatoire" separator="/" />} light />
        <SmallText
          text={
            <Bilingual
              en="You can change your selection at any time by going to the settings"
              fr={
                <>
                  Vous pouvez modifier cette sélection à tout moment en allant dans les paramètres{' '}
                  <InheritColourIcon icon={glyphs.cog} />
                </>
              }
            />
          }
        />
        <StepError role="alert">
          {hasError && <Bilingual en="Required" fr="Ce champ est obligatoire" />}
        </StepError>
        <RadioButtonFieldset labelId={headingId} aria-invalid={hasError}>
          {locales.map((locale) => (
            <RadioButton
              key={locale}
              id={locale}
              lang={locale}
              name="locale"
              layout="one-column"
              checked={locale === selected}
              onChange={() => select(locale)}
              labelText={Languages.getEndonym(locale)}
            />
          ))}
        </RadioButtonFieldset>
      </BorderedBox>
      <Button.Primary text={<Bilingual en="Confirm" fr="Confirmer" />} onClick={confirm} centered />
    </>
  );
}
