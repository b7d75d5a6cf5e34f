// What phones and chats add to a text, and the shop refuses.

/**
 * "+62 857-1111-2222" becomes 085711112222, as the shop writes it. The country code waits for the digit that follows it,
 * as some type a 0 in between. Once the beginning of the text `before` has been deleted, the rest may start with 62 by
 * chance.
 */
export function toPhoneNumber(text: string, before = ''): string {
  const digits = text.replace(/\D/g, '');
  return before.endsWith(digits) ? digits : digits.replace(/^620?(?=[1-9])/, '0');
}

export const withoutBlanks = (text: string) => text.replace(/\s/g, '');

export const withStraightApostrophes = (text: string) => text.replace(/[‘’]/g, "'");
