export {
  authorizeWithConnection,
  changePassword,
  loginWithGoogle,
  loginWithPassword,
  logOutAtIdentityService,
  type SignInAttempt,
  signUpWithPassword,
  type Tokens,
  verifyReturn,
} from './identityClient';
export { IdentityError } from './identityError';
export { takeNativeReturn } from './nativeReturn';
