class ServerSilent extends TypeError {}

/** Whether the server has not answered in time. */
export const isSilence = (failure: unknown) => failure instanceof ServerSilent;

// `fetch` resolves with the headers, and a connection can still stall in the body.
async function fetchWhole(...request: Parameters<typeof fetch>): Promise<Response> {
  const response = await fetch(...request);
  const { status, statusText, headers } = response;
  return new Response((await response.text()) || null, { status, statusText, headers });
}

const fetchWithDeadline =
  (deadline: number): typeof fetch =>
  async (input, init) => {
    const controller = new AbortController();
    const startedAt = Date.now();
    const timer = setTimeout(() => controller.abort(), deadline);
    // On Android, aborting does not reject a body that is being read.
    const silence = new Promise<never>((_resolve, reject) =>
      controller.signal.addEventListener('abort', reject),
    );
    try {
      return await Promise.race([fetchWhole(input, { ...init, signal: controller.signal }), silence]);
    } catch {
      // The timer stands still while the customer is in another app. Overdue, it says nothing about the server.
      const isSilent = controller.signal.aborted && Date.now() - startedAt < deadline + 1000;
      const Failure = isSilent ? ServerSilent : TypeError;
      // The platform's own errors carry codes that would be mistaken for a server's.
      throw new Failure('Network request failed');
    } finally {
      clearTimeout(timer);
    }
  };

/** What only reads can be asked for again at any time. */
export const fetchRead = fetchWithDeadline(20_000);
/** iOS gives up on a silent server after a minute. Android never does, and would leave the spinner running. */
export const fetchWrite = fetchWithDeadline(60_000);
