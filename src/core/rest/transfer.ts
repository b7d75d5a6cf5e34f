import { type ApiRequest, api, isAxiosError, transportProblem } from './api';
import { isAway, untilAnswered } from './untilAnswered';

const isLost = (error: unknown) =>
  isAxiosError(error) &&
  (error.response ? isAway(error.response.status) : transportProblem(error) !== 'TIMEOUT_ERROR');

export const isRead = ({ isRead, method }: ApiRequest) => isRead ?? method === 'get';

/** Sends a legacy request over the bare transport, and again when the answer of a repeatable one is lost. */
export function transfer(request: ApiRequest, hasEnded = () => false) {
  return untilAnswered(
    () => api.axiosInstance.request(request),
    (error) => request.isRepeatable === true && isLost(error) && !hasEnded(),
    isRead(request),
  );
}
