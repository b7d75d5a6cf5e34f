import { Image } from 'react-native';

/** A remote picture's own size; absent if it cannot be had. */
export const naturalSizeOf = (uri: string) =>
  new Promise<{ width: number; height: number } | undefined>((resolve) =>
    Image.getSize(
      uri,
      (width, height) => resolve(width ? { width, height } : undefined),
      () => resolve(undefined),
    ),
  );
