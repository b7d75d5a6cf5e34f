import { AppSettings } from '@/config/AppSettings';
import { isRecord } from '@/core/errors/isRecord';
import type { ApiResponse } from '@/core/rest/api';
import type { NavState } from '@/core/store/nav';
import { crashReporter } from '@/platform/crashReporter';
import { redact, redactBody } from './redact';

const methodOf = ({ config }: ApiResponse) => config.method?.toUpperCase() ?? '';
const bodyStatus = ({ data }: ApiResponse) => (isRecord(data) ? data.status : undefined);

function requestExtras(url: string, response: ApiResponse) {
  // The request's own record stays out of `Response`: its headers hold the member's token.
  const { config, ...answer } = response;
  return {
    Activity: `Request API endpoint: ${url}`,
    Request: {
      method: methodOf(response),
      baseURL: config.baseURL,
      url: config.url,
      data: redactBody(config.data),
      params: redact(config.params) ?? 'null',
    },
    Status: response.ok ? bodyStatus(response) : response.status,
    Response: redact(answer),
    Duration: `${response.duration} ms`,
  };
}

/** Tells the crash reporter of something that is wrong without being a crash. */
export function LogSentry(
  message: string,
  url?: string,
  response?: ApiResponse,
  navigationState?: Pick<NavState, 'routes'>,
  extraData?: Record<string, unknown>,
): void {
  const screen = navigationState?.routes.at(-1)?.routeName;
  crashReporter.captureMessage(message, {
    tags: {
      APP_VERSION: AppSettings.codeVersion,
      ...(url && { URL: url }),
      ...(response && {
        METHOD: methodOf(response),
        STATUS: response.ok ? String(bodyStatus(response)) : 'ERROR',
      }),
      ...(screen && { SCREEN: screen }),
    },
    extras: {
      ...extraData,
      ...(screen && { Screen: screen }),
      ...(url && response && requestExtras(url, response)),
    },
  });
}
