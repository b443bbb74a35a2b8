import { useEffect } from 'react';
import { adoptLocale, selectLocale, useAvailableLocales } from '@/core/language';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { Languages } from '@/vocabulary';

const baseOf = (language: string) => language.split('-')[0] ?? '';

/**
 * Switches the app to the language of a questionnaire that is being opened, if the app supports it.
 * Later the app's language may change while the questions keep theirs. Returns the `lang` and `dir`
 * attributes for the element around the questions.
 */
export function useQuestionnaireLanguage(language: string | undefined, isOpening: boolean) {
  const locale = useAppSelector(selectLocale);
  const locales = useAvailableLocales();
  const dispatch = useAppDispatch();
  const base = language && baseOf(language);
  const isOther = base && base !== baseOf(locale) && locales.includes(base);

  useEffect(() => {
    if (isOpening && isOther) dispatch(adoptLocale(base));
  }, [isOpening, isOther, base, dispatch]);

  return base ? { lang: language, dir: Languages.isRtl(base) ? 'rtl' : 'ltr' } : {};
}
