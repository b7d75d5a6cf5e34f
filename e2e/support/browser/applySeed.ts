/*
 * Takes the seed out of session storage and writes it to the application's storage as if an
 * earlier run had left it there. A seed with a session first goes through the identity library,
 * which also yields the login slices. It all happens on import, so this module has to be evaluated
 * before the application.
 */
import { awsConfigProduction } from '@/core/identity/awsConfig';
import { createSessionVault } from '@/core/identity/sessionVault';
import { openUser, toIdentitySession, toLibrarySession } from '@/core/identity/userPool';
import { transformUserCognitoToUserData } from '@/core/session/userData';
import { PersistSettings } from '@/core/store/persistence';
import { storage } from '@/platform/storage';
import { SEED_KEY, type Seed } from '../driver';

/** Stores the identity client's own session, and gives the slices that a sign-in fills. */
function signIn({ username, attributes, tokens }: NonNullable<Seed['session']>): Seed['slices'] {
  const config = { ...awsConfigProduction, urlOpener: async () => {} };
  const session = toLibrarySession(tokens);
  const draft = createSessionVault(`identity.${config.userPoolWebClientId}`).startOver();
  openUser(config, username, draft).setSignInUserSession(session);
  draft.commit();

  const user = { username, attributes, signInUserSession: toIdentitySession(session) };
  return {
    login: { payload: transformUserCognitoToUserData(user) },
    cognitoSignIn: { payload: user, dataRegister: {} },
  };
}

function applySeed(seed: Seed) {
  // A slice in the seed replaces the sign-in's slice of the same name as a whole; the two are not
  // merged.
  const slices = Object.entries({ ...(seed.session && signIn(seed.session)), ...seed.slices });
  // Slices are encoded twice, one by one and then together: { login: { a: 1 } } becomes
  // {"login":"{\"a\":1}"}. The seed's own storage entries come last and win.
  const entries = {
    reducerVersion: PersistSettings.reducerVersion,
    [PersistSettings.storeConfig.key]: JSON.stringify(
      Object.fromEntries(slices.map(([name, slice]) => [name, JSON.stringify(slice)])),
    ),
    ...seed.storage,
  };
  // The storage serves its calls in order, so the application's first read already sees these.
  for (const [key, value] of Object.entries(entries)) void storage.setItem(key, value);
}

const seed = sessionStorage.getItem(SEED_KEY);
sessionStorage.removeItem(SEED_KEY);
if (seed) applySeed(JSON.parse(seed));
