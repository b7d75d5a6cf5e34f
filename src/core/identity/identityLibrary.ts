/** Evaluated on first use: a guest never needs it, and it is among the larger libraries. */
export const identityLibrary = (): typeof import('amazon-cognito-identity-js') =>
  require('amazon-cognito-identity-js');
