import { randomUUID } from 'node:crypto';
import { ShopError } from './ShopError';
import { defineState, type Shop } from './shop';

/** One record behind the identity service, the REST profile and the GraphQL member. */
export interface Member {
  /** REST's `uid`; GraphQL's `id` is its text. */
  readonly id: number;
  /** Set on demo members, for the areas that seed addresses, orders or deposit for them. */
  readonly key?: MemberKey;
  /** The identity service's user name. */
  readonly username: string;
  name: string;
  email: string;
  password: string;
  /** Empty when the member has given none. */
  phone: string;
  isEmailVerified: boolean;
  isPhoneVerified: boolean;
  memberType: 'RETAIL_ONLINE' | 'DEALER' | 'PARTNER';
  /** An absolute address, or empty. */
  photoUrl: string;
  pushNotif: boolean;
  /** Left out of the profile when undefined. */
  addressLimit: number | undefined;
  /** The push tokens of the member's phones. */
  deviceIds: string[];
  wrongPasswords: number;
  /** A linked account has an identity of its own, which must be traded for the member's. */
  social?: { email: string; isLinked: boolean };
}

export const MAX_WRONG_PASSWORDS = 5;

type Traits = Partial<Omit<Member, 'id' | 'key' | 'username'>>;

const demo = <Key extends string>(key: Key, name: string, note: string, traits: Traits = {}) => ({
  key,
  name,
  email: `${name.toLowerCase().replace(/ .*/, '')}@example.com`,
  password: 'belanja123',
  note,
  traits,
});

export const DEMO_MEMBERS = [
  demo('verified', 'Budi Santoso', 'a regular: two addresses, orders, deposit and an active PIN'),
  demo('newcomer', 'Nadia Putri', 'verified, with no address, order, deposit or PIN', {
    addressLimit: undefined,
  }),
  demo('unverified', 'Sari Wulandari', 'has not activated the account', {
    isEmailVerified: false,
    isPhoneVerified: false,
  }),
  demo('noPhone', 'Agus Pratama', 'has no phone number', { phone: '', isPhoneVerified: false }),
  demo('unverifiedPhone', 'Dewi Lestari', 'has not verified the phone number', { isPhoneVerified: false }),
  demo('locked', 'Joko Susilo', 'locked out after too many wrong passwords', {
    wrongPasswords: MAX_WRONG_PASSWORDS,
  }),
  demo('social', 'Maya Anggraini', 'signs in with a social account', {
    social: { email: 'maya@example.com', isLinked: false },
  }),
  demo('linked', 'Rizky Hidayat', 'has a social account linked to the e-mail account', {
    social: { email: 'rizky.hidayat@example.net', isLinked: true },
  }),
  demo('dealer', 'Hendra Wijaya', 'pays dealer prices; the address book is full', {
    memberType: 'DEALER',
    addressLimit: 3,
  }),
  demo('pinBlocked', 'Lina Marlina', 'has deposit, but the PIN is blocked'),
];

export type MemberKey =
  | 'verified'
  | 'newcomer'
  | 'unverified'
  | 'noPhone'
  | 'unverifiedPhone'
  | 'locked'
  | 'social'
  | 'linked'
  | 'dealer'
  | 'pinBlocked';

const FIRST_ID = 1001;

type Details = Pick<Member, 'name' | 'email' | 'password' | 'phone'>;

const newMember = (id: number, details: Details): Member => ({
  ...details,
  id,
  username: randomUUID(),
  isEmailVerified: false,
  isPhoneVerified: false,
  memberType: 'RETAIL_ONLINE',
  photoUrl: '',
  pushNotif: true,
  addressLimit: 5,
  deviceIds: [],
  wrongPasswords: 0,
});

const registry = defineState(() => ({
  nextId: FIRST_ID + DEMO_MEMBERS.length,
  members: DEMO_MEMBERS.map(({ key, name, email, password, traits }, index): Member => {
    const id = FIRST_ID + index;
    return {
      ...newMember(id, { name, email, password, phone: `08120000${id}` }),
      key,
      isEmailVerified: true,
      isPhoneVerified: true,
      ...structuredClone(traits),
    };
  }),
}));

export const allMembers = (shop: Shop): readonly Member[] => registry(shop).members;

export const findMemberById = (shop: Shop, id: number) => allMembers(shop).find((member) => member.id === id);

export const findMemberByEmail = (shop: Shop, email: string) =>
  allMembers(shop).find((member) => member.email === email);

/** A demo member's id, which areas can seed with even after that member was deleted. */
export const demoMemberId = (key: MemberKey) => FIRST_ID + DEMO_MEMBERS.findIndex((each) => each.key === key);

export function demoMember(shop: Shop, key: MemberKey): Member {
  const member = findMemberById(shop, demoMemberId(key));
  if (!member) throw new Error(`The demo member "${key}" was deleted`);
  return member;
}

const invalid = (field: string, message: string) =>
  new ShopError('LEGACY_VALIDATION', message, { status: 422, context: { field } });

function checkPassword(password: string): void {
  if (password.length < 6) throw invalid('PASSWORD', 'Password minimal 6 karakter.');
}

/** Refuses a malformed number, and one that belongs to anybody but `owner`. */
export function checkPhone(shop: Shop, phone: string, owner?: Member): void {
  if (!/^08\d{8,11}$/.test(phone)) throw invalid('PHONE', 'Nomor HP tidak valid.');
  if (allMembers(shop).some((member) => member !== owner && member.phone === phone)) {
    throw invalid('PHONE', 'Nomor HP sudah terdaftar.');
  }
}

export function registerMember(shop: Shop, details: Details): Member {
  if (findMemberByEmail(shop, details.email)) {
    throw new ShopError('MEMBER_EMAIL_TAKEN', 'Email sudah terdaftar.', { status: 409 });
  }
  if (!details.name.trim()) throw invalid('NAME', 'Nama lengkap harus diisi.');
  if (!/^\S+@\S+\.\S+$/.test(details.email)) throw invalid('EMAIL', 'Email tidak valid.');
  checkPassword(details.password);
  checkPhone(shop, details.phone);

  const member = newMember(registry(shop).nextId++, details);
  registry(shop).members.push(member);
  return member;
}

export function setPassword(member: Member, password: string): void {
  checkPassword(password);
  member.password = password;
  member.wrongPasswords = 0;
}

/** The member's tokens stop working with it. */
export function deleteMember(shop: Shop, member: Member): void {
  registry(shop).members = allMembers(shop).filter((other) => other !== member);
}

/** The member as the legacy REST API writes it. */
export const toRestUser = (member: Member) => ({
  uid: member.id,
  full_name: member.name,
  email: member.email,
  phone_number: member.phone,
  push_notif: member.pushNotif,
  is_verified: member.isEmailVerified,
  is_phone_verified: member.isPhoneVerified,
  uriPhoto: member.photoUrl,
});
