import { ApolloError } from '@apollo/client';
import { translateOrFallback as t } from '@/i18n/translator';
import { mapToError } from './mapToError';
import { TransformErrorResponse } from './TransformErrorResponse';
import { transformErrorResponseCognitoHostUI } from './transformErrorResponseCognitoHostUI';

const GENERAL = t('error.undefined');
const NO_ANSWER = { code: 0, message: GENERAL };
const thrown = (code: string, message: string) => Object.assign(new Error(message), { code });

it.each([
  [
    'a REST body',
    { data: { code: 422, message: 'Penuh', errors: { a: 1 } } },
    { code: 422, message: 'Penuh', errors: { a: 1 } },
  ],
  [
    'an unauthenticated body',
    { data: { name: 'NotAuthenticated', code: 401, message: 'jwt' } },
    { code: 401, message: GENERAL },
  ],
  ['an HTML page', { ok: false, status: 502, data: '<html>' }, NO_ANSWER],
  ['a refusal without a code', { message: 'internal detail', httpStatusCode: 500 }, NO_ANSWER],
  ['nothing', undefined, NO_ANSWER],
  ['no user', 'No current user', { code: 'UNAUTHORIZED_KEY_ID', message: t('jwt_expired') }],
  ['a taken e-mail', thrown('UsernameExistsException', 'x'), { message: t('error.email_already_exist') }],
  [
    'a revoked token',
    thrown('NotAuthorizedException', 'Refresh Token has been revoked'),
    { code: 'RefreshTokenException' },
  ],
  [
    'a wrong password',
    thrown('NotAuthorizedException', 'Incorrect username or password.'),
    { code: 'IncorrectUsernameOrPassword', message: 'Email / password tidak sesuai.' },
  ],
  [
    'another refusal',
    thrown('NotAuthorizedException', 'Disabled'),
    { code: 'NotAuthorizedException', message: 'Disabled' },
  ],
  [
    'a refused attribute',
    thrown('UserLambdaValidationException', 'x ATTRIBUTE_VALIDATION_ERROR#phone#Salah'),
    { field: 'phone', message: 'Salah' },
  ],
])('TransformErrorResponse maps %s', (_name, failure, expected) => {
  expect(TransformErrorResponse(failure)).toMatchObject(expected);
});

const record = (code: string, context?: object) => ({
  message: 'Ditolak',
  extensions: { code, responseBody: { context } },
});
const refusedWith = (result: unknown) => Object.assign(new Error('500'), { result });

it.each([
  [
    'the first error',
    { graphQLErrors: [record('PIN_INVALID_PIN', { remaining: 0 }), record('B')] },
    { code: 'PIN_INVALID_PIN', message: 'Ditolak', context: { remaining: 0 } },
  ],
  [
    'a server fault',
    { graphQLErrors: [record('INTERNAL_SERVER_ERROR')] },
    { code: 'INTERNAL_SERVER_ERROR', message: GENERAL },
  ],
  [
    'a refused body first',
    { graphQLErrors: [record('B')], networkError: refusedWith({ errors: [record('A')] }) },
    { code: 'A' },
  ],
  ['an HTML page', { networkError: refusedWith('<html>') }, NO_ANSWER],
  ['no network', { networkError: new TypeError('Network request failed') }, NO_ANSWER],
  [
    'a gateway without network',
    { graphQLErrors: [{ message: 'Network request failed' }] },
    { code: 'NO_INTERNET' },
  ],
])('mapToError maps %s', (_name, failure, expected) => {
  expect(mapToError(new ApolloError(failure))).toMatchObject(expected);
});

it.each([
  [
    'PreSignUp+failed+with+error+MULTIPLE_SOCIAL_PROVIDER',
    'MULTIPLE_SOCIAL_PROVIDER',
    t('error.multiple_social'),
  ],
  ['PreSignUp+failed+with+error+100%+salah', '', '100% salah'],
  ['Permissions+error%3B+error%3Duser_denied', 'user_denied', t('error.user_denied')],
  ['Tidak+bisa%3B+other', '', 'Tidak bisa'],
  ['anything+else', '', ''],
])('reads the hosted page text %s', (text, code, message) => {
  expect(transformErrorResponseCognitoHostUI({ message: text })).toEqual({ code, message });
});
