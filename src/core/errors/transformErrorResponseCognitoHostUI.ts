import { type TranslationKey, translateOrFallback } from '@/i18n/translator';
import { CognitoHostUIErrorCode } from './errorCodes';

type Markers = ReadonlyArray<readonly [code: string, text: TranslationKey]>;

const TRIGGER_FAILURES: Markers = [
  [CognitoHostUIErrorCode.AccountConnected, 'success.account_connected'],
  [CognitoHostUIErrorCode.AccessEmailDenied, 'error.access_email_denied'],
  [CognitoHostUIErrorCode.MultipleSocial, 'error.multiple_social'],
  [CognitoHostUIErrorCode.InvalidGrant, 'error.invalid_grant'],
];

const PROVIDER_REFUSALS: Markers = [
  [CognitoHostUIErrorCode.UserDenied, 'error.user_denied'],
  [CognitoHostUIErrorCode.AccessDenied, 'error.access_email_denied'],
];

/** Maps the URL-encoded error text with which the hosted sign-in page comes back. */
export function transformErrorResponseCognitoHostUI(error: { message?: string }): {
  code: string;
  message: string;
} {
  const [first = '', refusal] = decode(error.message ?? '').split(';+');
  const description = first.replaceAll('+', ' ');
  if (refusal !== undefined)
    return findMarker(PROVIDER_REFUSALS, refusal) ?? { code: '', message: description };

  const [, reason = ''] = description.split(' failed with error ');
  return findMarker(TRIGGER_FAILURES, reason) ?? { code: '', message: reason };
}

function findMarker(markers: Markers, text: string) {
  const marker = markers.find(([code]) => text.includes(code));
  return marker && { code: marker[0], message: translateOrFallback(marker[1]) };
}

function decode(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
