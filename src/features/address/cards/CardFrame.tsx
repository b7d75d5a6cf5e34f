import { View, type ViewProps } from 'react-native';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';

interface Props extends Pick<ViewProps, 'testID' | 'style' | 'children'> {
  onPress?: () => void;
}

/** Without `onPress` it is a plain view: a disabled touchable would announce its buttons as disabled too. */
export function CardFrame({ onPress, ...props }: Props) {
  if (!onPress) return <View {...props} />;
  return <TouchableOsResponsive {...props} accessible={false} onPress={onPress} />;
}
