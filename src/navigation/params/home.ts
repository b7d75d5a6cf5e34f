/** How an account screen reports its result to a tab, which lowers the flag and shows its message once. */
export interface HomeResultParams {
  verify?: boolean;
  alreadyVerify?: boolean;
  deleteAccountSuccess?: boolean;
  deleteAccountCancel?: boolean;
  deleteUserSuccess?: boolean;
}

/** The parameters that the home screen sets on its own tab. */
export interface HomeTabHandlers {
  onTabFocus?(): void;
  onTabTwice?(): void;
}

export type HomeRoutes = {
  BERANDA: (HomeResultParams & HomeTabHandlers) | undefined;
  BerandaScreen: undefined;
  VideoShoppingScreen: { id?: string } | undefined;
};
