import CookieManager from '@preeternal/react-native-cookie-manager';

export interface Cookies {
  /** Clears the cookies of requests and of web views. It never rejects. */
  clearAll(): Promise<void>;
}

export const cookies: Cookies = {
  async clearAll() {
    // iOS keeps the web views' cookies in a store of their own.
    await Promise.allSettled([CookieManager.clearAll(false), CookieManager.clearAll(true)]);
  },
};
