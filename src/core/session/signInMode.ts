/** The values of the sign-in screen's query parameter `type`. */
export const SignInMode = {
  login: 'login',
  signup: 'signup',
  signupOrganization: 'signupOrganization',
  signupOmv: 'signupOmv',
  signupHealthProfile: 'signupHealthProfile',
  /** `resetpassword` and `mobile` occur in older URLs, which redirect to the password reset. */
  resetpassword: 'resetpassword',
  mobile: 'mobile',
} as const;
export type SignInMode = (typeof SignInMode)[keyof typeof SignInMode];
