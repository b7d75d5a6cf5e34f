/*
 * Lays out the screen for placing an address on the map. State and actions come from
 * `usePinPointScreen`, which hands them to the map, the panel and the search box. The pin is a
 * picture fixed over the middle, so the customer moves the map beneath it. The search box comes
 * last within the area and is therefore drawn over the map and the panel.
 */
import { StyleSheet, View } from 'react-native';
import { AlertMessage } from '@/components/dialogs/AlertMessage';
import { useKeyboardHeight } from '@/components/hooks/useKeyboardHeight';
import { Container } from '@/components/layout/Container';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { Picture } from '@/components/media/Picture';
import { device } from '@/platform/device';
import { Images } from '@/theme/Images';
import { PinPanel } from './PinPanel';
import { PinPointMapView } from './PinPointMapView';
import { PlaceSearchView } from './PlaceSearchView';
import { usePinPointScreen } from './usePinPointScreen';

export function PinPointAddressScreen() {
  const screen = usePinPointScreen();
  // The panel is taken away while the keyboard is open, which leaves the room above it to the
  // search.
  const isKeyboardHidden = useKeyboardHeight() === 0;
  return (
    <Container>
      <CustomHeader title="Pinpoint Alamat" divider />
      <View style={styles.area}>
        <PinPointMapView {...screen.map} />
        {screen.isMapReady && (
          <View style={styles.pin}>
            <Picture source={Images.locationActive} size={36} />
          </View>
        )}
        {isKeyboardHidden && (
          <PinPanel address={screen.address} onLocate={screen.moveToDevice} onSave={screen.save} />
        )}
        <PlaceSearchView {...screen.searchBox} />
      </View>
      <AlertMessage ref={screen.toast} />
    </Container>
  );
}

/**
 * The box of 40 is centred by `marginLeft: -20`, and `marginTop: -40` puts its lower edge, where
 * the picture rests, on the middle: in an area 600 high it spans 260 to 300. On iOS it sits 15
 * higher, from 245 to 285. `pointerEvents: 'none'` lets drags that begin on the pin reach the map.
 */
const styles = StyleSheet.create({
  area: { flex: 1 },
  pin: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    width: 40,
    height: 40,
    marginTop: device.os === 'ios' ? -55 : -40,
    marginLeft: -20,
    alignItems: 'center',
    justifyContent: 'flex-end',
    pointerEvents: 'none',
  },
});
