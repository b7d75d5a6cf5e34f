/** A refusal in the identity service's own words. */
export class IdentityError extends Error {
  constructor(
    readonly type: string,
    message: string,
  ) {
    super(message);
  }
}

export const notAuthorized = (message: string) => new IdentityError('NotAuthorizedException', message);
