export interface AddressLines {
  top: string;
  mid: string;
  bottom: string;
}

/** A card's text: the lines that are not empty, then the region from district to province and the postal code. */
export function addressText(lines: string[], region: { name: string } | null, postalCode: string): string {
  const regionText = region?.name.split(', ').reverse().join(', ');
  return [...lines, [regionText, postalCode].filter(Boolean).join(' - ')].filter(Boolean).join('\n');
}

export const legacyAddressText = (
  address: AddressLines & { region: { name: string } | null; postal: string },
) => addressText([address.top, address.mid, address.bottom], address.region, address.postal);
