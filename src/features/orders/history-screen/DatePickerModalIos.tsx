import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SkyButton } from '@/components/buttons/SkyButton';
import { BottomBar } from '@/components/layout/BottomBar';
import { ScreenPopup } from '@/components/overlays/Popup';
import { Touchable } from '@/components/touchables/Touchable';
import { translate } from '@/i18n/translator';
import { DateSelector } from '@/platform/DateSelector';
import { device } from '@/platform/device';
import { Colors } from '@/theme/Colors';

interface Props {
  isVisible: boolean;
  /** "close" is a tap outside the panel. */
  selectButton: (result: Date | 'close') => void;
}

export function DatePickerModalIos({ isVisible, selectButton }: Props) {
  const [date, setDate] = useState(() => new Date());
  if (!isVisible) return null;
  return (
    <ScreenPopup backdropColor={Colors.transparent}>
      <View style={StyleSheet.absoluteFill}>
        <Touchable accessibilityLabel="Tutup" onPress={() => selectButton('close')} style={styles.outside} />
        <BottomBar>
          {device.os === 'ios' && (
            <DateSelector display="spinner" value={date} maximumDate={new Date()} onChange={setDate} />
          )}
          <SkyButton onPress={() => selectButton(date)}>{translate('ok')}</SkyButton>
        </BottomBar>
      </View>
    </ScreenPopup>
  );
}

const styles = StyleSheet.create({
  outside: { flex: 1 },
});
