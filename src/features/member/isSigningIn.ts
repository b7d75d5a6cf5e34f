import { store } from '@/core/store/storeHandle';

/** Whether the login screen is open, also under the registration or the hosted page. */
export const isSigningIn = () =>
  store.getState().nav.routes.some(({ routeName }) => routeName === 'LoginScreen');
