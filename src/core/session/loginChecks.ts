import type { LoginPayload } from './LoginPayload';

/** The `login` slice, or the `profile` slice, which holds the same member record. */
type LoginShapedSlice<Data = LoginPayload> =
  | {
      readonly payload?: { readonly data?: Data | null } | null;
      readonly error?: { readonly code?: string | number } | null;
    }
  | null
  | undefined;

export const checkIsUserLogin = (slice: LoginShapedSlice) => slice?.payload?.data?.access_token;

/** @public */
export const checkIsUserVerified = (slice: LoginShapedSlice) => slice?.payload?.data?.user?.is_verified;

export const checkProfile = <Data>(slice: LoginShapedSlice<Data>) => slice?.payload?.data ?? undefined;

export const isJwtExpired = (slice: LoginShapedSlice) =>
  slice?.payload?.data === null && slice.error?.code === 401;

/** @public */
export const checkIsNumberReady = (slice: LoginShapedSlice) => slice?.payload?.data?.user?.phone_number;
