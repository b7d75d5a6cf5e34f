/*
 * Saves a picture to the device and tells the customer how it went. `save` asks for the
 * permission, stores the file and reports; `isSaving` covers the whole of that, the permission
 * dialog included.
 */
import { type RefObject, useState } from 'react';
import type { AlertMessageHandle } from '@/components/dialogs/AlertMessage';
import { translate } from '@/i18n/translator';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { files } from '@/platform/files';
import { permissions } from '@/platform/permissions';
import { systemAlert } from '@/platform/systemAlert';

export function useSavePicture(toast: RefObject<AlertMessageHandle | null>) {
  const navigation = useAppNavigation();
  const [isSaving, setIsSaving] = useState(false);

  async function save(url: string) {
    setIsSaving(true);
    // The answer decides nothing: where the permission is needed, saving fails without it.
    await permissions.request('storage', {
      title: translate('permission.write_external_title'),
      message: translate('permission.write_external_detail'),
      buttonNegative: translate('permission.batal'),
      buttonPositive: translate('permission.ok'),
    });
    try {
      await files.savePicture(url);
      // The toast is looked up after the wait, so it is the one mounted now, and nothing is shown
      // if there is none.
      toast.current?.showAlert({ imageType: 'Success', message: 'Berhasil simpan gambar' });
    } catch {
      const message = 'Gagal simpan gambar';
      if (navigation.isFocused()) toast.current?.showAlert({ imageType: 'Error', message });
      // The customer has gone on, and still waits for the picture.
      else systemAlert.show('', message, [{ text: translate('ok') }]);
    }
    // Reached after success and failure alike, since the catch does not throw the error on.
    setIsSaving(false);
  }

  return { isSaving, save };
}
