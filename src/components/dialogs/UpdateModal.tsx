import { StyleSheet, View } from 'react-native';
import { SkyButton } from '@/components/buttons/SkyButton';
import { Popup } from '@/components/overlays/Popup';
import { AppText } from '@/components/text/AppText';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';

interface Props {
  visible: boolean;
  onPressAction(): void;
}

/** Demands the store's newer version. Nothing closes it. */
export function UpdateModal({ visible, onPressAction }: Props) {
  if (!visible) return null;
  return (
    <Popup>
      <View style={styles.box}>
        <AppText role="alert" align="center">
          {translate('error.update')}
        </AppText>
        <SkyButton onPress={onPressAction} style={styles.button}>
          {translate('ok')}
        </SkyButton>
      </View>
    </Popup>
  );
}

const styles = StyleSheet.create({
  box: {
    width: 320,
    gap: theme.space.xl,
    padding: theme.space.xxl,
    borderRadius: theme.radius.xl,
    backgroundColor: Colors.white,
  },
  button: { height: 40 },
});
