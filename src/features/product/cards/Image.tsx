import { Picture, type PictureProps } from '@/components/media/Picture';

interface Props extends Pick<PictureProps, 'style'> {
  source: { uri?: string | null };
}

/** A product's picture. Given another product, it is blank until that one has loaded. */
export function Image({ source, style }: Props) {
  return <Picture testID="imgProduct" source={source.uri} style={style} />;
}
