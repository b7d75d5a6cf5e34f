/*
 * Holds the state of the video feed: the loaded videos, the page on show and the mute setting that
 * the pages share. Each load goes through one request function, which marks its answer as
 * expected; the answer is then appended to the list. The first load starts from the route's video,
 * and later ones continue after the last video held. The pages' callbacks report views and product
 * presses, and open the product.
 */
import { useCallback, useRef, useState } from 'react';
import type { SnapHandle } from '@/components/carousel/useSnapping';
import type { AlertMessageHandle } from '@/components/dialogs/AlertMessage';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { useOnChange } from '@/components/hooks/useOnChange';
import { LoginSelectors } from '@/core/session/login';
import { useAppSelector } from '@/core/store/hooks';
import { useLoadForBranch } from '@/features/branch/useLoadForBranch';
import { Type } from '@/graphql/generated/schema';
import { translate } from '@/i18n/translator';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { device } from '@/platform/device';
import { useVideoShoppingListDetail, useViewVideoShopping, type Video } from './videoData';

const PAGE_SIZE = 5;

export function useVideoFeed() {
  const navigation = useAppNavigation();
  const { id = '' } = useRouteParams('VideoShoppingScreen');
  // The video that the feed should start with. It is empty when the route names none, which also
  // rules out the "not found" message.
  const wantedId = useRef(id);
  const toast = useRef<AlertMessageHandle>(null);
  const pager = useRef<SnapHandle>(null);
  // Undefined means that no answer has come yet, while an empty list is an answer without videos.
  const [videos, setVideos] = useState<readonly Video[]>();
  const [activeIndex, setActiveIndex] = useState(0);
  const [isMuted, setIsMuted] = useState(false);

  const showError = (message?: string) =>
    message && toast.current?.showAlert({ message, imageType: 'Error' });

  const isAsked = useRef(false);
  const [ask, { loading, error }] = useVideoShoppingListDetail({
    onSuccess(answer = []) {
      // What has only changed while the customer was away does not follow on the last video.
      if (!isAsked.current) return;
      // Cleared with the first answer, so a further one is ignored until something is requested
      // again.
      isAsked.current = false;
      const held = videos ?? [];
      // Videos already held keep their place, and repeats are dropped: a, b followed by an answer
      // of b, c gives a, b, c.
      setVideos([...held, ...answer.filter(({ id }) => !held.some((video) => video.id === id))]);
      // Only the first answer can reveal that the wanted video is missing: another one then stands
      // at its head. An empty answer raises no message here.
      if (!videos && wantedId.current && answer[0] && answer[0].id !== wantedId.current) {
        showError(translate('video_shopping.video_not_found'));
      }
    },
    // Without videos, the page itself shows the message.
    onError: ({ message }) => videos && showError(message),
  });
  // Use this instead of calling ask directly, since an answer that was not marked as expected is
  // thrown away.
  const request: typeof ask = (position) => {
    isAsked.current = true;
    ask(position);
  };
  const loadFirst = () => request({ id: wantedId.current, limit: PAGE_SIZE });
  // The products under the videos carry the last customer's prices. The feed goes on from the video on show.
  function loadAnew() {
    // If no video is loaded, the earlier starting id stays in force.
    wantedId.current = videos?.[activeIndex]?.id ?? wantedId.current;
    setVideos(undefined);
    // The new list is requested from the video on show, so its page is now the first.
    setActiveIndex(0);
    loadFirst();
  }
  const reload = useLoadForBranch(loadAnew, loadFirst);
  // The signed-in flag changes at both sign-in and sign-out, so either one reloads the feed.
  useOnChange(useAppSelector(LoginSelectors.isSignedIn), reload);

  const [reportVideoView] = useViewVideoShopping();
  const [reportProductView] = useViewVideoShopping();

  return {
    toast,
    pager,
    /** Absent until the first answer. */
    videos,
    failure: error && !videos ? { message: error.message, onRetry: loadFirst } : undefined,
    activeIndex,
    setActiveIndex,
    isMuted,
    loadMore() {
      const last = videos?.at(-1);
      // The last video's id marks where the next five begin. Nothing is requested while a load is
      // running or before there is a video to continue from.
      if (loading === false && last) request({ lastId: last.id, limit: PAGE_SIZE });
    },
    pageHandlers: {
      onMute: setIsMuted,
      onVideoView: useCallback(
        (id: string) => reportVideoView({ requestBody: { id, type: Type.VideoView } }),
        [reportVideoView],
      ),
      onProductDetailPress: useLatestCallback((id: string, skuId: string) => {
        // The report is not awaited, so the product opens without waiting for it.
        reportProductView({ requestBody: { id, skuId, type: Type.ProductView } });
        navigation.push('ProductDetailScreen', { idSku: skuId });
      }),
      // Android hands the rest of a caption's drag on to the feed.
      onCheckSnap: useLatestCallback(() => {
        if (device.os === 'android') pager.current?.snapToItem(activeIndex);
      }),
    },
  };
}
