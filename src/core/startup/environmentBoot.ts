import { useLayoutEffect } from 'react';
import { AppSettings, WebUrlHolder } from '@/config/AppSettings';
import { DebugSettings } from '@/config/DebugSettings';
import { settings } from '@/config/settings';
import { api } from '@/core/rest/api';
import { selectIsProduction } from '@/core/store/appConfig';
import { store } from '@/core/store/storeHandle';

function bootEnvironment(isProduction: boolean): void {
  AppSettings.environments = isProduction ? 'production' : 'development';
  WebUrlHolder.webUrl = isProduction ? AppSettings.torvak : AppSettings.torvakPw;
  const apiUrl = isProduction ? AppSettings.apiURL : AppSettings.apiStagingURL;
  api.setBaseURL(DebugSettings.isMocking ? 'mock' : apiUrl);
  if (!isProduction) api.setHeader('api-authorization', settings.basicAuthPW);
}

/** Puts the stored environment in force until the process ends. */
export function useEnvironmentBoot(): void {
  // A layout effect runs before every ordinary effect of the same pass, so before the first request.
  useLayoutEffect(() => bootEnvironment(selectIsProduction(store.getState())), []);
}
