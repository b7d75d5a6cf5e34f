/*
 * Covers the login page with a maintenance picture for as long as the caller says so.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/media/Picture';
import { Popup } from '@/components/overlays/Popup';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';

/** Cannot be closed. */
export function MaintenanceModal({ visible }: { visible: boolean }) {
  // Popup has no visible prop here, so leaving it out of the tree is what hides it.
  if (!visible) return null;
  return (
    <Popup testID="maintenanceModal">
      <View style={styles.card}>
        <Picture source={Images.maintenance} accessibilityLabel="Sedang dalam perbaikan" size={300} />
      </View>
    </Popup>
  );
}

const styles = StyleSheet.create({
  card: { padding: 10, borderRadius: theme.radius.xl, backgroundColor: Colors.white },
});
