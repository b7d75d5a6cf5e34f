import { useState } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { ButtonText } from '@/components/buttons/ButtonText';
import { StackView } from '@/components/layout/StackView';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { AppText } from '@/components/text/AppText';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Fonts } from '@/theme/Fonts';
import { theme } from '@/theme/theme';

interface Props {
  isLoading: boolean;
  onClose: () => void;
  onPressSave: (title: string) => void;
}

export function SaveCartBottomsheet({ isLoading, onClose, onPressSave }: Props) {
  const [title, setTitle] = useState('');
  return (
    <BottomSheet title={translate('cart.save_cart_title')} onClose={onClose}>
      <StackView style={styles.body}>
        <AppText testID="txtSavecartDescription">{translate('cart.save_cart_description')}</AppText>
        <TextInput
          testID="inputCartName"
          placeholder={translate('cart.save_cart_placeholder')}
          placeholderTextColor={Colors.black400}
          value={title}
          onChangeText={setTitle}
          style={styles.field}
        />
        <Button
          testID="btnSaveCart"
          text={translate('save')}
          loading={isLoading}
          onPress={() => onPressSave(title)}
        />
        <ButtonText testID="btnBatal" text={translate('batal')} onPress={onClose} />
      </StackView>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: theme.space.large },
  field: {
    ...Fonts.style.base14Regular,
    height: 43,
    marginBottom: theme.space.large,
    paddingHorizontal: theme.space.medium,
    color: Colors.black700,
    borderWidth: theme.borderWidths.small,
    borderColor: Colors.black100,
    borderRadius: theme.radius.medium,
  },
});
