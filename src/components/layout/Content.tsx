import { ScrollView, type ScrollViewProps } from 'react-native';
import { SafeKeyboardView } from './SafeKeyboardView';

type Props = Pick<ScrollViewProps, 'bounces' | 'style' | 'contentContainerStyle' | 'testID' | 'children'>;

/** The scrolling body of a form. */
export function Content({ bounces = false, ...props }: Props) {
  return (
    <SafeKeyboardView>
      <ScrollView {...props} bounces={bounces} keyboardShouldPersistTaps="handled" />
    </SafeKeyboardView>
  );
}
