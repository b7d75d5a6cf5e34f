/*
 * Puts the anniversary promotion over the home, either as a pop-up or as a side banner.
 * useHutTorvak says which is due, and closing the pop-up turns it into the banner. The banner's
 * handle goes into a ref owned by the caller, who can thus move it too.
 */
import type { RefObject } from 'react';
import { useTimeout } from '@/components/hooks/useTimeout';
import { HUT_TORVAK_OVERLAY_URL, HUT_TORVAK_POP_UP_URL } from '@/config/constants';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { OverlayHutTorvak, type OverlayHutTorvakHandle } from './OverlayHutTorvak';
import { PopUpHutTorvak } from './PopUpHutTorvak';
import { useHutTorvak } from './useHutTorvak';

const SLIDE_IN_DELAY_MS = 200;

interface Props {
  overlayRef: RefObject<OverlayHutTorvakHandle | null>;
  isFocused: boolean;
}

export function Anniversary({ overlayRef, isFocused }: Props) {
  const navigation = useAppNavigation();
  const [closeHutTorvak, { popUp, overlay }] = useHutTorvak();
  // The banner mounts shifted out, and this call slides it in without waiting for a scroll.
  useTimeout(() => overlayRef.current?.swipeInFull(), overlay && isFocused ? SLIDE_IN_DELAY_MS : null);

  const openPage = (url: string) => navigation.navigate('WebViewScreen', { url });

  return (
    <>
      <PopUpHutTorvak
        visible={popUp && isFocused}
        onPressClose={closeHutTorvak}
        onPress={() => {
          // Not awaited: the page opens without waiting for the closing time to be stored.
          void closeHutTorvak();
          openPage(HUT_TORVAK_POP_UP_URL);
        }}
      />
      {overlay && <OverlayHutTorvak ref={overlayRef} onPress={() => openPage(HUT_TORVAK_OVERLAY_URL)} />}
    </>
  );
}
