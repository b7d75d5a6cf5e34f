/** All that a text shows of a phone number. */
export const phoneEnding = (phone: string) => phone.slice(-3);

export function hideEmail(email: string): string {
  const [name = '', domain] = email.split('@');
  if (domain === undefined) return email;
  const shown = name.length > 3 ? `${name.at(0)}${'*'.repeat(name.length - 2)}${name.at(-1)}` : name;
  return `${shown}@${domain}`;
}
