import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';

interface Props {
  image: string | null;
  buttonWidth: number;
  style: StyleProp<ViewStyle>;
  onPressInfo: () => void;
}

export function EventPicture({ image, buttonWidth, style, onPressInfo }: Props) {
  return (
    <View style={[styles.banner, style]}>
      <Picture source={image} fit="cover" contentPosition="left" style={StyleSheet.absoluteFill} />
      <TouchableOsResponsive
        role="button"
        onPress={onPressInfo}
        style={[styles.button, { width: buttonWidth }]}
      >
        <AppText font="base12SemiBold" color={Colors.white}>
          {translate('event.syarat')}
        </AppText>
      </TouchableOsResponsive>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    overflow: 'hidden',
    backgroundColor: Colors.black100,
  },
  button: {
    height: 25,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: 10,
    backgroundColor: 'rgba(50, 50, 50, 0.3)',
  },
});
