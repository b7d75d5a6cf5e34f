import { isSilence } from './fetchWithDeadline';

const ATTEMPTS = 3;
const FIRST_PAUSE_MS = 500;

/** Whether a gateway answered because the shop behind it is away. */
export const isAway = (status: unknown) => status === 502 || status === 503 || status === 504;

// Spread out, so that an outage does not end with every phone calling at once.
const pause = (attempt: number) =>
  new Promise((resolve) => setTimeout(resolve, Math.random() * FIRST_PAUSE_MS * 2 ** attempt));

/**
 * Sends again what got no answer, up to three times in all. After a silence, another try would only keep the customer
 * waiting as long again.
 */
export async function untilAnswered<Answer>(
  send: () => Promise<Answer>,
  mayRepeat: (failure: unknown) => boolean,
): Promise<Answer> {
  for (let attempt = 1; attempt < ATTEMPTS; attempt += 1) {
    try {
      return await send();
    } catch (failure) {
      if (isSilence(failure) || !mayRepeat(failure)) throw failure;
      await pause(attempt);
      // The sender may have left meanwhile, or changed the same thing again.
      if (!mayRepeat(failure)) throw failure;
    }
  }
  return send();
}
