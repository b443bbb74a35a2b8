import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { selectIsLanguageSet, selectIsProvinceSet } from '../../../shell/state';
import type { StartupRequirement } from '../../routing';
import { selectRouterPath } from '../../store';
import { StartupSettings } from '../firstSettings/StartupSettings';

type Props = { requires: readonly StartupRequirement[]; children: ReactNode };

/** Asks for the settings that a screen needs before it shows the screen. */
export function RequirementGate({ requires, children }: Props) {
  const isSet = {
    language: useSelector(selectIsLanguageSet),
    province: useSelector(selectIsProvinceSet),
  };
  // Articles are shared by link, and open for everybody at once.
  const isArticle = useSelector(selectRouterPath).includes('resources');
  return isArticle || requires.every((setting) => isSet[setting]) ? children : <StartupSettings />;
}
