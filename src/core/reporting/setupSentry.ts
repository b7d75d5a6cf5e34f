import { AppSettings } from '@/config/AppSettings';
import { crashReporter } from '@/platform/crashReporter';
import { reachability } from '@/platform/reachability';
import { releaseVersion } from './releaseVersion';

// GraphQL requests leave better breadcrumbs of their own.
const NOISY_ADDRESSES = ['localhost', reachability.probeUrl, '/graphql'];

export function setupSentry(isProduction: boolean): void {
  crashReporter.init({
    dsn: AppSettings.sentry,
    environment: isProduction ? 'production' : 'development',
    release: releaseVersion(),
    tracedOrigins: [isProduction ? AppSettings.apiURL : AppSettings.apiStagingURL],
    sampleTrace({ op, parentSampled }) {
      if (parentSampled || !isProduction) return 1;
      return op === 'navigation' ? 0.0001 : 0.001;
    },
    keepBreadcrumb: ({ category, data }) =>
      category !== 'console' && !NOISY_ADDRESSES.some((address) => String(data?.url).includes(address)),
  });
}
