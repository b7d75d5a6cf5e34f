import { ErrorCodeLocalType } from '@/core/errors/errorCodes';
import { store } from '@/core/store/storeHandle';
import { LoginSelectors } from './login';

/** Takes the place of an outcome whose sender has left. It has no text, and raises no alert. */
export const MEMBER_CHANGED = { code: ErrorCodeLocalType.MemberChanged };

/**
 * Gives a test of whether the member who is signed in now has since begun to sign out, or the guest has
 * signed in. Whatever arrives for them afterwards must be dropped, and nothing of theirs sent again.
 */
export function watchSession(): () => boolean {
  const before = store.getState();
  if (!LoginSelectors.isSignedIn(before)) return () => LoginSelectors.isSignedIn(store.getState());
  // The slice is a new record after every sign-out, and changes at no other time.
  const { cognitoSignOut } = before;
  return () => store.getState().cognitoSignOut !== cognitoSignOut;
}

/** Ends as the work does, unless the member has changed by then. */
export function forSameMember<Result>(work: (hasEnded: () => boolean) => Promise<Result>): Promise<Result> {
  const hasEnded = watchSession();
  return work(hasEnded).finally(() => {
    if (hasEnded()) throw MEMBER_CHANGED;
  });
}

/** Callers that arrive while the work runs share its outcome, if it runs for the same member. */
export function sharedByMember<Argument, Result>(
  work: (argument: Argument, hasEnded: () => boolean) => Promise<Result>,
) {
  let pending: { outcome: Promise<Result>; hasEnded: () => boolean } | undefined;

  return (argument: Argument): Promise<Result> => {
    if (pending && !pending.hasEnded()) return pending.outcome;
    const outcome = forSameMember((hasEnded) => work(argument, hasEnded)).finally(() => {
      if (pending?.outcome === outcome) pending = undefined;
    });
    pending = { outcome, hasEnded: watchSession() };
    return outcome;
  };
}
