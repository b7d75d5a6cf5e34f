/*
 * Answers the GraphQL calls on a member's addresses and on regions. Reads turn the shop's records
 * into one of two shapes, and writes turn the request into the shop's own details, with the
 * records themselves kept by the shop's address functions. Whatever touches addresses passes
 * `requireMember` first, while regions and postal codes need no member. A write reports only
 * success, so a caller must read again to see its effect.
 */
import type {
  AddMemberAddressRequestInput,
  MutationAddMemberAddressArgs,
  MutationDeleteMemberAddressArgs,
  MutationUpdateMemberAddressArgs,
  MutationUpdatePrimaryMemberAddressArgs,
  QueryGetPostalCodesArgs,
  QueryGetRegionsArgs,
} from '@/graphql/generated/schema';
import type { Area } from '../http/area';
import {
  type Address,
  type AddressDetails,
  addAddress,
  addressesOf,
  changeAddress,
  deleteAddress,
  fullAddress,
  knownRegion,
} from '../shop/addresses';
import { findRegion, type Region, searchRegions } from '../shop/regions';
import { requireMember } from '../shop/tokens';

const DONE = { isSuccess: true };

/**
 * Regions carry no ids for these levels, so the names serve as ids too.
 */
const provinceOf = ({ province, city }: Region) => ({
  id: province,
  name: province,
  city: { id: city, name: city },
});

/**
 * Here `id` is the legacy id and the record's own id moves to `encodedId`, so both must come after
 * the spread. Missing lines become empty text: one line fills `top` and leaves `mid` and `bottom`
 * empty.
 */
function toLegacyAddress(address: Address) {
  const [top = '', mid = '', bottom = ''] = address.lines;
  return {
    ...address,
    id: address.legacyId,
    encodedId: address.id,
    top,
    mid,
    bottom,
    postal: address.postalCode,
    province: provinceOf(address.region),
  };
}

/**
 * Lifts the pin's fields to the top level. An address without a pin simply lacks them.
 */
const toMemberAddress = (address: Address) => ({
  ...address,
  ...address.pin,
  address: fullAddress(address),
  province: provinceOf(address.region),
});

/**
 * The whole street text becomes a single line. A pin needs both coordinates; with one missing, the
 * map address and map postal code are dropped as well.
 */
function detailsOf(input: AddMemberAddressRequestInput): AddressDetails {
  const { receiver, telephone, postalCode, isPrimary, latitude, longitude } = input;
  const place = { mapAddress: input.mapAddress ?? '', mapPostalCode: input.mapPostalCode ?? '' };
  return {
    receiver,
    telephone,
    postalCode,
    isPrimary,
    lines: [input.address],
    region: knownRegion(findRegion(String(input.regionId))),
    pin: latitude && longitude ? { latitude, longitude, ...place } : undefined,
  };
}

export const addressesArea: Area = {
  resolvers: {
    currentAuthenticatedMemberAddress: (_args, context) =>
      addressesOf(context.shop, requireMember(context)).map(toLegacyAddress),
    getMemberAddress: (_args, context) =>
      addressesOf(context.shop, requireMember(context)).map(toMemberAddress),
    getRegions: ({ keyword }: QueryGetRegionsArgs) => searchRegions(keyword ?? ''),
    getPostalCodes: ({ regionId }: QueryGetPostalCodesArgs) => findRegion(regionId)?.postalCodes ?? [],

    addMemberAddress({ requestBody }: MutationAddMemberAddressArgs, context) {
      addAddress(context.shop, requireMember(context), detailsOf(requestBody));
      return DONE;
    },
    updateMemberAddress({ id, requestBody }: MutationUpdateMemberAddressArgs, context) {
      changeAddress(context.shop, requireMember(context), id, detailsOf(requestBody));
      return DONE;
    },
    updatePrimaryMemberAddress({ id }: MutationUpdatePrimaryMemberAddressArgs, context) {
      // Passes the flag alone, unlike the full update above, which sends all details.
      changeAddress(context.shop, requireMember(context), id, { isPrimary: true });
      return DONE;
    },
    deleteMemberAddress({ id }: MutationDeleteMemberAddressArgs, context) {
      deleteAddress(context.shop, requireMember(context), id);
      return DONE;
    },
  },
};
