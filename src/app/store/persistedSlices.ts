import { isRecord } from '@/core/errors/isRecord';
import type { PersistedSlice, PersistedSlices } from '@/core/store/persistence';
import { PROFILE_AT_REST } from '@/state/member/profile';

const isNullOrRecord = (value: unknown) => value === null || isRecord(value);

const holdsBody: PersistedSlice['isSound'] = ({ payload }) =>
  isRecord(payload) && isNullOrRecord(payload.data);

const holdsList: PersistedSlice['isSound'] = ({ payload }) => Array.isArray(payload);

/** Earlier versions kept the answer to a new photo as the profile, whatever it held. */
const holdsProfile: PersistedSlice['isSound'] = ({ payload }) =>
  isRecord(payload) && (payload.data === null || (isRecord(payload.data) && isRecord(payload.data.user)));

function isIdentityUser(user: unknown): boolean {
  if (!isRecord(user) || !isRecord(user.attributes) || !isRecord(user.signInUserSession)) return false;
  const { accessToken, refreshToken, idToken } = user.signInUserSession;
  return [accessToken, refreshToken, idToken].every(isRecord);
}

export const PERSISTED_SLICES: PersistedSlices = {
  appConfig: { isSound: ({ payload }) => isRecord(payload) },
  login: { isSound: holdsBody },
  cognitoSignIn: {
    isSound: ({ payload, dataRegister }) =>
      (payload === null || isIdentityUser(payload)) && isRecord(dataRegister),
    atRest: {
      data: null,
      isFetching: false,
      isFetchingCurrentSession: false,
      isFailureCurrenntSession: false,
    },
  },
  logout: {
    isSound: ({ undelivered }) => Array.isArray(undelivered) && undelivered.every(isRecord),
    atRest: { isFetching: false },
  },
  profile: { isSound: holdsProfile, atRest: PROFILE_AT_REST },
  cart: { isSound: holdsList },
  cartOld: { isSound: holdsList },
  cartOwnerId: { isSound: ({ payload }) => typeof payload === 'string' },
  lastSearch: { isSound: holdsList },
  lastSeen: { isSound: holdsList },
  closestLocation: { isSound: ({ location }) => isNullOrRecord(location) },
};
