import { useEffect } from 'react';
import { changeLocale, selectLocale, useAvailableLocales } from '@/core/language';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { Languages } from '@/vocabulary';

const baseOf = (language: string) => language.split('-')[0] ?? '';

/**
 * The app speaks the language of the questions, where it can. Gives the attributes for what is
 * written in that language.
 */
export function useQuestionnaireLanguage(language: string | undefined) {
  const locale = useAppSelector(selectLocale);
  const locales = useAvailableLocales();
  const dispatch = useAppDispatch();
  const base = language && baseOf(language);
  const isOther = base && base !== baseOf(locale) && locales.includes(base);

  useEffect(() => {
    if (isOther) dispatch(changeLocale(base));
  }, [isOther, base, dispatch]);

  return base ? { lang: language, dir: Languages.isRtl(base) ? 'rtl' : 'ltr' } : {};
}
