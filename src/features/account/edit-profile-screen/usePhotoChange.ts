/*
 * Lets the user pick a picture, uploads it, and reports the outcome in the caller's dialog. After
 * a success the new picture is kept for display, and pressing Ok carries it to the AKUN route.
 */
import { type RefObject, useRef, useState } from 'react';
import type { MessageDialogHandle } from '@/components/dialogs/MessageDialog';
import { useUploadPhoto } from '@/features/member/useUploadPhoto';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { imagePicker } from '@/platform/imagePicker';

const JPEG_QUALITY = 0.5;

export function usePhotoChange(dialog: RefObject<MessageDialogHandle | null>) {
  const navigation = useAppNavigation();
  // Holds the picture between choose and onSuccess, which receives only a message. It is written
  // before the upload starts, so a success finds it set.
  const chosen = useRef<{ uri: string }>(undefined);
  const [uploaded, setUploaded] = useState<{ uri: string }>();

  const [uploadPhoto, { isLoadingUploadPhoto }] = useUploadPhoto({
    onSuccess(message) {
      const source = chosen.current;
      setUploaded(source);
      const onClick = () => navigation.navigate('AKUN', { uri: source && { source } });
      const positiveButton = { name: 'Ok', onClick };
      dialog.current?.showAlert({ message, positiveButton });
    },
    onError: (_code, message) => dialog.current?.showAlert({ message }),
  });

  // A pick that yields no picture ends here, leaving the earlier choice and the shown photo as
  // they were.
  async function choose() {
    const picture = await imagePicker.pick({ quality: JPEG_QUALITY });
    if (!picture) return;
    chosen.current = { uri: picture.uri };
    await uploadPhoto({ data: picture.uri, type: picture.type, source: { uri: picture.uri } });
  }

  return { uploaded, isUploading: isLoadingUploadPhoto, choose };
}
