import { type PropsWithChildren, use } from 'react';
import { Platform } from 'react-native';

const actual = jest.requireActual<typeof import('react-native-safe-area-context')>(
  'react-native-safe-area-context',
);

/** Three-button navigation on Android; a notch and a home indicator on iOS. */
const INSETS = {
  left: 0,
  right: 0,
  ...(Platform.OS === 'ios' ? { top: 47, bottom: 34 } : { top: 24, bottom: 48 }),
};

export const safeArea = {
  ...actual,
  // As after a push to the closed Android app: only the provider knows the window.
  initialWindowMetrics: null,
  SafeAreaProvider: ({ children }: PropsWithChildren) => (
    <actual.SafeAreaInsetsContext value={INSETS}>{children}</actual.SafeAreaInsetsContext>
  ),
  // A view tested by itself has no provider.
  useSafeAreaInsets: () => use(actual.SafeAreaInsetsContext) ?? INSETS,
};
