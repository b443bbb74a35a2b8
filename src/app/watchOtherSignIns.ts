import { subjectOf } from '@/core/session';
import type { AppStore } from '@/core/store';
import { forgetIncognitoResult } from '@/state';

/**
 * When an account signs in in another tab, removes the result of a check for somebody else from this
 * one. The new user must not see it.
 */
export function watchOtherSignIns({ dispatch }: Pick<AppStore, 'dispatch'>): void {
  window.addEventListener('storage', ({ key, oldValue, newValue }) => {
    if (key !== 'id_token' || !newValue) return;
    if (subjectOf(newValue) !== subjectOf(oldValue ?? '')) dispatch(forgetIncognitoResult());
  });
}
