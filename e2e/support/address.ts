/*
 * Fills in the address form, with sample details wherever a test gives none of its own.
 */
import type { App } from './App';

const SAMPLE = {
  receiver: 'Wulan Sari',
  phone: '081234567890',
  region: 'DKI Jakarta, Jakarta Selatan, Tebet',
  postalCode: '12810',
  text: 'Jl. Tebet Raya No. 5',
};

/** Fills in the receiver's card of the open address form. */
export async function fillAddress(app: App, details: Partial<typeof SAMPLE> = {}): Promise<void> {
  const { receiver, phone, region, postalCode, text } = { ...SAMPLE, ...details };
  await app.byLabel('Nama Penerima').fill(receiver);
  await app.byLabel('Nomor Telepon Penerima').fill(phone);
  await app.byId('btnRegion').click();
  // The search takes just the last part of the region, "Tebet" for the sample, and the whole text
  // then picks the row among the results.
  await app.byId('inputSearchRegion').fill(region.split(', ').at(-1) ?? region);
  await app.byRole('button', { name: region }).first().click();
  await app.byId('btnPostalCode').click();
  await app.byText(postalCode).click();
  await app.byId('inputAddress').fill(text);
}
