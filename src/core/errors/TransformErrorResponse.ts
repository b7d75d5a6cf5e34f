import { type TranslationKey, translateOrFallback } from '@/i18n/translator';
import type { AppError } from './AppError';
import { CognitoErrorCode, CognitoHostUIErrorCode, GraphQLErrorCode, LegacyErrorCode } from './errorCodes';
import { isRecord } from './isRecord';

const IDENTITY_TEXTS = new Map<unknown, TranslationKey>([
  [CognitoErrorCode.UserNotFound, 'error.user_not_found'],
  [CognitoErrorCode.EmailDuplicate, 'error.email_already_exist'],
  [CognitoErrorCode.CodeExpired, 'error.code_expired'],
  [CognitoErrorCode.LimitExceeded, 'error.limit_exceeded'],
]);

// The identity service gives one code to all of these; only its wording tells them apart.
const NOT_AUTHORIZED_REASONS = [
  { phrase: 'Refresh Token', code: CognitoErrorCode.RefreshToken, text: 'jwt_expired' },
  {
    phrase: 'Incorrect username or password.',
    code: CognitoErrorCode.IncorrectUsernameOrPassword,
    text: 'error.incorrect_username_or_password',
  },
  {
    phrase: 'Password attempts exceeded',
    code: CognitoErrorCode.PasswordAttemptsExceeded,
    text: 'error.password_attempts_exceeded',
  },
] as const;

/** The error of a request that got no usable answer. */
export function TransformErrorTimeOut(): AppError {
  return {
    name: 'Unprocessable',
    message: translateOrFallback('error.undefined'),
    code: 0,
    className: 'unprocessable',
    errors: {},
  };
}

/** Maps a legacy REST response, a refused version-2 body or whatever the identity client threw. */
export function TransformErrorResponse(failure: unknown): AppError {
  if (failure === 'No current user') {
    return { code: GraphQLErrorCode.TokenInvalid, message: translateOrFallback('jwt_expired') };
  }
  if (!isRecord(failure)) return TransformErrorTimeOut();
  if (isRecord(failure.data) && Object.keys(failure.data).length > 0) return toAppError(failure.data);
  if (!failure.code) return TransformErrorTimeOut();

  const error = toAppError(failure);
  return { ...error, ...translateIdentityError(error) };
}

// Name and message are read one by one because spreading an Error leaves them behind.
function toAppError(record: Record<string, unknown>): AppError {
  const { name, message } = record;
  const isShowable =
    typeof message === 'string' && message !== '' && name !== LegacyErrorCode.NotAuthenticated;
  return {
    ...record,
    ...(typeof name === 'string' && { name }),
    message: isShowable ? message : translateOrFallback('error.undefined'),
  };
}

function translateIdentityError({ code, message = '' }: AppError): AppError {
  if (code === CognitoErrorCode.NotAuthorized) {
    const reason = NOT_AUTHORIZED_REASONS.find(({ phrase }) => message.includes(phrase));
    return reason ? { code: reason.code, message: translateOrFallback(reason.text) } : {};
  }
  if (code === CognitoErrorCode.ValidationError) {
    if (message.includes('ATTRIBUTE_VALIDATION_ERROR')) {
      const [, field, text] = message.split('#');
      return { field, message: text };
    }
    const isMultipleSocial = message.includes(CognitoHostUIErrorCode.MultipleSocial);
    return isMultipleSocial ? { message: translateOrFallback('error.multiple_social') } : {};
  }
  const text = IDENTITY_TEXTS.get(code);
  return text ? { message: translateOrFallback(text) } : {};
}
