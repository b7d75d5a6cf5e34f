/*
 * Sends one-time codes and checks them before a member's phone number is changed. sendCode records
 * a code and puts its message in the shop's outbox, checkCode marks the latest one as checked, and
 * storeVerifiedPhone requires that mark. Old records stay in the list because the request limit
 * counts them.
 */
import { randomInt } from 'node:crypto';
import { checkPhone, type Member } from './members';
import { ShopError } from './ShopError';
import { defineState, type Shop } from './shop';

export const OTP_LIMITS = { maxRequest: 3, requestInterval: 60, requestPenaltyTime: 3600 };

const MAX_WRONG_TRIES = 5;

interface SentCode {
  readonly memberId: number;
  /** A phone number or an e-mail address. */
  readonly to: string;
  readonly code: string;
  readonly sentAt: number;
  wrongTries: number;
  /**
   * Becomes checked when the right code is entered, and spent once a phone number has been stored.
   */
  status: 'open' | 'checked' | 'spent';
}

const sentCodes = defineState((): SentCode[] => []);

const codesSentTo = (shop: Shop, member: Member, to: string) =>
  sentCodes(shop).filter((sent) => sent.memberId === member.id && sent.to === to);

/** A new code replaces the earlier ones to that address. */
const lastCode = (shop: Shop, member: Member, to: string) => codesSentTo(shop, member, to).at(-1);

const tooManyRequests = (message: string) => new ShopError('TOO_MANY_REQUESTS', message, { status: 429 });

export function sendCode(shop: Shop, member: Member, channel: 'email' | 'whatsapp', to: string): void {
  // Passing the member as owner lets them verify the number they already have, while another
  // member's number is refused.
  if (channel === 'whatsapp') checkPhone(shop, to, member);
  const since = shop.now() - OTP_LIMITS.requestPenaltyTime;
  // Counts codes of any status within a sliding window, so using a code does not free a request.
  // The fourth within 3600 seconds is refused.
  if (codesSentTo(shop, member, to).filter(({ sentAt }) => sentAt > since).length >= OTP_LIMITS.maxRequest) {
    throw tooManyRequests('Batas kirim kode telah tercapai. Silakan coba lagi nanti.');
  }
  // The upper bound is exclusive, so codes run from 100000 to 999999 and have six digits without
  // padding.
  const code = String(randomInt(100_000, 1_000_000));
  sentCodes(shop).push({ memberId: member.id, to, code, sentAt: shop.now(), wrongTries: 0, status: 'open' });
  shop.outbox.push({ channel, to, subject: 'Kode verifikasi', code });
}

/** @returns whether it is the last code sent to that address */
export function checkCode(shop: Shop, member: Member, to: string, code: string): boolean {
  const sent = lastCode(shop, member, to);
  if (!sent || sent.status === 'spent') {
    throw new ShopError('OTP_EXPIRED', 'Kode sudah tidak berlaku. Silakan minta kode baru.');
  }
  // Tested before the comparison, so after five wrong entries even the right code is refused until
  // a new one is sent.
  if (sent.wrongTries >= MAX_WRONG_TRIES)
    throw tooManyRequests('Terlalu banyak percobaan. Silakan minta kode baru.');
  if (sent.code === code) sent.status = 'checked';
  else sent.wrongTries += 1;
  return sent.code === code;
}

/** A verified number is replaced only after a code to it, or to the member's e-mail, has been checked too. */
export function storeVerifiedPhone(shop: Shop, member: Member, phone: string, code: string): void {
  checkPhone(shop, phone, member);
  // Looks at the latest code only, so requesting another one cancels an earlier check.
  const isChecked = (to: string) => lastCode(shop, member, to)?.status === 'checked';
  if (!isChecked(phone) || lastCode(shop, member, phone)?.code !== code) {
    throw new ShopError('OTP_INVALID', 'Kode OTP tidak sesuai.');
  }
  if (member.isPhoneVerified && !isChecked(member.phone) && !isChecked(member.email)) {
    throw new ShopError('OTP_ACCOUNT_NOT_PROVEN', 'Verifikasi nomor HP lama terlebih dahulu.', {
      status: 403,
    });
  }
  // Spends the member's codes to every address, e-mail included, so one proof cannot serve a
  // second change of number.
  for (const sent of sentCodes(shop)) if (sent.memberId === member.id) sent.status = 'spent';
  member.phone = phone;
  member.isPhoneVerified = true;
}
