export const GraphQLErrorCode = {
  TokenExpired: 'TOKEN_EXPIRED_ERROR',
  TokenInvalid: 'UNAUTHORIZED_KEY_ID',
  ValidationError: 'LEGACY_VALIDATION',
  ValidationEmailError: 'MEMBER_UPDATE_EMAIL_NOT_CHANGED',
  WrongPassword: 'WRONG_PASSWORD',
  MemberAlreadyActivated: 'MEMBER_ALREADY_ACTIVATED',
  AuthUnauthorized: 'AUTH_MIDDLEWARE_UNAUTHORIZED',
  DepositPinInvalid: 'PIN_INVALID_PIN',
  DepositPinNotFound: 'DATA_NOT_FOUND',
  DepositPinNotActive: 'PIN_NOT_ACTIVE_PIN_USAGE',
  DepositPinCodeWrong: 'PIN_INVALID_PIN_VERIFICATION_CODE',
  DepositPinCodeInvalid: 'DATA_NOT_FOUND',
  DepositPinTooManyRequest: 'TOO_MANY_REQUESTS',
} as const;

export const CognitoErrorCode = {
  RefreshToken: 'RefreshTokenException',
  NotAuthorized: 'NotAuthorizedException',
  UserNotFound: 'UserNotFoundException',
  EmailDuplicate: 'UsernameExistsException',
  ValidationError: 'UserLambdaValidationException',
  CodeExpired: 'ExpiredCodeException',
  IncorrectUsernameOrPassword: 'IncorrectUsernameOrPassword',
  PasswordAttemptsExceeded: 'PasswordAttemptsExceeded',
  LimitExceeded: 'LimitExceededException',
} as const;

export const CognitoHostUIErrorCode = {
  AccountConnected: 'AUTO_RETRY_EXTERNAL_LOGIN',
  AccessEmailDenied: 'MISSING_SOCIAL_EMAIL_ATTRIBUTE',
  MultipleSocial: 'MULTIPLE_SOCIAL_PROVIDER',
  InvalidGrant: 'invalid_grant',
  UserDenied: 'user_denied',
  AccessDenied: 'access_denied',
} as const;

export const LegacyErrorCode = { NotAuthenticated: 'NotAuthenticated' } as const;

export const ErrorCodeLocalType = { NoInternet: 'NO_INTERNET', MemberChanged: 'MEMBER_CHANGED' } as const;
