/*
 * Drives the screen on which an address is pinned to a map, joining the pin, the place search, the
 * start position and the save. With `coords` in the route the pin is decoded on mount; without
 * them the map opens at the default coordinate and a start is looked for after a delay. Later
 * moves go through `usePin`, whose count of moves tells a slow answer that it has been overtaken.
 */
import { useRef, useState } from 'react';
import type { AlertMessageHandle } from '@/components/dialogs/AlertMessage';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { useOnMount } from '@/components/hooks/useOnMount';
import { useTimeout } from '@/components/hooks/useTimeout';
import { DEFAULT_COORDINATE } from '@/config/constants';
import { useOnReturn } from '@/core/view-model/useOnReturn';
import { translate } from '@/i18n/translator';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { keyboard } from '@/platform/keyboard';
import { location } from '@/platform/location';
import { Images } from '@/theme/Images';
import { findStart } from './findStart';
import type { PlaceSearchHandle } from './PlaceSearchView';
import type { PlaceResult } from './placeSearch';
import { usePin } from './usePin';
import { usePlaceSearch } from './usePlaceSearch';

const PERMISSION_DELAY_MS = 1000;
const NO_POSITION = 'Lokasi anda tidak tedeteksi, aktifkan lokasi di pengaturan perangkat';

export function usePinPointScreen() {
  const navigation = useAppNavigation();
  const { coords, postalCode, searchPlace, onSavePinPointAddress } = useRouteParams('PinPointAddressScreen');
  const pin = usePin(coords ?? DEFAULT_COORDINATE);
  const search = usePlaceSearch();
  const searchBox = useRef<PlaceSearchHandle>(null);
  const toast = useRef<AlertMessageHandle>(null);

  // A start position that arrives late must not undo what the customer has chosen meanwhile.
  const [isUntouched] = useState(pin.watchMoves);
  async function moveToStart() {
    // Null means that the lookup threw and undefined that it found no start. The first marks the
    // pin as failed; the second decodes the default coordinate, where the map already is.
    const start = await findStart(searchPlace).catch(() => null);
    if (!isUntouched()) return;
    if (start === null) pin.fail();
    else if (start) pin.moveTo(start);
    else void pin.decode(DEFAULT_COORDINATE);
  }
  useTimeout(moveToStart, coords ? null : PERMISSION_DELAY_MS);
  useOnMount(() => {
    if (coords) void pin.decode(coords);
  });

  // `fail` does not count as a move, so after a failed start lookup `isUntouched()` still holds
  // and the start is looked for again. Once a decode or a move has begun, the current centre is
  // decoded instead.
  const tryAgain = () => void (isUntouched() ? moveToStart() : pin.decode(pin.currentRegion()));
  useOnReturn(pin.hasFailed ? tryAgain : undefined);

  async function moveToDevice() {
    // Taken before the wait, so that a drag or a chosen place in the meantime makes the device's
    // position void.
    const hasStayed = pin.watchMoves();
    const position = await location.getCurrentPosition().catch(() => undefined);
    if (!position) toast.current?.showAlert({ message: NO_POSITION, image: Images.warning });
    else if (hasStayed()) pin.moveTo(position);
  }

  const refuse = (message: string) => toast.current?.showAlert({ message, image: Images.errorDashed });
  const save = useLatestCallback(() => {
    const { address } = pin;
    // This also stops a save while the address is still undefined, during a lookup, or null after
    // one without a result.
    if (!address?.postalCode) return refuse('Alamat harus mengandung kode pos');
    // Compared only if the route brought a postal code: with 40111 there, an address in 40112 is
    // refused.
    if (postalCode && postalCode !== address.postalCode) {
      return refuse(translate('address.pin_point_postal_not_same'));
    }
    onSavePinPointAddress({
      address: address.formattedAddress,
      postalCode: address.postalCode,
      // The map may still be on its way to the address's position.
      coords: { ...pin.currentRegion(), ...address.position },
    });
    navigation.goBack();
  });

  return {
    toast,
    isMapReady: pin.isMapReady,
    address: pin.address,
    moveToDevice,
    save,
    map: {
      ...pin.mapProps,
      ref: pin.map,
      onMapPress() {
        searchBox.current?.blurFocuse();
        pin.map.current?.enableScroll();
        keyboard.dismiss();
      },
    },
    searchBox: {
      ref: searchBox,
      searchValue: search.text,
      searchResults: search.results,
      onSearchValueChange: search.changeText,
      // Scrolling stays off until the map is pressed or a place is chosen; both handlers turn it
      // on again.
      onFocuseSearch: () => pin.map.current?.disableScroll(),
      onSelectAddress(place: PlaceResult) {
        pin.map.current?.enableScroll();
        search.clearTextOnly();
        // The search has already geocoded the place, so passing the result on saves the pin a
        // lookup.
        pin.moveTo(place.coordinate, place.geocode);
      },
    },
  };
}
