import { DEFAULT_BRANCH } from './branches';
import { branchToken } from './checkout/selfRequest';
import { describeVouchers } from './checkout/vouchers';
import { DEMO_PIN } from './deposit/pin';

/** What a visitor must type besides a password. */
export const DEMO_CODES = [
  { code: DEMO_PIN, note: 'the deposit PIN' },
  ...describeVouchers().map(({ code, terms }) => ({ code, note: `voucher: ${terms}` })),
  { code: branchToken(DEFAULT_BRANCH), note: `the QR text for a self request at ${DEFAULT_BRANCH.city}` },
];
