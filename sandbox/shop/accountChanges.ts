/*
 * Applies the rules for changing a member's account: activation, name, phone, email and password.
 * Each function checks first and changes the member last, so a refusal by ShopError leaves the
 * account as it was. Email changes and password resets rest on mailed links: requireLink accepts a
 * link that is still open, and closeAccountLink ends it once it has served.
 */
import {
  activateMember,
  closeAccountLink,
  findAccountLink,
  type LinkType,
  sendAccountLink,
} from './accountLinks';
import { checkPhone, findMemberByEmail, type Member, setPassword } from './members';
import { invalid, ShopError } from './ShopError';
import { defineState, type Shop } from './shop';

export const newsletterSubscribers = defineState(() => new Set<string>());

/** Refuses a link that is used up, replaced, or (given an `owner`) somebody else's. */
export function requireLink(shop: Shop, type: LinkType, linkCode: string, owner?: Member) {
  const link = findAccountLink(shop, type, linkCode);
  // Without an owner any member's open link passes, which a password reset needs because nobody is
  // signed in. The link carries its member along.
  if (link && (!owner || link.member === owner)) return link;
  throw new ShopError('MEMBER_INVALID_LINK', 'Link tidak valid atau sudah kedaluwarsa.');
}

export function activate(shop: Shop, member: Member, pin: string): void {
  if (member.isEmailVerified) throw new ShopError('MEMBER_ALREADY_ACTIVATED', 'Akun sudah aktif.');
  // A wrong pin leaves the open link in place, so the member can try again.
  if (!activateMember(shop, member, pin)) throw invalid('Kode verifikasi tidak sesuai.');
}

export function rename(member: Member, name: string): void {
  // Length is measured without outer spaces: " Al " counts as 2 and is refused.
  if (name.trim().length < 3) throw invalid('Nama minimal 3 karakter.');
  member.name = name.trim();
}

export function storeUnverifiedPhone(shop: Shop, member: Member, phone: string): void {
  checkPhone(shop, phone, member);
  // Must run before the new number is stored, since it compares with the old one. Saving the same
  // number keeps a verification; a different one clears it, and an unverified phone never becomes
  // verified here.
  member.isPhoneVerified &&= phone === member.phone;
  member.phone = phone;
}

function checkEmailIsFree(shop: Shop, email: string): void {
  if (findMemberByEmail(shop, email)) throw invalid('Email sudah terdaftar.');
}

export function requestEmailChange(shop: Shop, member: Member, email: string, password: string): void {
  if (password !== member.password) throw new ShopError('WRONG_PASSWORD', 'Password salah.');
  if (email === member.email) {
    throw new ShopError('MEMBER_UPDATE_EMAIL_NOT_CHANGED', 'Email baru sama dengan email saat ini.');
  }
  checkEmailIsFree(shop, email);
  // The link goes to the new address, and member.email stays as it is until confirmEmailChange. An
  // earlier open link of this type is replaced.
  sendAccountLink(shop, 'update_email', member, email);
}

export function confirmEmailChange(shop: Shop, member: Member, linkCode: string): void {
  const { email } = requireLink(shop, 'update_email', linkCode, member);
  // Checked again because another member may have taken the address between the request and the
  // confirmation.
  checkEmailIsFree(shop, email);
  closeAccountLink(shop, 'update_email', member);
  member.email = email;
}

export function resetPassword(shop: Shop, linkCode: string, password: string, repeated: string): Member {
  const { member } = requireLink(shop, 'password_recovery', linkCode);
  // Checked before the link is closed, so a mistyped repetition does not use up the link.
  if (password !== repeated) throw invalid('Konfirmasi password tidak sesuai.');
  setPassword(member, password);
  closeAccountLink(shop, 'password_recovery', member);
  return member;
}
