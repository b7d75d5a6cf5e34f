/*
 * Sends a new profile photo through the store, after checking its size on the device. A photo that
 * fails the check is reported at once and dispatches nothing; one that passes is reported when the
 * upload flag in the profile state falls.
 */
import { useFlagFell } from '@/components/hooks/useFlagFell';
import { transformErrorCode } from '@/core/errors/transformError';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { translate } from '@/i18n/translator';
import { files } from '@/platform/files';
import { ProfileActions } from '@/state/member/profile';
import type { ResultListener } from './ResultListener';

type Photo = Parameters<typeof ProfileActions.photoRequest>[0];

/**
 * The limit itself still passes: 1,500,000 bytes are sent and 1,500,001 are refused.
 */
const MAX_PHOTO_BYTES = 1_500_000;

export function useUploadPhoto(listener: ResultListener) {
  const dispatch = useAppDispatch();
  const { isFetchingUpload, isFailure, error } = useAppSelector((state) => state.profile);

  useFlagFell(isFetchingUpload, () => {
    if (isFailure) transformErrorCode(error, listener);
    else listener.onSuccess?.(translate('edit_profile.success'));
  });

  async function uploadPhoto(photo: Photo) {
    // An unreadable file becomes undefined rather than a rejection, which keeps it apart from a
    // real size of 0.
    const bytes = await files.size(photo.data).catch(() => undefined);
    if (bytes === undefined) listener.onError?.('', translate('edit_profile.image_upload_fail'));
    else if (bytes > MAX_PHOTO_BYTES)
      listener.onError?.('', translate('edit_profile.image_upload_size_fail'));
    else dispatch(ProfileActions.photoRequest(photo));
  }

  return [uploadPhoto, { isLoadingUploadPhoto: isFetchingUpload }] as const;
}
