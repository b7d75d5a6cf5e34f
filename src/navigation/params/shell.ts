export const WebviewType = { DEFAULT: 'default', CONTACT_US: 'contact us' } as const;
export type WebviewType = (typeof WebviewType)[keyof typeof WebviewType];

export type ShellRoutes = {
  MySplashScreen: undefined;
  OnboardingScreen: undefined;
  ChooseBranchScreen: undefined;
  TabBarScreen: undefined;
  /** `scrollToId` names an element of the contact page. */
  WebViewScreen: { url?: string | null; type?: WebviewType; scrollToId?: string | null };
  WebViewAuthScreen: { url: string; redirectUrl: string };
  EventListScreen: { url: string };
  StorybookScreen: undefined;
  LaunchScreen: undefined;
};
