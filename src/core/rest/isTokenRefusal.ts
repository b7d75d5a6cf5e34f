import { isRecord } from '@/core/errors/isRecord';

/** Whether a REST answer says that the access token is no longer good. */
export function isTokenRefusal(status: unknown, body: unknown): boolean {
  if (status === 401 || status === 403) return true;
  return status === 422 && isRecord(body) && String(body.message).includes('jwt malformed');
}
