// iOS gives up on a silent server after a minute. Android never does, and would leave the spinner running.
const DEADLINE_MS = 60_000;

export const fetchWithDeadline: typeof fetch = async (input, init) => {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), DEADLINE_MS);
  try {
    return await fetch(input, { ...init, signal: controller.signal });
  } catch {
    // The platform's own errors carry codes that would be mistaken for a server's.
    throw new TypeError('Network request failed');
  } finally {
    clearTimeout(timer);
  }
};
