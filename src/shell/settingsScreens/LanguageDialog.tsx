/*
 * Lets the user pick one of the available locales and applies it on confirmation. Choosing a radio
 * button changes only the form's own state; submitting the form dispatches the locale change and
 * then preloads content in that language for the stored province and content status. The exported
 * dialog just wraps the form in the shared settings dialog.
 */
import { type FormEvent, useId, useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { changeLocale, selectLocale, useAvailableLocales } from '@/core/language';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { usePreloadContent } from '@/feed';
import { selectContentStatus, selectProvince } from '@/state';
import { Button, RadioButton, RadioButtonFieldset } from '@/ui';
import { commonMessages, Languages } from '@/vocabulary';
import { settingsMessages } from '../settingsMessages';
import { BorderedBox } from '../widgets';
import { type DialogControl, SettingsDialog } from './SettingsDialog';

function LanguageForm() {
  const dispatch = useAppDispatch();
  const province = useAppSelector(selectProvince);
  const contentStatus = useAppSelector(selectContentStatus);
  const preloadContent = usePreloadContent();
  const locales = useAvailableLocales();
  // The stored locale only seeds the choice on the first render. It need not be among `locales`:
  // then no radio button is checked, and the confirm button stays disabled until the user picks
  // one.
  const [selected, setSelected] = useState(useAppSelector(selectLocale));
  const labelId = useId();

  function confirm(event: FormEvent): void {
    event.preventDefault();
    dispatch(changeLocale(selected));
    // Passes the new locale explicitly, since the values this handler closed over come from the
    // render before the change.
    preloadContent(province, contentStatus, selected);
  }

  return (
    <form onSubmit={confirm}>
      <span id={labelId} hidden>
        <FormattedMessage {...settingsMessages.languageSettings} />
      </span>
      <BorderedBox>
        <RadioButtonFieldset labelId={labelId}>
          {locales.map((locale) => (
            <RadioButton
              key={locale}
              name="language"
              layout="one-column"
              value={locale}
              lang={locale}
              labelText={<span lang={locale}>{Languages.getEndonym(locale)}</span>}
              checked={locale === selected}
              onChange={() => setSelected(locale)}
            />
          ))}
        </RadioButtonFieldset>
      </BorderedBox>
      <Button.Primary
        type="submit"
        disabled={!locales.includes(selected)}
        text={commonMessages.confirm}
      />
    </form>
  );
}

export const LanguageDialog = (control: DialogControl) => (
  <SettingsDialog {...control} title={settingsMessages.preferredLanguageSettings}>
    <LanguageForm />
  </SettingsDialog>
);
