import type { CognitoUser, CognitoUserSession, ISignUpResult } from 'amazon-cognito-identity-js';
import { CognitoErrorCode } from '@/core/errors/errorCodes';
import { isRecord } from '@/core/errors/isRecord';
import { cookies } from '@/platform/cookies';
import { links } from '@/platform/links';
import { authEvents } from './authEvents';
import type { IdentityConfig } from './awsConfig';
import {
  codeIn,
  finishVisit,
  type HostedVisit,
  hostedFailureText,
  planVisit,
  signOutUrl,
} from './hostedPage';
import type { CodeDelivery, IdentityUser, SignUpResult, SocialProvider } from './IdentityUser';
import { identityLibrary } from './identityLibrary';
import { createSessionVault, type SessionDraft, type SessionVault } from './sessionVault';
import {
  ask,
  NO_CURRENT_USER,
  openPool,
  openUser,
  toIdentitySession,
  toIdentityUser,
  toLibrarySession,
} from './userPool';

/** Marks a stored session that began on the hosted page. */
const IS_HOSTED = 'isHosted';

type Metadata = Record<string, string>;

/** A sign-in that waits for the answer to the service's custom challenge. */
interface CustomChallenge {
  challengeParam: Partial<Metadata>;
  answer(text: string): Promise<IdentityUser>;
}

interface Setup {
  config: IdentityConfig;
  vault: SessionVault;
  stopListening(): void;
  visit?: HostedVisit;
}

let current: Setup | undefined;

function setup(): Setup {
  if (!current) throw new Error('The identity client was used before it was configured');
  return current;
}

export const vaultOf = ({ userPoolWebClientId }: Pick<IdentityConfig, 'userPoolWebClientId'>) =>
  createSessionVault(`identity.${userPoolWebClientId}`);

const userNamed = (username: string, draft?: SessionDraft) => openUser(setup().config, username, draft);

const metadata = (extra?: Metadata) => ({ ...setup().config.clientMetadata, ...extra });

const credentials = (Username: string, Password?: string) =>
  new (identityLibrary().AuthenticationDetails)({ Username, Password, ClientMetadata: metadata() });

/** A sign-in replaces the stored session, and any visit to the hosted page that was left open. */
function startOver(): SessionDraft {
  setup().visit = undefined;
  return setup().vault.startOver();
}

async function keepSignIn(user: CognitoUser, session: CognitoUserSession, draft: SessionDraft) {
  const signedIn = await toIdentityUser(user, session);
  draft.commit();
  return signedIn;
}

async function announceSignIn(user: CognitoUser, session: Promise<CognitoUserSession>, draft: SessionDraft) {
  const signedIn = await session.then((started) => keepSignIn(user, started, draft)).catch(announceFailure);
  authEvents.emit({ event: 'signIn', data: signedIn });
  return signedIn;
}

function announceFailure(failure: unknown): never {
  authEvents.emit({ event: 'signIn_failure', data: failure });
  throw failure;
}

/** Some servers of this protocol refuse a wrong password with the code that sign-up has for a weak one. */
function rejectAsWrongPassword(failure: unknown): never {
  if (!isRecord(failure) || failure.code !== 'InvalidPasswordException') throw failure;
  const code = CognitoErrorCode.NotAuthorized;
  throw { code, name: code, message: 'Incorrect username or password.' };
}

/** The library renews a session that has run out by the phone's clock on the way. */
async function restoreUser(draft?: SessionDraft) {
  const { config, vault } = setup();
  const stored = draft ?? (await vault.open());
  const user = openPool(config, stored).getCurrentUser();
  if (!user) throw NO_CURRENT_USER;
  const session = await ask<CognitoUserSession>((_, done) =>
    user.getSession(done, { clientMetadata: metadata() }),
  );
  stored.commit();
  return { user, session };
}

async function handleLink(link: string) {
  const { config, visit } = setup();
  if (!visit || !link.startsWith(config.oauth.redirectSignIn)) return;
  setup().visit = undefined;

  authEvents.emit({ event: 'parsingCallbackUrl', data: { url: link } });
  const signIn = async () => {
    // Any app can send a link, so the stored session stays until this one has proved to be the page's.
    const code = codeIn(link, visit);
    const draft = startOver();
    const session = toLibrarySession(await finishVisit(config, visit, code));
    const user = userNamed(session.getIdToken().decodePayload()['cognito:username'], draft);
    user.setSignInUserSession(session);
    draft.setItem(IS_HOSTED, 'true');
    return keepSignIn(user, session, draft);
  };
  await signIn().then(
    (data) => authEvents.emit({ event: 'cognitoHostedUI', data }),
    (failure) =>
      authEvents.emit({ event: 'cognitoHostedUI_failure', data: { message: hostedFailureText(failure) } }),
  );
}

const requestCode = (user: CognitoUser, attribute: string) =>
  ask<string>((outcome) => user.getAttributeVerificationCode(attribute, outcome, metadata()));

