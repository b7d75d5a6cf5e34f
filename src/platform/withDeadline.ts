/** For SDK calls that have no time-out of their own. The work itself is not cancelled. */
export function withDeadline<Result>(work: Promise<Result>, ms: number): Promise<Result> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('The request timed out')), ms);
    work.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
