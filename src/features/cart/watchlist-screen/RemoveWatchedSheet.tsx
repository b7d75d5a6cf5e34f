/*
 * Asks for confirmation in a bottom sheet before one product leaves the watchlist. It keeps no
 * state: the parent supplies the product name, the progress flag and both handlers, and decides
 * how long the sheet is mounted.
 */
import { StyleSheet } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { SkyButtonLight } from '@/components/buttons/SkyButtonLight';
import { StackView } from '@/components/layout/StackView';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { AppText } from '@/components/text/AppText';
import { theme } from '@/theme/theme';

interface Props {
  name: string;
  /**
   * While true, the cancel button loses its handler and is dimmed to 0.4, and the remove button
   * shows its loading state.
   */
  isLoading: boolean;
  /**
   * Pressing remove does not close the sheet from here; the parent has to do that once the removal
   * is done.
   */
  onRemove: () => void;
  onClose: () => void;
}

export function RemoveWatchedSheet({ name, isLoading, onRemove, onClose }: Props) {
  return (
    <BottomSheet title="Hapus 1 Produk?" onClose={onClose}>
      <StackView style={styles.body}>
        <AppText style={styles.text}>{`${name} akan dikeluarkan dari watchlist`}</AppText>
        <Button text="Hapus" loading={isLoading} onPress={onRemove} />
        <SkyButtonLight onPress={isLoading ? undefined : onClose} style={isLoading && styles.inert}>
          Batal
        </SkyButtonLight>
      </StackView>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: theme.space.large },
  text: { marginBottom: theme.space.large },
  inert: { opacity: 0.4 },
});
