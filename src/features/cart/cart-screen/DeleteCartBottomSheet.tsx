import { StyleSheet } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { ButtonText } from '@/components/buttons/ButtonText';
import { StackView } from '@/components/layout/StackView';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { AppText } from '@/components/text/AppText';
import { translate } from '@/i18n/translator';
import { theme } from '@/theme/theme';

interface Props {
  isLoading: boolean;
  onClose: () => void;
  onPressBatal: () => void;
  onPressDelete: () => void;
}

export function DeleteCartBottomSheet({ isLoading, onClose, onPressBatal, onPressDelete }: Props) {
  return (
    <BottomSheet title="Hapus Produk" onClose={onClose}>
      <StackView style={styles.body}>
        <AppText style={styles.question}>Apakah anda yakin ingin menghapus produk?</AppText>
        <Button testID="btnBatal" text={translate('batal')} onPress={onPressBatal} />
        <ButtonText testID="btnDeleteOnly" text="Hapus" loading={isLoading} onPress={onPressDelete} />
      </StackView>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: theme.space.large },
  question: { marginBottom: theme.space.large },
});
