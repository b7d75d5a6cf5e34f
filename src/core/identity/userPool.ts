import type {
  CognitoUser,
  CognitoUserAttribute,
  CognitoUserPool,
  CognitoUserSession,
  ICognitoStorage,
} from 'amazon-cognito-identity-js';
import { AppSettings } from '@/config/AppSettings';
import { isRecord } from '@/core/errors/isRecord';
import type { IdentityConfig } from './awsConfig';
import type { IdentitySession, IdentityUser } from './IdentityUser';
import { identityLibrary } from './identityLibrary';

/** Rejected as a bare text, which the error mapping knows. */
export const NO_CURRENT_USER = 'No current user';

type Callback<Result> = (error?: unknown, result?: Result | null) => void;

/** The library's transport, which its types leave out. */
interface Transport {
  request(operation: string, parameters: object, callback: Callback<unknown>): void;
}

export function openPool(config: IdentityConfig, Storage?: ICognitoStorage): CognitoUserPool {
  const { userPoolId: UserPoolId, userPoolWebClientId: ClientId, endpoint } = config;
  const pool = new (identityLibrary().CognitoUserPool)({ UserPoolId, ClientId, endpoint, Storage });

  // Left alone, the library sends a refused refresh token five more times over six seconds.
  const { client } = pool as CognitoUserPool & { client: Transport };
  const request = client.request.bind(client);
  client.request = (operation, parameters, callback) =>
    request(operation, parameters, (error, result) => {
      if (isRecord(error) && error.code === 'NotAuthorizedException') error.nonRetryable = true;
      callback(error, result);
    });
  return pool;
}

export function openUser(config: IdentityConfig, Username: string, Storage?: ICognitoStorage): CognitoUser {
  const user = new (identityLibrary().CognitoUser)({ Username, Pool: openPool(config, Storage), Storage });
  user.setAuthenticationFlowType(config.authenticationFlowType);
  return user;
}

/** Only the service's own refusals keep a code; any other failure becomes the general error. */
function toFailure(error: unknown) {
  if (!isRecord(error)) return error;
  const { code, name, message } = error;
  // Without a readable body, the library gives the HTTP status as the message.
  const isRefusal = typeof code === 'string' && code === name && !error.statusCode;
  return isRefusal ? { code, name, message } : { message };
}

interface Outcome<Result> {
  onSuccess(result: Result): void;
  onFailure(error: unknown): void;
}

/** Runs one of the library's operations, which have no time-out of their own. */
export function ask<Result>(start: (outcome: Outcome<Result>, callback: Callback<Result>) => void) {
  let timer: ReturnType<typeof setTimeout>;
  return new Promise<Result>((onSuccess, reject) => {
    timer = setTimeout(
      () => reject(new Error('The identity service did not answer')),
      AppSettings.apiTimeout,
    );
    const onFailure = (error: unknown) => reject(toFailure(error));
    start({ onSuccess, onFailure }, (error, result) => (result ? onSuccess(result) : onFailure(error)));
  }).finally(() => clearTimeout(timer));
}

export interface TokenTexts {
  AccessToken: string;
  IdToken: string;
  RefreshToken: string;
}

export function toLibrarySession(tokens: TokenTexts): CognitoUserSession {
  const library = identityLibrary();
  return new library.CognitoUserSession({
    AccessToken: new library.CognitoAccessToken(tokens),
    IdToken: new library.CognitoIdToken(tokens),
    RefreshToken: new library.CognitoRefreshToken(tokens),
  });
}

export const toIdentitySession = (session: CognitoUserSession): IdentitySession => ({
  accessToken: { jwtToken: session.getAccessToken().getJwtToken() },
  refreshToken: { token: session.getRefreshToken().getToken() },
  idToken: { jwtToken: session.getIdToken().getJwtToken(), payload: session.getIdToken().decodePayload() },
});

/** The id token's claims stand in when the attributes cannot be fetched, so that a sign-in is not lost. */
export async function toIdentityUser(user: CognitoUser, session: CognitoUserSession): Promise<IdentityUser> {
  const fetched = await ask<CognitoUserAttribute[]>((_, done) => user.getUserAttributes(done)).catch(
    () => [],
  );
  const { email, email_verified, name }: Partial<Record<string, string>> = {
    ...session.getIdToken().decodePayload(),
    ...Object.fromEntries(fetched.map(({ Name, Value }) => [Name, Value])),
  };
  return {
    username: user.getUsername(),
    attributes: { email, name, email_verified: String(email_verified) === 'true' },
    signInUserSession: toIdentitySession(session),
  };
}
