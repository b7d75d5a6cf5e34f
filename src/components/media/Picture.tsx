import { Image, type ImageContentFit, type ImageProps, type ImageSource } from 'expo-image';
import { memo } from 'react';
import type { DimensionValue } from 'react-native';
import { device } from '@/platform/device';

/** An entry of `Images`, or a link. */
export type PictureSource = number | string | ImageSource;

export interface PictureProps
  extends Pick<
    ImageProps,
    'style' | 'testID' | 'accessibilityLabel' | 'contentPosition' | 'onLoad' | 'onLoadEnd' | 'onError'
  > {
  source: PictureSource | null | undefined;
  /** Shown until `source` has loaded, and in its place when it is missing or fails. */
  placeholder?: PictureSource;
  /** The side of a square picture. */
  size?: number;
  width?: DimensionValue;
  height?: DimensionValue;
  fit?: ImageContentFit;
  tint?: string;
}

export const Picture = memo(function Picture({
  source,
  size,
  width = size,
  height = size,
  fit = 'contain',
  tint,
  style,
  ...imageProps
}: PictureProps) {
  return (
    <Image
      {...imageProps}
      // Otherwise iOS skips its label. On Android it would leave the button that it lies in, and be read by itself.
      accessible={device.os === 'ios' && Boolean(imageProps.accessibilityLabel)}
      source={source || undefined}
      // Blanks a reused list row, which would otherwise show the previous product while loading.
      recyclingKey={typeof source === 'string' ? source : undefined}
      contentFit={fit}
      placeholderContentFit={fit}
      tintColor={tint}
      style={[{ width, height }, style]}
    />
  );
});

/** Fetches a picture into the cache, ahead of the screen that shows it. */
export async function prefetchPicture(link: string | null | undefined): Promise<void> {
  if (link) await Image.prefetch(link, 'memory-disk');
}
