export interface ProductFacts {
  weight?: { value?: number | null; unit?: string | null } | null;
  warranty?: string | null;
  warrantyInfo?: string | null;
  volume?: (Record<'length' | 'width' | 'height', number | null> & { unit: string }) | null;
}

function warrantyText({ warranty, warrantyInfo }: ProductFacts) {
  if (!warranty || warranty === 'No Warranty') return 'Tidak Ada';
  return warrantyInfo ? `${warranty} (${warrantyInfo})` : warranty;
}

export function productFactTexts(facts: ProductFacts) {
  const { weight, volume } = facts;
  return {
    warranty: warrantyText(facts),
    weight: weight?.value ? `${weight.value}${weight.unit ?? ''}` : '-',
    dimensions: volume
      ? [volume.length, volume.width, volume.height]
          .map((side) => (side === null ? '-' : `${side}${volume.unit}`))
          .join(' x ')
      : '-',
  };
}
