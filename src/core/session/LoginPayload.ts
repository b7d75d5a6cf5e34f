/** The member record: built from the identity user at sign-in, then replaced by the REST profile's. */
export interface LoginUser {
  readonly uid: number;
  readonly full_name?: string;
  readonly email?: string;
  readonly phone_number?: string;
  readonly push_notif: boolean;
  readonly is_verified?: boolean;
  readonly uriPhoto: string;
  /** Only the REST profile carries it. */
  readonly is_phone_verified?: boolean;
}

export interface LoginPayload {
  readonly access_token?: string;
  readonly refresh_token?: string;
  readonly user?: LoginUser;
}

/** `data` is null when signed out. */
export interface LoginBody {
  readonly data: LoginPayload | null;
}