/** Every operation rejects with the service's `{ code, name, message }`, or without a code when it got no answer. */
export const identityClient = {
  configure(config: IdentityConfig): void {
    current?.stopListening();
    current = {
      config,
      vault: vaultOf(config),
      stopListening: links.subscribe(handleLink),
    };
    authEvents.emit({ event: 'configured' });
  },

  async signIn(username: string, password: string): Promise<IdentityUser> {
    const draft = startOver();
    const user = userNamed(username, draft);
    const session = ask<CognitoUserSession>((outcome) =>
      user.authenticateUser(credentials(username, password), outcome),
    ).catch(rejectAsWrongPassword);
    return announceSignIn(user, session, draft);
  },

  /** Signs in by user name alone. Fails unless the service answers with its custom challenge. */
  async startCustomChallenge(username: string): Promise<CustomChallenge> {
    const draft = startOver();
    const user = userNamed(username, draft);
    const challengeParam = await ask<Metadata>(({ onSuccess, onFailure }) =>
      user.initiateAuth(credentials(username), {
        customChallenge: onSuccess,
        onSuccess: () => onFailure(new Error('The service set no challenge')),
        onFailure,
      }),
    ).catch(announceFailure);

    return {
      challengeParam,
      answer(text) {
        const session = ask<CognitoUserSession>((outcome) =>
          user.sendCustomChallengeAnswer(text, outcome, metadata()),
        );
        return announceSignIn(user, session, draft);
      },
    };
  },

  /** Opens the hosted page; `authEvents` tells how it ends. */
  async federatedSignIn({ provider }: { provider: SocialProvider }): Promise<void> {
    const { config } = setup();
    const visit = planVisit(config, provider);
    setup().visit = visit;
    await config.urlOpener(visit.url, config.oauth.redirectSignIn);
  },

  /** The customer has closed that hosted page, so no link answers for it any more. */
  abandonVisit(url: string): void {
    if (current?.visit?.url === url) current.visit = undefined;
  },

  /** Ends the session on this phone only; its tokens stay valid at the service. */
  async signOut(): Promise<void> {
    const { config, vault } = setup();
    const [ended] = await Promise.all([vault.open().catch(() => undefined), vault.clear()]);
    // The page ends by redirecting to the application's scheme, which no fetch can follow.
    if (ended?.getItem(IS_HOSTED))
      config.urlOpener(signOutUrl(config), config.oauth.redirectSignOut).catch(() => {});
    // That request reaches neither the provider's session nor, on iOS, the web views' cookies. A member
    // with a password may have left some too, on the shop's pages or in a social sign-in that was given up.
    void cookies.clearAll();
  },

  currentSession: async () => toIdentitySession((await restoreUser()).session),

  async currentAuthenticatedUser(): Promise<IdentityUser> {
    const { user, session } = await restoreUser();
    return toIdentityUser(user, session);
  },

  async refreshSession() {
    const draft = await setup().vault.open();
    const { user, session } = await restoreUser(draft);
    const refreshed = await ask<CognitoUserSession>((_, done) =>
      user.refreshSession(session.getRefreshToken(), done, metadata()),
    );
    draft.commit();
    return toIdentitySession(refreshed);
  },

  /** A new access token for a member who has signed out. Nothing is stored. */
  async renewAccessToken(username: string, RefreshToken: string): Promise<string> {
    const scratch = await setup().vault.open();
    scratch.clear();
    const token = new (identityLibrary().CognitoRefreshToken)({ RefreshToken });
    const session = await ask<CognitoUserSession>((_, done) =>
      userNamed(username, scratch).refreshSession(token, done, metadata()),
    );
    return session.getAccessToken().getJwtToken();
  },

  async signUp(form: {
    username: string;
    password: string;
    attributes: Metadata;
    clientMetadata: Metadata;
  }): Promise<SignUpResult> {
    const { username, password, clientMetadata } = form;
    const attributes = Object.entries(form.attributes).map(
      ([Name, Value]) => new (identityLibrary().CognitoUserAttribute)({ Name, Value }),
    );
    const { userSub, userConfirmed } = await ask<ISignUpResult>((_, done) =>
      openPool(setup().config).signUp(username, password, attributes, [], done, metadata(clientMetadata)),
    );
    return { userSub, userConfirmed };
  },

  confirmSignUp: (username: string, code: string) =>
    ask<string>((_, done) => userNamed(username).confirmRegistration(code, true, done, metadata())),

  forgotPassword: (username: string, clientMetadata?: Metadata) =>
    ask<CodeDelivery>((outcome) => userNamed(username).forgotPassword(outcome, metadata(clientMetadata))),

  forgotPasswordSubmit: (username: string, code: string, password: string) =>
    ask<string>((outcome) => userNamed(username).confirmPassword(code, password, outcome, metadata())),

  verifyCurrentUserAttribute: async (attribute: string) => requestCode((await restoreUser()).user, attribute),

  async verifyCurrentUserAttributeSubmit(attribute: string, code: string): Promise<string> {
    const { user } = await restoreUser();
    return ask<string>((outcome) => user.verifyAttribute(attribute, code, outcome));
  },

  async verifyUserAttribute({ username, signInUserSession: tokens }: IdentityUser, attribute: string) {
    const user = userNamed(username, await setup().vault.open());
    user.setSignInUserSession(
      toLibrarySession({
        AccessToken: tokens.accessToken.jwtToken,
        IdToken: tokens.idToken.jwtToken,
        RefreshToken: tokens.refreshToken.token,
      }),
    );
    return requestCode(user, attribute);
  },
};
