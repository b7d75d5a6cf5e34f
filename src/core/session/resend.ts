import type { AxiosError, AxiosResponse } from 'axios';
import { transfer } from '@/core/rest/transfer';
import { watchSession } from './sessionWatch';

/** Sends a refused legacy request once more, with a new token. */
export function resend(refused: AxiosError, token: string): Promise<AxiosResponse> {
  const { config } = refused;
  if (!config) return Promise.reject(refused);
  config.headers.set('Authorization', token);
  return transfer(config, watchSession());
}
