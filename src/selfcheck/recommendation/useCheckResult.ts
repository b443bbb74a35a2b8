import { useRouter } from '@/core/routing';
import { useAppSelector } from '@/core/store';
import { selectAudience, selectIncognitoResult, selectResponseIndex } from '@/state';
import { type CheckResult, findCheckResult, readSubmittedCheck } from './checkResult';

/** Returns the result of the check that opened the screen, or else the device's present result. */
export function useCheckResult(): CheckResult {
  const { location } = useRouter();
  return findCheckResult(readSubmittedCheck(location), {
    audience: useAppSelector(selectAudience),
    responseIndex: useAppSelector(selectResponseIndex),
    incognitoResult: useAppSelector(selectIncognitoResult),
  });
}
