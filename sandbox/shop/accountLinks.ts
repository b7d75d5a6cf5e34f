import { randomBytes, randomInt } from 'node:crypto';
import { findMemberById, type Member } from './members';
import { defineState, type Shop } from './shop';

/** The application opens account links of the web shop's own address only. */
const LINK_BASE = 'https://www.torvakstore.com/member';

const SUBJECTS = {
  account_activation: 'Aktivasi akun',
  password_recovery: 'Atur ulang password',
  update_email: 'Konfirmasi perubahan email',
  delete: 'Konfirmasi hapus akun',
};

export type LinkType = keyof typeof SUBJECTS;

interface AccountLink {
  readonly type: LinkType;
  readonly memberId: number;
  /** The address that the link was mailed to. */
  readonly email: string;
  /** The end of the link. */
  readonly linkCode: string;
  /** The six digits that an activation mail shows beside the link. */
  readonly pin: string;
}

const mailed = defineState(() => ({ open: new Map<string, AccountLink>(), sent: [] as AccountLink[] }));

const slot = (type: LinkType, memberId: number) => `${type} ${memberId}`;

/** Mails a link, which replaces the member's earlier one of that type. */
export function sendAccountLink(shop: Shop, type: LinkType, member: Member, email = member.email): void {
  const linkCode = randomBytes(12).toString('hex');
  const pin = String(randomInt(100_000, 1_000_000));
  const link = { type, memberId: member.id, email, linkCode, pin };
  mailed(shop).open.set(slot(type, member.id), link);
  mailed(shop).sent.push(link);
  shop.outbox.push({
    channel: 'email',
    to: email,
    subject: SUBJECTS[type],
    code: type === 'account_activation' ? pin : undefined,
    link: `${LINK_BASE}/${type}/${linkCode}`,
  });
}

export const countAccountLinks = (shop: Shop, type: LinkType, member: Member) =>
  mailed(shop).sent.filter((link) => link.type === type && link.memberId === member.id).length;

/** The unused link that ends in this code, with its member. */
export function findAccountLink(shop: Shop, type: LinkType, linkCode: string) {
  const link = [...mailed(shop).open.values()].find(
    (each) => each.type === type && each.linkCode === linkCode,
  );
  const member = link && findMemberById(shop, link.memberId);
  return link && member && { ...link, member };
}

export function closeAccountLink(shop: Shop, type: LinkType, member: Member): void {
  mailed(shop).open.delete(slot(type, member.id));
}

/** @returns whether the digits were those of the member's last activation mail */
export function activateMember(shop: Shop, member: Member, pin: string): boolean {
  if (mailed(shop).open.get(slot('account_activation', member.id))?.pin !== pin) return false;
  closeAccountLink(shop, 'account_activation', member);
  member.isEmailVerified = true;
  return true;
}
