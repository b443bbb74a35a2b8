/*
 * Chooses between the home screen and two versions of the welcome screen, based on the store and
 * the runtime configuration.
 */
import { Navigate } from 'react-router';
import { selectIsAuthenticated } from '@/core/session';
import { runtimeConfig } from '@/core/settings';
import { useAppSelector } from '@/core/store';
import { makeSelectFeatureFlag, selectOnboarded } from '@/state';
import { AppConfigOMVFeature } from '@/vocabulary';
import { AccountWelcome } from './AccountWelcome';
import { PublicWelcome } from './PublicWelcome';

/**
 * Both selectors are created once, outside the component, so every render uses the same instances.
 */
const selectHasSignIn = makeSelectFeatureFlag(AppConfigOMVFeature.authentication);
const selectIsSignedIn = selectIsAuthenticated();

/** Welcomes new users. Redirects to the home screen once the user is onboarded and signed in. */
export function WelcomeScreen() {
  const isOnboarded = useAppSelector(selectOnboarded);
  const hasSignIn = useAppSelector(selectHasSignIn);
  const isSignedIn = useAppSelector(selectIsSignedIn);

  // Where sign-in is switched off, being onboarded is enough. `replace` keeps the welcome screen
  // out of the history, so going back does not redirect again.
  if (isOnboarded && (isSignedIn || !hasSignIn)) return <Navigate to="/home" replace />;
  return runtimeConfig.isDoveruzUdu ? <AccountWelcome /> : <PublicWelcome />;
}

export default WelcomeScreen;
