export interface CodBand {
  fee: number;
  /** What the fee may come to, where it depends on the vehicle. */
  range?: { min: number; max: number };
  weight: { min: number; max: number };
}

export const COD_BANDS: readonly CodBand[] = [
  { fee: 20_000, weight: { min: 0.1, max: 5 } },
  { fee: 35_000, weight: { min: 5.1, max: 12 } },
  { fee: 55_000, weight: { min: 12.1, max: 22 } },
  { fee: 95_000, weight: { min: 22.1, max: 50 } },
  { fee: 135_000, range: { min: 135_000, max: 175_000 }, weight: { min: 50.1, max: 150 } },
];

/** A weight equal to a band's maximum belongs to the next band. */
export const codBandOf = (weightKg: number) => COD_BANDS.find(({ weight }) => weight.max > weightKg);
