/** How an account screen reports its result to a tab, which lowers the flag and shows its message once. */
export interface HomeResultParams {
  verify?: boolean;
  alreadyVerify?: boolean;
  deleteAccountSuccess?: boolean;
  deleteAccountCancel?: boolean;
  deleteUserSuccess?: boolean;
}

export type HomeRoutes = {
  BERANDA: HomeResultParams | undefined;
  BerandaScreen: undefined;
  VideoShoppingScreen: { id?: string } | undefined;
};
