/*
 * Holds the one form shape that member and dropship addresses are edited in, and turns stored
 * records of either kind into it. `initialForm` picks the starting values by route type and reads
 * existing records through `formOf`, which `isStoredAs` also uses to compare a stored address with
 * a form. Code that needs the postal code has to ask `postalCodeOf`, because the form keeps a
 * chosen and a typed one.
 */
import { toPhoneNumber, withStraightApostrophes } from '@/components/inputs/typedText';
import { LATITUDE_DELTA, LONGITUDE_DELTA } from '@/config/constants';
import type { LoginUser } from '@/core/session/LoginPayload';
import type {
  AddressFormType,
  AddressRegion,
  AddressRoutes,
  DropshipAddress,
  FoundRegion,
  LegacyMemberAddress,
  MemberAddress,
  PinPointDropshipAddress,
  PinPointResult,
} from '@/navigation/params/address';

/** The last entry of every postal-code list. It opens a field to type into, and is never sent. */
export const MANUAL_POSTAL_CODE = 'Tambah Kode Pos';

export interface AddressForm {
  receiver: string;
  telephone: string;
  text: string;
  region?: AddressRegion;
  /**
   * An entry of the postal-code list, which may be `MANUAL_POSTAL_CODE` itself; only then does
   * `typedPostalCode` count.
   */
  chosenPostalCode: string;
  typedPostalCode: string;
  isPrimary: boolean;
  pin?: PinPointResult;
  shipperName: string;
  shipperPhoneNumber: string;
}

export const EMPTY_FORM: AddressForm = {
  receiver: '',
  telephone: '',
  text: '',
  chosenPostalCode: '',
  typedPostalCode: '',
  isPrimary: false,
  shipperName: '',
  shipperPhoneNumber: '',
};

export const isDropship = (type: AddressFormType) => type === 'dropship' || type === 'editdropship';

export const isManualPostalCode = (form: AddressForm) => form.chosenPostalCode === MANUAL_POSTAL_CODE;

export const postalCodeOf = (form: AddressForm) =>
  isManualPostalCode(form) ? form.typedPostalCode : form.chosenPostalCode;

/**
 * Silent unless a code is chosen and the pin has both an address and a code. With a pin at 10310,
 * a chosen 10320 mismatches, and so does the manual entry until 10310 is typed.
 */
export const hasPinMismatch = (form: AddressForm) =>
  Boolean(form.chosenPostalCode && form.pin?.address && form.pin.postalCode) &&
  form.pin?.postalCode !== postalCodeOf(form);

/**
 * A found region with an `encoded_id` uses that as its `id` and moves its own `id` to `legacyId`.
 * Others already have the form's shape and pass through as they are.
 */
export const toAddressRegion = (found: FoundRegion): AddressRegion =>
  'encoded_id' in found ? { id: found.encoded_id, legacyId: found.id, name: found.name } : found;

/**
 * The map address decides whether there is a pin at all. Missing coordinates become 0, which
 * `placedPin` later treats as no position.
 */
function pinOf(source: MemberAddress | PinPointDropshipAddress): PinPointResult | undefined {
  if (!source.mapAddress) return undefined;
  return {
    address: source.mapAddress,
    postalCode: source.mapPostalCode ?? '',
    coords: {
      latitude: source.latitude ?? 0,
      longitude: source.longitude ?? 0,
      latitudeDelta: LATITUDE_DELTA,
      longitudeDelta: LONGITUDE_DELTA,
    },
  };
}

function formOf(source: LegacyMemberAddress | MemberAddress | DropshipAddress): AddressForm {
  // Records with `top` keep the text in three lines, and the trim removes the blanks that empty
  // lines leave: 'Jl. Mawar 5', '', '' gives 'Jl. Mawar 5'. A code that was once typed comes back
  // as a chosen one.
  const place =
    'top' in source
      ? { text: [source.top, source.mid, source.bottom].join(' ').trim(), chosenPostalCode: source.postal }
      : { text: source.address, chosenPostalCode: source.postalCode, pin: pinOf(source) };
  return {
    ...EMPTY_FORM,
    ...place,
    receiver: 'recipientName' in source ? source.recipientName : source.receiver,
    telephone: toPhoneNumber(source.telephone),
    region: source.region ?? undefined,
    ...('shipperName' in source
      ? { shipperName: source.shipperName, shipperPhoneNumber: toPhoneNumber(source.shipperPhoneNumber) }
      : { isPrimary: source.isPrimary }),
  };
}

const wordsOf = (text: string) => text.split(/\s+/).filter(Boolean).join(' ');

/** Whether an address of the member's book came from this form. The shop may have changed the blanks. */
export function isStoredAs(address: LegacyMemberAddress | MemberAddress, form: AddressForm): boolean {
  // Blanks and line breaks shrink to single blanks before the join, so '\n' can only stand between
  // two values. The primary flag and the pin are not compared.
  const key = (each: AddressForm) =>
    [each.receiver, each.telephone, each.text, each.region?.id ?? '', postalCodeOf(each)]
      .map(wordsOf)
      .join('\n');
  return key(formOf(address)) === key(form);
}

export function initialForm(params: AddressRoutes['AddressScreen'], user?: LoginUser): AddressForm {
  switch (params.type) {
    case 'edit':
      return params.address ? formOf(params.address) : EMPTY_FORM;
    case 'editdropship':
      return params.dropshipAddress ? formOf(params.dropshipAddress) : EMPTY_FORM;
    case 'dropship':
      return {
        ...EMPTY_FORM,
        shipperName: withStraightApostrophes(user?.full_name ?? ''),
        shipperPhoneNumber: toPhoneNumber(user?.phone_number ?? ''),
      };
    default:
      return { ...EMPTY_FORM, isPrimary: params.primary ?? false };
  }
}
