import type { ReactNode } from 'react';
import type { StartupRequirement } from '@/core/routing';
import { selectRouterPath, useAppSelector } from '@/core/store';
import { StartupSettings } from '@/shell/firstSettings';
import { selectIsLanguageSet, selectIsProvinceSet } from '@/state';

type Props = { requires: readonly StartupRequirement[]; children: ReactNode };

/** Asks for the settings that a screen needs before it shows the screen. */
export function RequirementGate({ requires, children }: Props) {
  const isSet = {
    language: useAppSelector(selectIsLanguageSet),
    province: useAppSelector(selectIsProvinceSet),
  };
  // Links to articles are shared, so articles open without any settings.
  const isArticle = useAppSelector(selectRouterPath).includes('resources');
  return isArticle || requires.every((setting) => isSet[setting]) ? children : <StartupSettings />;
}
