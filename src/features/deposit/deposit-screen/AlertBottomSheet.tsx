import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { ButtonText } from '@/components/buttons/ButtonText';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';

interface Choice {
  name: string;
  /** Runs after `onClosePress`. */
  onPress?: () => void;
}

interface Props {
  testID: string;
  title: string;
  message: string;
  additionalMessage?: string;
  positiveButton: Choice;
  positiveButtonLoading?: boolean;
  negativeButton?: Choice;
  onClosePress: () => void;
}

export function AlertBottomSheet({ positiveButton, negativeButton, onClosePress, ...props }: Props) {
  const buttonOf = ({ name, onPress }: Choice) => ({
    text: name,
    onPress() {
      onClosePress();
      onPress?.();
    },
  });

  return (
    <BottomSheet testID={props.testID} title={props.title} onClose={onClosePress} disableScroll>
      <View style={styles.body}>
        <AppText testID="txtMessage">{props.message}</AppText>
        {props.additionalMessage ? (
          <AppText testID="txtAdditionalMessage" font="base12Italic" color={Colors.black500}>
            {props.additionalMessage}
          </AppText>
        ) : null}
        <Button
          testID="btnPositive"
          {...buttonOf(positiveButton)}
          loading={props.positiveButtonLoading}
          style={styles.positive}
        />
        {negativeButton && (
          <ButtonText testID="btnNegative" {...buttonOf(negativeButton)} secondaryColor={Colors.black400} />
        )}
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  body: { gap: theme.space.small, paddingHorizontal: theme.space.large, paddingTop: theme.space.small },
  positive: { marginTop: theme.space.medium },
});
