import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { ButtonText } from '@/components/buttons/ButtonText';
import { useOnChange } from '@/components/hooks/useOnChange';
import { Picture } from '@/components/media/Picture';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { AppText } from '@/components/text/AppText';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import { sheetContent } from './sheetContent';
import { VerifyBottomSheetState } from './VerifyBottomSheetState';

export interface VerifyBottomSheetHandle {
  toggleBottomSheet(): void;
  changeState(state: VerifyBottomSheetState): void;
  /** Also returns to the `state` prop. */
  closeBottomSheet(): void;
}

interface Props {
  ref: Ref<VerifyBottomSheetHandle>;
  state?: VerifyBottomSheetState;
  oldPhone?: string | null;
  oldEmail?: string | null;
  onPressPositive: (state: VerifyBottomSheetState) => void;
  onPressNegative: (state: VerifyBottomSheetState) => void;
  onClose?: () => void;
}

/** Explains the next step of a phone verification. Its owner decides what the buttons do. */
export function VerifyBottomSheet({ ref, state, oldPhone, oldEmail, onClose, ...handlers }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const [chosenState, changeState] = useState<VerifyBottomSheetState>();
  useOnChange(state, () => changeState(undefined));

  function closeBottomSheet() {
    setIsOpen(false);
    changeState(undefined);
    onClose?.();
  }

  useImperativeHandle(ref, () => ({
    toggleBottomSheet: () => (isOpen ? closeBottomSheet() : setIsOpen(true)),
    changeState,
    closeBottomSheet,
  }));

  const shown = chosenState ?? state;
  if (!isOpen || !shown) return null;
  const { picture, title, message, link } = sheetContent(shown, oldPhone ?? '', oldEmail ?? '');
  const hideHeader = shown === VerifyBottomSheetState.RegisterPhone;

  return (
    <BottomSheet useView fitToScreen hideHeader={hideHeader} onClose={closeBottomSheet}>
      <View style={[styles.body, hideHeader && styles.headless]}>
        <Picture source={picture} size={100} style={styles.picture} />
        <AppText font="base16PoppinsBold" align="center">
          {title}
        </AppText>
        <AppText font="base12PoppinsRegular" color={Colors.black500} align="center" lineHeight={20}>
          {message}
        </AppText>
        <Button
          text={translate('continue')}
          style={styles.positive}
          onPress={() => handlers.onPressPositive(shown)}
        />
        {link ? <ButtonText text={link} onPress={() => handlers.onPressNegative(shown)} /> : null}
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  body: { gap: theme.space.small, paddingHorizontal: theme.space.large, paddingBottom: theme.space.small },
  headless: { paddingTop: theme.space.xxl },
  picture: { alignSelf: 'center', marginBottom: theme.space.small },
  positive: { marginTop: theme.space.large },
});
