/*
 * Guards deposit with a PIN that is traded for short-lived tokens. A member proves the PIN, or a
 * code sent by email, and gets a token bound to that member and one intention; the action itself
 * then spends the token. Creating a PIN runs through `sendPinCode`, `tradeCodeForToken` and
 * `createPin` in that order. All of it lives in one vault per shop.
 */
import { randomInt, randomUUID } from 'node:crypto';
import type { PinStatus, PinTokenIntention } from '@/graphql/generated/schema';
import { demoMemberId, type Member } from '../members';
import { ShopError } from '../ShopError';
import { defineState, type Shop } from '../shop';

export const DEMO_PIN = '246810';

const MAX_TRIES = 5;
const CODES_PER_HOUR = 5;
/**
 * These times are in seconds, like `shop.now()`, which the ledger reads as Unix time.
 */
const HOUR = 3600;
const CODE_LIFETIME = 600;
const TOKEN_LIFETIME = 600;

const vault = defineState(() => ({
  pins: new Map([
    [demoMemberId('verified'), { digits: DEMO_PIN, triesLeft: MAX_TRIES }],
    [demoMemberId('pinBlocked'), { digits: DEMO_PIN, triesLeft: 0 }],
  ]),
  codes: new Map<number, { digits: string; expiresAt: number; triesLeft: number }>(),
  codesSentAt: new Map<number, number[]>(),
  tokens: new Map<string, { memberId: number; intention: PinTokenIntention; expiresAt: number }>(),
}));

function requirePin(shop: Shop, member: Member) {
  const pin = vault(shop).pins.get(member.id);
  if (!pin) throw new ShopError('DATA_NOT_FOUND', 'PIN deposit belum dibuat.', { status: 404 });
  return pin;
}

export const pinStatusOf = (shop: Shop, member: Member): PinStatus =>
  requirePin(shop, member).triesLeft > 0 ? 'ACTIVE' : 'BLOCKED';

function issueToken(shop: Shop, member: Member, intention: PinTokenIntention): string {
  const token = randomUUID();
  vault(shop).tokens.set(token, { memberId: member.id, intention, expiresAt: shop.now() + TOKEN_LIFETIME });
  return token;
}

export function spendPinToken(shop: Shop, member: Member, token: string, intention: PinTokenIntention): void {
  const { tokens } = vault(shop);
  const held = tokens.get(token);
  // For an unknown token `held` is undefined, so the first comparison already refuses it. A token
  // is still good in the very second it expires.
  if (held?.memberId !== member.id || held.intention !== intention || held.expiresAt < shop.now()) {
    throw new ShopError('PIN_INVALID_TOKEN', 'Token PIN tidak valid. Silakan masukkan PIN kembali.');
  }
  // Deleted only after all checks have passed: a token works once, but a try with the wrong
  // intention does not use it up.
  tokens.delete(token);
}

export function tradePinForToken(shop: Shop, member: Member, digits: string, intention: PinTokenIntention) {
  const pin = requirePin(shop, member);
  // Tested before the digits, so even the right PIN does not open a blocked one.
  if (pin.triesLeft === 0) throw new ShopError('PIN_NOT_ACTIVE_PIN_USAGE', 'PIN deposit Anda terkunci.');
  if (pin.digits !== digits) {
    // The count is lowered first and then reported: the first wrong PIN leaves 4, and the fifth
    // leaves 0 and blocks it.
    const remaining = --pin.triesLeft;
    throw new ShopError('PIN_INVALID_PIN', `PIN salah. Sisa percobaan ${remaining} kali.`, {
      context: { remaining },
    });
  }
  // Only wrong tries in a row count towards the block.
  pin.triesLeft = MAX_TRIES;
  return issueToken(shop, member, intention);
}

export function sendPinCode(shop: Shop, member: Member): void {
  const { codes, codesSentAt } = vault(shop);
  const now = shop.now();
  // A sliding hour: a code sent exactly 3600 seconds ago no longer counts.
  const recent = (codesSentAt.get(member.id) ?? []).filter((sentAt) => sentAt > now - HOUR);
  // The wait lasts until the oldest of the five drops out: if that was sent 1,000 seconds ago,
  // `retry_after` is 2,600.
  if (recent.length >= CODES_PER_HOUR) {
    throw new ShopError('TOO_MANY_REQUESTS', 'Terlalu banyak permintaan kode verifikasi.', {
      status: 429,
      context: { retry_after: Math.min(...recent) + HOUR - now },
    });
  }
  // The upper bound is exclusive, so there are always six digits and no leading zero.
  const digits = String(randomInt(100000, 1000000));
  codesSentAt.set(member.id, [...recent, now]);
  // Replaces any earlier code, which stops working, and starts with full tries.
  codes.set(member.id, { digits, expiresAt: now + CODE_LIFETIME, triesLeft: MAX_TRIES });
  shop.outbox.push({
    channel: 'email',
    to: member.email,
    subject: 'Kode verifikasi PIN deposit',
    code: digits,
  });
}

export function tradeCodeForToken(shop: Shop, member: Member, digits: string): string {
  const { codes } = vault(shop);
  const code = codes.get(member.id);
  if (!code || code.expiresAt < shop.now() || code.triesLeft === 0) {
    throw new ShopError('DATA_NOT_FOUND', 'Kode verifikasi tidak ditemukan.', { status: 404 });
  }
  if (code.digits !== digits) {
    code.triesLeft -= 1;
    throw new ShopError('PIN_INVALID_PIN_VERIFICATION_CODE', 'Kode verifikasi salah.');
  }
  codes.delete(member.id);
  return issueToken(shop, member, 'PIN_CREATE');
}

/** A refused PIN leaves the token good for another try. */
export function createPin(shop: Shop, member: Member, digits: string, token: string): void {
  if (!/^\d{6}$/.test(digits)) throw new ShopError('PIN_INVALID_FORMAT', 'PIN harus terdiri dari 6 angka.');
  spendPinToken(shop, member, token, 'PIN_CREATE');
  // Overwrites the old PIN with full tries, which also lifts a block.
  vault(shop).pins.set(member.id, { digits, triesLeft: MAX_TRIES });
}
