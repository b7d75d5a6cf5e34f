import type {
  CurrentAuthenticatedMemberAddressQuery,
  GetMemberAddressQuery,
} from '@/graphql/generated/operations';
import type { Region } from '@/platform/MapView';
import type { Coordinates } from '@/platform/types';

/** Three lines, read by GraphQL and written by REST. Writes take `id`; keys and checkout take `encodedId`. */
export type LegacyMemberAddress =
  CurrentAuthenticatedMemberAddressQuery['currentAuthenticatedMemberAddress'][number];

/** One text and perhaps a pin, which a non-empty `mapAddress` marks. */
export type MemberAddress = GetMemberAddressQuery['getMemberAddress'][number];

/** One of the member's address book, which an order names by its key. */
export type SavedAddress = LegacyMemberAddress | MemberAddress;

export interface AddressRegion {
  /** The GraphQL id. */
  id: string;
  /** The REST id, which only three-line addresses have. */
  legacyId?: number;
  name: string;
}

interface DropshipParties {
  telephone: string;
  shipperName: string;
  shipperPhoneNumber: string;
}

export interface LegacyDropshipAddress extends DropshipParties {
  recipientName: string;
  top: string;
  mid: string;
  bottom: string;
  region: Required<AddressRegion>;
  postal: string;
}

export interface PinPointDropshipAddress extends DropshipParties, Partial<Coordinates> {
  receiver: string;
  address: string;
  region: AddressRegion;
  postalCode: string;
  mapAddress: string;
  mapPostalCode: string;
}

/** Recipient and sender of one order; never stored. `recipientName` tells the two shapes apart. */
export type DropshipAddress = LegacyDropshipAddress | PinPointDropshipAddress;

export interface PinPointResult {
  address: string;
  coords: Region;
  postalCode: string;
}

/** A search result as it arrived: from REST, where `id` is the legacy number, or from GraphQL. */
export type FoundRegion = { id: number; encoded_id: string; name: string } | { id: string; name: string };

export type AddressFormType = 'add' | 'edit' | 'dropship' | 'editdropship';

export type AddressRoutes = {
  AddressScreen: {
    type: AddressFormType;
    address?: SavedAddress;
    primary?: boolean;
    /** Runs when the member confirms the success dialog of "add" or "edit". */
    onSuccess?: () => void;
    dropshipAddress?: DropshipAddress;
    onAddDropshipAddress?: (address: DropshipAddress) => void;
  };
  SettingAddressScreen: undefined;
  SelectAddressScreen:
    | {
        /** An `encodedId`. */
        addressId?: string;
        onChooseAddress?: (address: LegacyMemberAddress) => void;
      }
    | undefined;
  SearchRegionScreen: { onAddSelectedRegion?: (region: FoundRegion) => void } | undefined;
  SelectPostalCodeScreen:
    | {
        data?: readonly string[];
        /** More entries are on their way. */
        isLoading?: boolean;
        activeValue?: string;
        onAddSelectedPostalCode?: (entry: string) => void;
      }
    | undefined;
  PinPointAddressScreen: {
    onSavePinPointAddress: (pin: PinPointResult) => void;
    coords?: Coordinates;
    /** When not empty, the pin must lie in it. */
    postalCode?: string;
    /** Places the map when the device's position may not be read. */
    searchPlace?: string;
  };
};
