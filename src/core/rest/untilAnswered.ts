import { isLate, pause } from '@/platform/clock';
import { isSilence } from './fetchWithDeadline';

const ATTEMPTS = 3;
const FIRST_PAUSE_MS = 500;

/** Whether a gateway answered because the shop behind it is away. */
export const isAway = (status: unknown) => status === 502 || status === 503 || status === 504;

/**
 * Sends again what got no answer, up to three times in all. After a silence, another try would only keep the customer
 * waiting as long again. A write that was lost as the customer left the app fails on their return, perhaps hours later,
 * and would then undo what another phone has changed since.
 */
export async function untilAnswered<Answer>(
  send: () => Promise<Answer>,
  mayRepeat: (failure: unknown) => boolean,
  isRead = false,
): Promise<Answer> {
  const startedAt = Date.now();
  const isWanted = (failure: unknown) => mayRepeat(failure) && (isRead || !isLate(startedAt));

  for (let attempt = 1; attempt < ATTEMPTS; attempt += 1) {
    try {
      return await send();
    } catch (failure) {
      if (isSilence(failure) || !isWanted(failure)) throw failure;
      // Spread out, so that an outage does not end with every phone calling at once.
      const ms = Math.random() * FIRST_PAUSE_MS * 2 ** attempt;
      // A read has time until the customer's return, when the connection may be better.
      await (isRead ? new Promise((resolve) => setTimeout(resolve, ms)) : pause(ms));
      // The sender may have left meanwhile, or changed the same thing again.
      if (!isWanted(failure)) throw failure;
    }
  }
  return send();
}
