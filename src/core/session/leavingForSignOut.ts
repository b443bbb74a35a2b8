let isLeaving = false;

/** Call this before the page is left for a sign-out, so that nothing asks whether to stay. */
export function startLeaving(): void {
  isLeaving = true;
}

export const isLeavingForSignOut = () => isLeaving;
