/*
 * Reads the announcements from the app store and draws them as a bulleted list in an orange box,
 * or nothing when there are none.
 */
import { StyleSheet } from 'react-native';
import { StackView } from '@/components/layout/StackView';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';

/** The shop's checkout announcements. */
export function CartInformation() {
  // Undefined until a payload is there. The selector returns the store's own array, not a copy, so
  // unrelated store changes do not redraw the box.
  const messages = useAppSelector((state) => state.cartInformationMessage.payload?.data);
  // With nothing drawn, the measuring wrapper in CartContent reports a height of 0. Each text
  // below serves as its row's key, so the messages have to differ.
  if (!messages?.length) return null;
  return (
    <StackView spacing={15} style={styles.box}>
      <StackView direction="row" align="center">
        <Picture source={Images.informationOrange} size={18} tint={Colors.white} />
        <AppText font="base14SemiBold" color={Colors.white}>
          {translate('information')}
        </AppText>
      </StackView>
      {messages.map((message) => (
        <StackView key={message} direction="row">
          <AppText font="base7Bold" color={Colors.white} lineHeight={18} aria-hidden>
            ⬤
          </AppText>
          <AppText font="base12Regular" color={Colors.white} lineHeight={18} style={styles.message}>
            {message}
          </AppText>
        </StackView>
      ))}
    </StackView>
  );
}

/**
 * flex gives the message the width beside its bullet, so long text wraps there. Bullet and text
 * share a line height of 18, which keeps the bullet level with the first line.
 */
const styles = StyleSheet.create({
  box: {
    marginTop: theme.space.small,
    marginHorizontal: theme.space.small,
    padding: theme.space.large,
    borderRadius: 9,
    backgroundColor: Colors.orange40,
  },
  message: { flex: 1 },
});
