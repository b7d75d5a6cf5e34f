import { launchOptions } from '@/platform/launchOptions';

const shipped = {
  deposit_payment: true,
  set_pin_deposit: true,
  announcement_n_email_verification: true,
  plp_coming_soon: true,
  regional_price: true,
  pin_point_address: false,
  checkout_voucher: true,
  pickup_code_qr: true,
  home_new: true,
  verify_phone_number: true,
  watchlist: true,
  plp: true,
  plp_page_banner: true,

  // Nothing reads these: switching one off changes nothing.
  checkout_payment: true,
  deposit: true,
  pdp_warranty_and_volume: true,
  deposit_confirm: true,
  onboarding: true,
  pdp_improvements: true,
  variant_pdp: true,
  checkout_finish_cod: true,
  plp_filter: true,
  revamp_checkout: true,
};

/** Fixed on a phone. The virtual device can override them, and so can `jest.replaceProperty`. */
export const FeatureFlags: Readonly<typeof shipped> = { ...shipped, ...launchOptions.flagOverrides };
