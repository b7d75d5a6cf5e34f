import { StyleSheet } from 'react-native';
import { Colors } from '@/theme/Colors';
import { Fonts } from '@/theme/Fonts';
import { theme } from '@/theme/theme';

export const blockStyles = StyleSheet.create({
  block: { marginTop: theme.space.large, marginHorizontal: theme.space.large },
  title: { ...Fonts.style.base16PoppinsMedium, marginBottom: theme.space.xs, color: Colors.blue700 },
});
