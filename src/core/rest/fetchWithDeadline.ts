// iOS gives up on a silent server after a minute. Android never does, and would leave the spinner running.
const DEADLINE_MS = 60_000;

// `fetch` resolves with the headers, and a connection can still stall in the body.
async function fetchWhole(...request: Parameters<typeof fetch>): Promise<Response> {
  const response = await fetch(...request);
  const { status, statusText, headers } = response;
  return new Response((await response.text()) || null, { status, statusText, headers });
}

export const fetchWithDeadline: typeof fetch = async (input, init) => {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), DEADLINE_MS);
  // On Android, aborting does not reject a body that is being read.
  const deadline = new Promise<never>((_resolve, reject) =>
    controller.signal.addEventListener('abort', reject),
  );
  try {
    return await Promise.race([fetchWhole(input, { ...init, signal: controller.signal }), deadline]);
  } catch {
    // The platform's own errors carry codes that would be mistaken for a server's.
    throw new TypeError('Network request failed');
  } finally {
    clearTimeout(timer);
  }
};
