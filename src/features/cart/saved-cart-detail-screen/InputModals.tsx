import { type RefObject, useRef, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { SkyButton } from '@/components/buttons/SkyButton';
import { SkyButtonLight } from '@/components/buttons/SkyButtonLight';
import { StackView } from '@/components/layout/StackView';
import { ScreenPopup } from '@/components/overlays/Popup';
import { AppText } from '@/components/text/AppText';
import { Touchable } from '@/components/touchables/Touchable';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Fonts } from '@/theme/Fonts';
import { theme } from '@/theme/theme';

interface Actions {
  /** Closes the dialog. */
  onPress: () => void;
  onPressAction: (title: string) => void;
}

/** The rename dialog. Its field starts with `data`, and keeps what was typed while the dialog is closed. */
export function InputModals({
  visible,
  data = 'Cart',
  ...actions
}: Actions & { visible: boolean; data?: string }) {
  const typed = useRef(data);
  if (!visible) return null;
  return (
    <ScreenPopup>
      <Touchable accessible={false} onPress={actions.onPress} style={StyleSheet.absoluteFill} />
      <RenameForm typed={typed} {...actions} />
    </ScreenPopup>
  );
}

// A popup hands its content on one render late, which a text field must not be: the text's state lives in here.
function RenameForm({ typed, onPress, onPressAction }: Actions & { typed: RefObject<string> }) {
  const [title, setTitle] = useState(typed.current);
  function type(text: string) {
    typed.current = text;
    setTitle(text);
  }

  return (
    <View style={styles.box}>
      <AppText font="base12Regular" color={Colors.gray75}>
        {translate('modals.ubah')}
      </AppText>
      <TextInput
        testID="inputRenameCart"
        accessibilityLabel={translate('modals.ubah')}
        maxLength={30}
        value={title}
        onChangeText={type}
        style={styles.field}
      />
      <StackView direction="row" spacing={theme.space.large}>
        <SkyButtonLight style={styles.button} onPress={onPress}>
          {translate('batal')}
        </SkyButtonLight>
        <SkyButton style={styles.button} disabled={!title} onPress={() => onPressAction(title)}>
          {translate('modals.simpan')}
        </SkyButton>
      </StackView>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    width: 320,
    height: 200,
    padding: theme.space.xxl,
    alignItems: 'center',
    justifyContent: 'space-between',
    borderRadius: theme.radius.xl,
    backgroundColor: Colors.white,
  },
  field: {
    ...Fonts.style.base14Regular,
    alignSelf: 'stretch',
    height: 40,
    textAlign: 'center',
    color: Colors.black700,
    borderBottomWidth: theme.borderWidths.small,
    borderBottomColor: Colors.blue500,
  },
  button: { width: 100, height: 40 },
});
