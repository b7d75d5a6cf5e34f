export interface Result {
  label: string;
  measured: string;
  budget: string;
  /** Absent when there was nothing to measure, or there is no budget. */
  isMet?: boolean;
  detail?: string;
}

export function showResult({ label, measured, budget, isMet, detail }: Result): string {
  const verdict = isMet === undefined ? '-' : isMet ? 'ok' : 'MISSED';
  const line = `  ${verdict.padEnd(7)}${label.padEnd(37)}${measured.padEnd(13)}budget: ${budget}`;
  return detail ? `${line}\n${' '.repeat(11)}${detail}` : line;
}

/** By nearest rank, so that it is always a value that was measured. */
export function percentile(values: readonly number[], rank: number): number {
  return values.toSorted((a, b) => a - b)[Math.ceil((values.length * rank) / 100) - 1] ?? Number.NaN;
}

const median = (values: readonly number[]) => percentile(values, 50);

export const medianOf = <Run>(runs: readonly Run[], read: (run: Run) => number) => median(runs.map(read));

export const spreadOf = (times: readonly number[]) =>
  `median ${Math.round(median(times))} ms, ${Math.round(Math.min(...times))} to ${Math.round(Math.max(...times))}`;

/** For timings, which would disturb each other. */
export async function inTurn<Run>(count: number, run: () => Promise<Run>): Promise<Run[]> {
  const runs: Run[] = [];
  while (runs.length < count) runs.push(await run());
  return runs;
}

/** For counts. */
export const sideBySide = <Run>(run: () => Promise<Run>) => Promise.all([run(), run(), run()]);
