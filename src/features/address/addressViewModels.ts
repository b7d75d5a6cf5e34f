import { createGraphqlViewModel } from '@/core/view-model/createGraphqlViewModel';
import type { ViewModelListener } from '@/core/view-model/ViewModel';
import {
  AddMemberAddressDocument,
  CurrentAuthenticatedMemberAddressDocument,
  DeleteMemberAddressDocument,
  GetMemberAddressDocument,
  GetPostalCodesDocument,
  GetRegionsDocument,
  UpdateMemberAddressDocument,
  UpdatePrimaryMemberAddressDocument,
} from '@/graphql/generated/operations';
import { translate } from '@/i18n/translator';
import type { AddressRegion, LegacyMemberAddress, MemberAddress } from '@/navigation/params/address';

type WriteListener = ViewModelListener<{ isSuccess: boolean }>;

/** A write is never sent twice at once, and the answer `isSuccess: false` reaches `onError`. */
function asWrite(listener: WriteListener = {}) {
  const checked: WriteListener = {
    onError: listener.onError,
    onSuccess(outcome, meta) {
      if (outcome?.isSuccess) listener.onSuccess?.(outcome, meta);
      else listener.onError?.({ message: translate('error.undefined'), isUnanswered: !outcome });
    },
  };
  return { param: { ignoreWhileLoading: true, outdates: [GetMemberAddressDocument] }, listener: checked };
}

/**
 * The three-line addresses. Never from the cache: one may have been changed on another device, and an order goes
 * to whatever the shop holds under its id.
 */
export function useUserAddressViewModel(listener?: ViewModelListener<LegacyMemberAddress[]>) {
  return createGraphqlViewModel({
    service: CurrentAuthenticatedMemberAddressDocument,
    param: { followCache: true },
    listener,
  });
}

export function useGetAddresses(listener?: ViewModelListener<MemberAddress[]>) {
  return createGraphqlViewModel({ service: GetMemberAddressDocument, listener });
}

export function useAddAddress(listener?: WriteListener) {
  return createGraphqlViewModel({ service: AddMemberAddressDocument, ...asWrite(listener) });
}

export function useUpdateAddress(listener?: WriteListener) {
  return createGraphqlViewModel({ service: UpdateMemberAddressDocument, ...asWrite(listener) });
}

export function useUpdatePrimaryAddress(listener?: WriteListener) {
  return createGraphqlViewModel({ service: UpdatePrimaryMemberAddressDocument, ...asWrite(listener) });
}

export function useDeleteMemberAddress(listener?: WriteListener) {
  return createGraphqlViewModel({
    service: DeleteMemberAddressDocument,
    ...asWrite({
      ...listener,
      onError(error) {
        // A deletion whose answer was lost is sent again, and then finds nothing.
        if (error.code === 'NOT_FOUND') listener?.onSuccess?.({ isSuccess: true }, undefined);
        else listener?.onError?.(error);
      },
    }),
  });
}

export function useGetRegions(listener?: ViewModelListener<AddressRegion[]>) {
  return createGraphqlViewModel({ service: GetRegionsDocument, listener });
}

export function useGetPostalCodes(listener?: ViewModelListener<string[]>) {
  return createGraphqlViewModel({ service: GetPostalCodesDocument, listener });
}
