/*
 * Checks the rules of the address form without rendering anything: splitting text into lines,
 * validating, building records, comparing the pin's postal code, and reopening dropship records.
 * The cases start from one valid `FORM` and change only what they are about, so an unexpected
 * error points to the changed field.
 */
import { type AddressForm, EMPTY_FORM, hasPinMismatch, initialForm, MANUAL_POSTAL_CODE } from './addressForm';
import { type FormErrors, type FormMode, validateAddress } from './formChecks';
import { type CheckedForm, toLegacyDropship, toPinPointDropship, toRequestBody } from './formRecords';
import { splitAddress } from './splitAddress';

const word = (length: number) => 'a'.repeat(length);

/**
 * Has to stay valid in both modes, because the cases expect no errors beyond their own. The
 * `legacyId` matters too: without it, `toLegacyDropship` would add a 0 and the reopened form would
 * differ.
 */
const FORM: CheckedForm = {
  ...EMPTY_FORM,
  receiver: 'Wulan Sari',
  telephone: '081234567890',
  text: 'Jl. Mawar 5',
  region: { id: 'rg-101', legacyId: 101, name: 'DKI Jakarta, Jakarta Pusat, Menteng' },
  chosenPostalCode: '10310',
};

/**
 * The deltas must equal `LATITUDE_DELTA` and `LONGITUDE_DELTA`: a dropship record does not store
 * them, and `pinOf` puts the constants back on reopening.
 */
const pinAt = (latitude: number, longitude: number) => ({
  address: 'Taman Cendana',
  postalCode: '10310',
  coords: { latitude, longitude, latitudeDelta: 0.004, longitudeDelta: 0.002 },
});

test.each([
  [
    'Jalan Merdeka Raya Nomor 27 Blok C RT 003 RW 005 Kelurahan Sukamaju Kecamatan Tanah Sareal Kota Bogor',
    [
      'Jalan Merdeka Raya Nomor 27 Blok C',
      'RT 003 RW 005 Kelurahan Sukamaju Kecamatan Tanah',
      'Sareal Kota Bogor',
    ],
    true,
  ],
  ['Jl. Mawar 5\nRT 01/02\nKel.  Melati', ['Jl. Mawar 5 RT 01/02\nKel. Melati', '', ''], true],
  [`${word(40)} Jl. Mawar 5`, ['', `${word(40)} Jl.`, 'Mawar 5'], true],
  [`Jl. ${word(50)} No. 5`, ['Jl. No. 5', '', ''], false],
])('splits %j', (text, [top, mid, bottom], isWhole) => {
  expect(splitAddress(text)).toEqual({ lines: { top, mid, bottom }, isWhole });
});

/**
 * Only 125 characters, under the limit of 132, yet it does not fit. The words of 30, 40 and 47
 * take one line each, and 'No.' would bring the last to 51, over its 48.
 */
const LOSES_ITS_NUMBER = `${word(30)} ${word(40)} ${word(47)} No. 5`;

test.each<[string, Partial<AddressForm>, Partial<FormMode>, FormErrors]>([
  ['"08" alone', { telephone: '08' }, {}, {}],
  ['a country code', { telephone: '62812' }, {}, { telephone: 'address.phone_number_invalid_error_message' }],
  ['a text that loses words', { text: LOSES_ITS_NUMBER }, {}, { text: 'address.top_too_long_error_message' }],
  ['the same text when it is stored whole', { text: LOSES_ITS_NUMBER }, { isPinPoint: true }, {}],
  ['a text of blanks', { text: '  ' }, {}, { text: 'address.top_error_message' }],
  [
    'the manual entry with nothing typed',
    { chosenPostalCode: MANUAL_POSTAL_CODE },
    {},
    { postalCode: 'address.postal_code_error_message' },
  ],
  [
    'a dropship order',
    { receiver: 'W*lan' },
    { isDropship: true },
    {
      receiver: 'address.receiver_full_name_invalid_error_message',
      shipperName: 'address.shipper_full_name_error_message',
      shipperPhoneNumber: 'address.shipper_phone_number__error_message',
    },
  ],
])('checks %s', (_name, changes, mode, errors) => {
  const found = validateAddress({ ...FORM, ...changes }, { isDropship: false, isPinPoint: false, ...mode });
  // `toEqual` ignores keys whose value is undefined, so the fields without an error need not be
  // listed.
  expect(found).toEqual(errors);
});

test('a pin is cut to eight decimals for the server only, and left out when it lies on zero', () => {
  const form = { ...FORM, pin: pinAt(-6.123456789012, 106) };
  expect(toRequestBody(form)).toMatchObject({
    latitude: -6.12345678,
    longitude: 106,
    mapPostalCode: '10310',
  });
  // The dropship record keeps all the decimals, unlike the request body above.
  expect(toPinPointDropship(form).latitude).toBe(-6.123456789012);
  // One zero coordinate is enough to drop the whole pin, its address included.
  expect(toRequestBody({ ...FORM, pin: pinAt(0, 106) })).not.toHaveProperty('mapAddress');
});

// The pin's code is 10310 throughout. The third row shows that the typed code is compared, not the
// label of the manual entry, and the last that nothing is reported before a code is chosen.
test.each([
  ['10310', '', false],
  ['10320', '', true],
  [MANUAL_POSTAL_CODE, '10310', false],
  ['', '', false],
])('with the code %j (typed %j) the pin mismatches: %s', (chosenPostalCode, typedPostalCode, isMismatch) => {
  expect(hasPinMismatch({ ...FORM, pin: pinAt(-6, 106), chosenPostalCode, typedPostalCode })).toBe(
    isMismatch,
  );
});

// Guards `formOf` against drifting from the two record builders. A field that one side forgets or
// renames makes the forms unequal.
test('both dropship records open again as the form that made them', () => {
  const form = { ...FORM, shipperName: 'Toko Budi', shipperPhoneNumber: '0811' };
  const pinned = { ...form, pin: pinAt(-6, 106) };
  expect(initialForm({ type: 'editdropship', dropshipAddress: toLegacyDropship(form) })).toEqual(form);
  expect(initialForm({ type: 'editdropship', dropshipAddress: toPinPointDropship(pinned) })).toEqual(pinned);
});
