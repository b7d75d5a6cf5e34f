import { useCallback, useMemo, useRef, useState } from 'react';
import type { MessageDialogHandle } from '@/components/dialogs/MessageDialog';
import { useOnMount } from '@/components/hooks/useOnMount';
import { AnalyticsEvents } from '@/core/reporting/AnalyticsEvents';
import { jumpAppScreen } from '@/features/links/jump';
import { useChangeEnvironment } from '@/features/member/useChangeEnvironment';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { type CategoryEntry, type CategoryTarget, pathOf, useGetCategory } from './useGetCategory';

function usePanelLinks() {
  const navigation = useAppNavigation();
  return useMemo(() => {
    const open = (report: (name: string) => void, name: string, target?: CategoryTarget) => {
      report(name);
      jumpAppScreen(navigation, target);
    };
    const byTitle = (report: (name: string) => void) => (target: CategoryTarget) =>
      open(report, target?.title ?? '', target);

    return {
      banner: byTitle(AnalyticsEvents.categoryBanner),
      sku: byTitle(AnalyticsEvents.categoryBannerItem),
      recommendation: byTitle(AnalyticsEvents.categoryRecommendation),
      brand: byTitle(AnalyticsEvents.brandChoice),
      more: (title: string, target?: CategoryTarget) => open(AnalyticsEvents.categoryMore, title, target),
      entry: ({ name, appScreen }: CategoryEntry) => open(AnalyticsEvents.categoryItem, name, appScreen),
    };
  }, [navigation]);
}

export function useKategoriScreen() {
  const dialog = useRef<MessageDialogHandle>(null);
  const [request, { loading, data, error }] = useGetCategory();
  useOnMount(() => request());
  const categories = data ?? [];

  // The first category is stored as a choice, so that it stays selected when a refresh reorders the list.
  const [selectedPath, setSelectedPath] = useState('');
  const firstPath = pathOf(categories[0]);
  if (!selectedPath && firstPath) setSelectedPath(firstPath);

  return {
    dialog,
    categories,
    isFirstLoading: loading !== false && categories.length === 0,
    failure: error && !data ? { message: error.message, onRetry: () => request() } : undefined,
    pullToRefresh: { refreshing: loading === true, onRefresh: () => request() },
    selectedPath,
    selected: categories.find((category) => pathOf(category) === selectedPath),
    select: useCallback((title: string, path: string) => {
      AnalyticsEvents.categoryNavigation(title);
      setSelectedPath(path);
    }, []),
    open: usePanelLinks(),
    onChangeEnvironmentPress: useChangeEnvironment(dialog),
  };
}
