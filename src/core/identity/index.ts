export { hashText } from './hashText';
export {
  authorizeWithConnection,
  changePassword,
  loginWithGoogle,
  loginWithPassword,
  type SignInAttempt,
  signUpWithPassword,
  type Tokens,
  verifyReturn,
} from './identityClient';
export { IdentityError } from './identityError';
export { takeNativeReturn } from './nativeReturn';
