import { StyleSheet, View } from 'react-native';
import { ButtonText } from '@/components/buttons/ButtonText';
import { SkyButton } from '@/components/buttons/SkyButton';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { AppText } from '@/components/text/AppText';
import { translate } from '@/i18n/translator';
import { theme } from '@/theme/theme';

interface Props {
  isVisible: boolean;
  isDeleting: boolean;
  toggleVisibility: () => void;
  onPressYes: () => void;
  onPressNo: () => void;
}

export function HapusDataModal({ isVisible, isDeleting, toggleVisibility, onPressYes, onPressNo }: Props) {
  if (!isVisible) return null;
  return (
    <BottomSheet title={translate('my_account.delete_data')} onClose={toggleVisibility}>
      <View style={styles.body}>
        <AppText>{translate('my_account.delete_data_confirm')}</AppText>
        <SkyButton loading={isDeleting} style={styles.yes} onPress={onPressYes}>
          {translate('yes')}
        </SkyButton>
        <ButtonText text={translate('no')} disabled={isDeleting} onPress={onPressNo} />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  body: { gap: theme.space.small, paddingHorizontal: theme.space.large, paddingTop: theme.space.small },
  yes: { height: 45, marginTop: theme.space.large },
});
