import { useRef, useState } from 'react';
import type { AlertMessageHandle } from '@/components/dialogs/AlertMessage';
import { translate } from '@/i18n/translator';
import { files } from '@/platform/files';
import { permissions } from '@/platform/permissions';

export function useSavePicture() {
  const toast = useRef<AlertMessageHandle>(null);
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
      toast.current?.showAlert({ imageType: 'Success', message: 'Berhasil simpan gambar' });
    } catch {
      toast.current?.showAlert({ imageType: 'Error', message: 'Gagal simpan gambar' });
    }
    setIsSaving(false);
  }

  return { toast, isSaving, save };
}
