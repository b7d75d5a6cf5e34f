import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { useOnMount } from '@/components/hooks/useOnMount';
import {
  initialNotification,
  notificationMessage,
  notificationOpen,
  registerAppListener,
} from '@/core/push/pushMessaging';
import { isWebAddress } from '@/platform/webAddress';

/** Registers for push messages, and hands over the link of one that was tapped, if it is a web address. */
export function usePushNotification(onOpen: (url: string) => void): void {
  const open = useLatestCallback((url: string | undefined) => {
    if (url && isWebAddress(url)) onOpen(url);
  });

  useOnMount(() => {
    void registerAppListener();
    void initialNotification(open);
    const stopOpening = notificationOpen(open);
    const stopReceiving = notificationMessage();
    return () => {
      stopOpening();
      stopReceiving();
    };
  });
}
