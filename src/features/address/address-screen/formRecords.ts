/*
 * Turns a checked form into the records that leave the screen: a REST body, a GraphQL input, and
 * two kinds of dropship address. The legacy ones cut the text into three lines with `splitAddress`
 * and identify the region by its `legacyId`, while the others keep the text whole and carry the
 * pin. The code to send comes from `postalCodeOf`, so the label of the manual entry stays out of
 * the records.
 */
import type { AddMemberAddressRequestInput } from '@/graphql/generated/schema';
import type {
  AddressRegion,
  LegacyDropshipAddress,
  PinPointDropshipAddress,
} from '@/navigation/params/address';
import type { AddressBody } from '@/state/member/address';
import { type AddressForm, postalCodeOf } from './addressForm';
import { splitAddress } from './splitAddress';

/** A form that has passed its checks. */
export interface CheckedForm extends AddressForm {
  /**
   * Narrows the optional region of the form, so the functions below can read it without a test.
   */
  region: AddressRegion;
}

const legacyIdOf = (region: AddressRegion) => region.legacyId ?? 0;

/**
 * A latitude or longitude of 0 counts as no position, since `pinOf` fills missing coordinates with
 * 0.
 */
const placedPin = ({ pin }: AddressForm) => (pin?.coords.latitude && pin.coords.longitude ? pin : undefined);

/** Cut, not rounded, to eight decimals. */
const cutDegrees = (degrees: number) => Number(String(degrees).replace(/(\.\d{8})\d+$/, '$1'));

export const toRestBody = (form: CheckedForm): AddressBody => ({
  region_id: legacyIdOf(form.region),
  address: splitAddress(form.text).lines,
  full_name: form.receiver,
  phone: form.telephone,
  postal_code: postalCodeOf(form),
  primary: form.isPrimary,
});

export function toRequestBody(form: CheckedForm): AddMemberAddressRequestInput {
  // Without a placed pin all four map fields are left out, not sent empty.
  const pin = placedPin(form);
  return {
    address: form.text,
    isPrimary: form.isPrimary,
    receiver: form.receiver,
    telephone: form.telephone,
    postalCode: postalCodeOf(form),
    regionId: form.region.id,
    ...(pin && {
      latitude: cutDegrees(pin.coords.latitude),
      longitude: cutDegrees(pin.coords.longitude),
      mapAddress: pin.address,
      mapPostalCode: pin.postalCode,
    }),
  };
}

const partiesOf = ({ telephone, shipperName, shipperPhoneNumber }: AddressForm) => ({
  telephone,
  shipperName,
  shipperPhoneNumber,
});

export const toLegacyDropship = (form: CheckedForm): LegacyDropshipAddress => ({
  ...partiesOf(form),
  ...splitAddress(form.text).lines,
  recipientName: form.receiver,
  region: { ...form.region, legacyId: legacyIdOf(form.region) },
  postal: postalCodeOf(form),
});

/**
 * Differs from `toRequestBody` in two ways: the coordinates stay uncut, and the map address and
 * code are kept even when the position is dropped. An empty `mapAddress` reads back as no pin in
 * `pinOf`.
 */
export function toPinPointDropship(form: CheckedForm): PinPointDropshipAddress {
  const coords = placedPin(form)?.coords;
  return {
    ...partiesOf(form),
    ...(coords && { latitude: coords.latitude, longitude: coords.longitude }),
    receiver: form.receiver,
    address: form.text,
    region: form.region,
    postalCode: postalCodeOf(form),
    mapAddress: form.pin?.address ?? '',
    mapPostalCode: form.pin?.postalCode ?? '',
  };
}
