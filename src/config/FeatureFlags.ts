import { launchOptions } from '@/platform/launchOptions';

const shipped = {
  checkout_payment: true,
  pdp_warranty_and_volume: true,
  deposit: true,
  deposit_payment: true,
  deposit_confirm: true,
  set_pin_deposit: true,
  onboarding: true,
  pdp_improvements: true,
  variant_pdp: true,
  checkout_finish_cod: true,
  announcement_n_email_verification: true,
  plp_coming_soon: true,
  plp_filter: true,
  revamp_checkout: true,
  regional_price: true,
  pin_point_address: false,
  checkout_voucher: true,
  pickup_code_qr: true,
  home_new: true,
  verify_phone_number: true,
  watchlist: true,
  plp: true,
  plp_page_banner: true,
};

/** Fixed on a phone. The virtual device can override them, and so can `jest.replaceProperty`. */
export const FeatureFlags: Readonly<typeof shipped> = { ...shipped, ...launchOptions.flagOverrides };
