import { useState } from 'react';
import { Picture, type PictureSource } from '@/components/media/Picture';
import { Images } from '@/theme/Images';

interface Props {
  source: PictureSource | undefined;
  size: number;
  radius: number;
}

/** The default picture stands in for a photo that is missing or cannot be loaded. */
export function ProfilePhoto({ source, size, radius }: Props) {
  const [failed, setFailed] = useState<PictureSource>();
  const photo = source === failed ? undefined : source;
  return (
    <Picture
      accessibilityLabel="Foto profil"
      source={photo || Images.defaultProfile}
      placeholder={photo ? Images.torvakLoading : undefined}
      size={size}
      fit="cover"
      style={{ borderRadius: radius }}
      onError={() => setFailed(source)}
    />
  );
}
