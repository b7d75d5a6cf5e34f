import type { IdentityUser } from './IdentityUser';

export type AuthEvent =
  | { event: 'configured' }
  | { event: 'signIn'; data: IdentityUser }
  | { event: 'signIn_failure'; data: unknown }
  | { event: 'parsingCallbackUrl'; data: { url: string } }
  | { event: 'cognitoHostedUI'; data: IdentityUser }
  /** The message is URL-encoded, as the hosted page writes it. */
  | { event: 'cognitoHostedUI_failure'; data: { message: string } };

const listeners = new Set<(event: AuthEvent) => void>();

/** The identity client's event channel. */
export const authEvents = {
  /** @returns a function that ends the subscription */
  listen(listener: (event: AuthEvent) => void): () => void {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },

  emit(event: AuthEvent): void {
    for (const listener of [...listeners]) listener(event);
  },
};
