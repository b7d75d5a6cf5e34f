import { store } from '@/core/store/storeHandle';

/**
 * Gives a test of whether the member who is signed in now has since begun to sign out.
 * Whatever arrives for that member afterwards must be dropped, or it would sign them in again.
 */
export function watchSession(): () => boolean {
  // The slice is a new record after every sign-out, and changes at no other time.
  const { cognitoSignOut } = store.getState();
  return () => store.getState().cognitoSignOut !== cognitoSignOut;
}
