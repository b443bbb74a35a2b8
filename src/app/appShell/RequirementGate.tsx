import type { ReactNode } from 'react';
import type { StartupRequirement } from '@/core/routing';
import { selectRouterPath, useAppSelector } from '@/core/store';
import { StartupSettings } from '@/shell/firstSettings';
import { selectIsLanguageSet, selectIsProvinceSet } from '@/state';

type Props = { requires: readonly StartupRequirement[]; children: ReactNode };

/** Shows a screen, but first asks for the language and the province if the screen needs them. */
export function RequirementGate({ requires, children }: Props) {
  const isSet = {
    language: useAppSelector(selectIsLanguageSet),
    province: useAppSelector(selectIsProvinceSet),
  };
  // People share links to articles, so an article opens without asking for language and province.
  const isArticle = useAppSelector(selectRouterPath).includes('resources');
  return isArticle || requires.every((setting) => isSet[setting]) ? children : <StartupSettings />;
}
