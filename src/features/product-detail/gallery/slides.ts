/*
 * Describes a slide as either a picture or a video, told apart by `videoId`.
 */
import { NO_IMAGE } from '@/config/constants';
import type { ProductImage } from '@/graphql/generated/schema';

export type PictureSlide = Pick<ProductImage, 'original' | 'large' | 'medium'>;
export type Slide = PictureSlide | { videoId: string };

/**
 * A constant array keeps its identity between draws, on which `useGallery` memoises.
 */
const PLACEHOLDERS: readonly PictureSlide[] = [NO_IMAGE];

export const picturesOrPlaceholder = (images: readonly PictureSlide[] | null | undefined) =>
  images?.length ? images : PLACEHOLDERS;

export const isVideo = (slide: Slide) => 'videoId' in slide;
