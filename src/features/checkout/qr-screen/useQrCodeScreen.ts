import { useRef, useState } from 'react';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { useOnMount } from '@/components/hooks/useOnMount';
import { useOnReturn } from '@/core/view-model/useOnReturn';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { permissions } from '@/platform/permissions';

async function askForCamera(): Promise<boolean> {
  const answer = await permissions.request('camera');
  return (answer === 'unavailable' ? await permissions.request('camera') : answer) === 'granted';
}

export function useQrCodeScreen() {
  const navigation = useAppNavigation();
  const { shipping_method: method = {} } = useRouteParams('QrCodeScreen');
  const [cameraPermission, setCameraPermission] = useState<boolean>();
  useOnMount(() => void askForCamera().then(setCameraPermission));
  // From the system's settings. Asking there anew would bring its question up once more.
  const look = async () => setCameraPermission((await permissions.check('camera')) === 'granted');
  useOnReturn(cameraPermission === false ? look : undefined);

  // The scanner reports a code for as long as it is in view.
  const hasRead = useRef(false);
  const read = useLatestCallback((token: string) => {
    if (!token || hasRead.current) return;
    hasRead.current = true;
    navigation.replace('CheckoutScreen', { qrData: { method, token } });
  });

  return { cameraPermission, read };
}
