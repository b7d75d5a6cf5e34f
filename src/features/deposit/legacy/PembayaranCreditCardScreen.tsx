import { StyleSheet, TextInput, View } from 'react-native';
import { SkyButton } from '@/components/buttons/SkyButton';
import { Container } from '@/components/layout/Container';
import { Content } from '@/components/layout/Content';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { type TranslationKey, translate } from '@/i18n/translator';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { Colors } from '@/theme/Colors';
import { Fonts } from '@/theme/Fonts';
import { ImageSizes } from '@/theme/ImageSizes';
import { Images } from '@/theme/Images';
import { Metrics, useBottomPadding } from '@/theme/Metrics';
import { theme } from '@/theme/theme';

const SAMPLE_TRANSACTION: [hint: TranslationKey, value: string][] = [
  ['payment.merchant_name', 'PT. TORVAK STORE'],
  ['payment.transaction_number', '1A2B3C4D-5E6F-7A8B-9C0D1E2F3A4B5C6D'],
  ['payment.invoice_number', '1000200030'],
  ['payment.transaction_value', 'IDR 1.846.947'],
];

/** A sample form. What is typed stays in its inputs: nothing reads, checks or sends it. */
export function PembayaranCreditCardScreen() {
  const bottomPadding = useBottomPadding(theme.space.large);
  const navigation = useAppNavigation();
  return (
    <Container style={styles.page}>
      <CustomHeader title={translate('navigation.credit_card')} />
      <Content contentContainerStyle={[styles.content, bottomPadding]}>
        <View style={styles.band} />
        <Picture source={Images.masterCardImage} {...ImageSizes.masterCardImage} style={styles.picture} />
        <View style={styles.card}>
          {SAMPLE_TRANSACTION.map(([hint, value]) => (
            <View key={hint}>
              <AppText font="base12Regular" color={Colors.gray60}>
                {translate(hint)}
              </AppText>
              <AppText font="base13SemiBold">{value}</AppText>
            </View>
          ))}
        </View>
        <AppText role="heading" font="base14SemiBold">
          {translate('payment.detail_credit_card')}
        </AppText>
        <Input hint="payment.cc_number" />
        <Input hint="payment.card_brand" />
        <Halves left="payment.valid_til" right="payment.cvv" />
        <AppText role="heading" font="base14SemiBold">
          {translate('payment.detail_info')}
        </AppText>
        <Input hint="payment.cc_name" />
        <Input hint="payment.cc_address" />
        <Halves left="payment.cc_province" right="payment.cc_city" />
        <Halves left="payment.cc_postal_code" />
        <Input hint="payment.cc_email" />
        <Input hint="payment.cc_telp" />
        <SkyButton
          onPress={() => navigation.navigate('SuksesKonfirmasiPembayaranScreen')}
          style={styles.button}
        >
          {translate('payment.process')}
        </SkyButton>
      </Content>
    </Container>
  );
}

function Input({ hint }: { hint: TranslationKey }) {
  const text = translate(hint);
  return (
    <TextInput
      accessibilityLabel={text}
      placeholder={text}
      placeholderTextColor={Colors.gray60}
      style={styles.input}
    />
  );
}

function Halves({ left, right }: { left: TranslationKey; right?: TranslationKey }) {
  return (
    <View style={styles.halves}>
      <View style={styles.half}>
        <Input hint={left} />
      </View>
      <View style={styles.half}>{right ? <Input hint={right} /> : null}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.gray05 },
  content: {
    gap: theme.space.medium,
    padding: theme.space.large,
  },
  band: { position: 'absolute', top: 0, left: 0, right: 0, height: 190, backgroundColor: Colors.blue50 },
  picture: { alignSelf: 'center' },
  card: {
    ...theme.shadows.small,
    gap: theme.space.small,
    padding: theme.space.large,
    borderRadius: 5,
    backgroundColor: Colors.white,
  },
  input: {
    ...Fonts.style.base14Regular,
    height: 44,
    paddingHorizontal: theme.space.medium,
    borderWidth: 1,
    borderColor: Colors.gray30,
    borderRadius: 4,
    color: Colors.black700,
    backgroundColor: Colors.white,
  },
  halves: { flexDirection: 'row', gap: theme.space.medium },
  half: { flex: 1 },
  button: { height: Metrics.button.height },
});
