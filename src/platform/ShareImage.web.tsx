/*
 * Paints the picture and a price band below it on a canvas outside the page, and reports the
 * result as a PNG. This happens once, on mount, so later props change nothing.
 */
import { useEffect, useEffectEvent } from 'react';
import type { ShareImageProps } from './ShareImage';

const SIZE = 360;
const BAND = 56;

async function draw({ imageUrl, price, normalPrice = '', discount = '', color }: ShareImageProps) {
  // `crossOrigin` has to be set before `src` starts the download. Without it, a picture from
  // another origin taints the canvas and `toDataURL` throws.
  const picture = Object.assign(new Image(), { crossOrigin: 'anonymous', src: imageUrl });
  await picture.decode();
  const canvas = Object.assign(document.createElement('canvas'), { width: SIZE, height: SIZE + BAND });
  const pen = canvas.getContext('2d');
  if (!pen) return null;
  pen.drawImage(picture, 0, 0, SIZE, SIZE);
  pen.fillStyle = color;
  pen.fillRect(0, SIZE, SIZE, BAND);
  pen.fillStyle = 'white';
  pen.font = 'bold 22px sans-serif';
  pen.fillText(price, 12, SIZE + 36);
  pen.font = '14px sans-serif';
  pen.textAlign = 'right';
  pen.fillText(`${normalPrice}  ${discount}`, SIZE - 12, SIZE + 34);
  return canvas.toDataURL('image/png');
}

export function ShareImage(props: ShareImageProps) {
  // A picture that fails to load or decode ends here as null.
  const generate = useEffectEvent(() => draw(props).then(props.onDone, () => props.onDone(null)));
  useEffect(() => void generate(), []);
  return null;
}
