import { selectHasCarePlanHomeFeature } from '@/core/appState';
import { useRouteContext } from '@/core/routing';
import { useAppSelector } from '@/core/store';
import { appCommonMessages, KitText, TextLink } from '@/ui';

const selectHasActivityPage = selectHasCarePlanHomeFeature();

/** The way back for people whose organisation shows them what they have done. */
export function BackToActivity() {
  const route = useRouteContext();
  if (!useAppSelector(selectHasActivityPage)) return null;
  return (
    <TextLink to={`${route.up(3)}/activity`}>
      <KitText text={appCommonMessages.backButton} />
    </TextLink>
  );
}
