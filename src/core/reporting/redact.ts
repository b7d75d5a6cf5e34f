const REDACTED = '[redacted]';
const MAX_DEPTH = 4;

const SECRET_NAMES = [
  // One-time and pickup codes, PINs and tokens, and the links that carry them.
  /^(code|resetCode|urlCode|pin|url|redirectUrl)$/,
  /token|password|secret|authorization|^headers$/i,
  // Bank accounts, and the order that a checkout carries to the payment and PIN screens.
  /^(withdrawData|orderData|qrData|input)$|account|rekening/i,
  // Who the customer is and where they live.
  /^(fullName|phoneNumber|email|address|dropshipAddress|coords|searchPlace)$/,
];

/** A copy that is fit for a report: no secrets, no functions, and of bounded depth. */
export function redact(value: unknown, depth = MAX_DEPTH): unknown {
  if (typeof value === 'function') return undefined;
  if (typeof value !== 'object' || value === null) return value;
  if (depth === 0) return REDACTED;
  if (Array.isArray(value)) return value.map((item) => redact(item, depth - 1));
  return Object.fromEntries(
    Object.entries(value).map(([name, item]) => [
      name,
      SECRET_NAMES.some((secret) => secret.test(name)) ? REDACTED : redact(item, depth - 1),
    ]),
  );
}

/** Like `redact`, for a request's body, which is JSON text once it has been sent. */
export function redactBody(body: unknown): unknown {
  if (typeof body !== 'string') return redact(body);
  try {
    return redact(JSON.parse(body));
  } catch {
    return REDACTED;
  }
}
