/*
 * Shows bank transfer as the way to pay, with a ticked box and the bank's logo. There is nothing
 * to choose: the box is fixed as active and has no handler, and the name and logo are literals.
 * Offering a second method would need props or state here.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/media/Picture';
import { CheckBox2 } from '@/components/selection/CheckBox2';
import { AppText } from '@/components/text/AppText';
import { Section, sectionStyles } from '@/features/orders/views/Section';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { ImageSizes } from '@/theme/ImageSizes';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';

export function CheckoutPaymentMethod() {
  return (
    <Section>
      <AppText testID="paymentMethodTitle" role="heading" font="base14PoppinsSemiBold">
        {translate('navigation.payment_method')}
      </AppText>
      <View style={[sectionStyles.inline, styles.frame]}>
        <CheckBox2 active size={18} />
        <AppText testID="paymentMethod" font="base14SemiBold" style={styles.name}>
          Bank Transfer
        </AppText>
        <Picture testID="paymentImage" source={Images.bcaNoBorder} {...ImageSizes.bcaNoBorder} />
      </View>
    </Section>
  );
}

/**
 * The name takes the free width, which pushes the logo to the frame's far edge.
 */
const styles = StyleSheet.create({
  frame: { padding: theme.space.medium, borderWidth: 1, borderColor: Colors.black50, borderRadius: 5 },
  name: { flex: 1 },
});
