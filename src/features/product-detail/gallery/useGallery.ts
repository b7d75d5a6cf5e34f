import { type RefObject, useEffect, useMemo, useRef, useState } from 'react';
import type { SnapHandle } from '@/components/carousel/useSnapping';
import type { AlertMessageHandle } from '@/components/dialogs/AlertMessage';
import { useIsFocus } from '@/components/hooks/useIsFocus';
import { useOnChange } from '@/components/hooks/useOnChange';
import type { VideoPlaybackState } from '@/features/product-detail/video-player/videoRules';
import { getVideoIdFromUrl } from '@/i18n/videoLink';
import { type PictureSlide, picturesOrPlaceholder, type Slide } from './slides';
import { useSavePicture } from './useSavePicture';

export interface GalleryProps {
  /** Only the first is shown. */
  displayVideoUrls?: readonly string[] | null;
  images?: readonly PictureSlide[] | null;
  isVisibleOnScreen?: boolean;
  /** False once another colour or variant has been chosen: the gallery then opens on its pictures. */
  isThumbnailVideoFocus?: boolean;
  /** The page's, since a picture may have been saved only after the preview was closed. */
  toast: RefObject<AlertMessageHandle | null>;
}

export function useGallery({
  displayVideoUrls,
  images,
  isVisibleOnScreen,
  isThumbnailVideoFocus,
  toast,
}: GalleryProps) {
  const videoId = getVideoIdFromUrl(displayVideoUrls?.[0]);
  const pictures = picturesOrPlaceholder(images);
  const slides = useMemo<readonly Slide[]>(
    () => (videoId ? [{ videoId }, ...pictures] : pictures),
    [videoId, pictures],
  );
  const targetIndex = videoId && !isThumbnailVideoFocus ? 1 : 0;

  const carousel = useRef<SnapHandle>(null);
  const [index, setIndex] = useState(targetIndex);
  const [isPreviewOpen, setIsPreviewOpen] = useState(false);
  const [playback, setPlayback] = useState<VideoPlaybackState>();
  const isScreenFocused = useIsFocus();

  // Also when only the pictures have changed, but not when the same ones were read again.
  const pictureKey = pictures.map(({ large }) => large).join();
  useEffect(() => carousel.current?.snapToItem(targetIndex), [pictureKey, targetIndex]);
  // The focus returns to the slide that opened the preview, which scrolls that one into view.
  useOnChange(isPreviewOpen, (isOpen) => isOpen || carousel.current?.snapToItem(index, false));

  return {
    carousel,
    slides,
    index,
    counter: `${index + 1}/${slides.length}`,
    isPreviewOpen,
    saving: useSavePicture(toast),
    isVideoWatched: Boolean(isVisibleOnScreen) && isScreenFocused && index === 0,
    playbackOf: (id: string) => (playback?.videoId === id ? playback : { videoId: id }),
    setPlayback,
    openPreview: () => setIsPreviewOpen(true),
    closePreview: () => setIsPreviewOpen(false),
    onSnap(snapped: number) {
      if (!isPreviewOpen) setIndex(snapped);
    },
    onPreviewSnap(snapped: number) {
      setIndex(snapped);
      carousel.current?.snapToItem(snapped, false);
    },
  };
}

export type Gallery = ReturnType<typeof useGallery>;
