/*
 * Reads the member's address book and returns the first entry that `isStoredAs` matches to a form.
 * The feature flag picks the query; both hooks are still set up on each render, as React requires
 * a fixed order of hooks.
 */
import { FeatureFlags } from '@/config/FeatureFlags';
import { useOperation } from '@/core/view-model/useOperation';
import {
  CurrentAuthenticatedMemberAddressDocument,
  GetMemberAddressDocument,
} from '@/graphql/generated/operations';
import { type AddressForm, isStoredAs } from './addressForm';

/** Looks for a form's address in the member's book, as the shop holds it now. */
export function useFindStored() {
  const [readPinned, pinned] = useOperation(GetMemberAddressDocument, { isOneOff: true });
  const [readLines, lines] = useOperation(CurrentAuthenticatedMemberAddressDocument, { isOneOff: true });

  async function find(form: AddressForm) {
    if (FeatureFlags.pin_point_address) {
      // A read without a result leaves both `error` and `stored` undefined.
      const { data, error } = (await readPinned()) ?? {};
      return { error, stored: data?.getMemberAddress.find((address) => isStoredAs(address, form)) };
    }
    const { data, error } = (await readLines()) ?? {};
    return {
      error,
      stored: data?.currentAuthenticatedMemberAddress.find((address) => isStoredAs(address, form)),
    };
  }
  return [find, pinned.loading || lines.loading] as const;
}
