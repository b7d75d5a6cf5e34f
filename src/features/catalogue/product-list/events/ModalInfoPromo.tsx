import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { AppText } from '@/components/text/AppText';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Fonts } from '@/theme/Fonts';
import { Metrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';

export interface InfoPromoHandle {
  showAlert(description: string | null, terms: string | null): void;
}

const SIZE = { height: 0.6 * Metrics.screenHeight };

export function ModalInfoPromo({ ref }: { ref: Ref<InfoPromoHandle> }) {
  const [texts, setTexts] = useState<{ description: string | null; terms: string | null }>();
  useImperativeHandle(
    ref,
    () => ({ showAlert: (description, terms) => setTexts({ description, terms }) }),
    [],
  );
  if (!texts) return null;

  const missing = translate('error.undefined');
  return (
    <BottomSheet title="Info Promo" fitToScreen size={SIZE} onClose={() => setTexts(undefined)}>
      <View style={styles.body}>
        <AppText font="base14PoppinsSemiBold">{translate('event.deskripsi')}</AppText>
        <AppText style={styles.text}>{texts.description ?? missing}</AppText>
        <AppText font="base14PoppinsSemiBold">{translate('event.sdk')}</AppText>
        {texts.terms ? <Terms text={texts.terms} /> : <AppText style={styles.text}>{missing}</AppText>}
      </View>
    </BottomSheet>
  );
}

function Terms({ text }: { text: string }) {
  const terms = text.split(/\r?\n/).map((line, index) => ({ line, number: index + 1 }));
  return (
    <View>
      {terms.map(({ line, number }) => (
        <View key={number} style={styles.term}>
          {line !== '' && terms.length > 1 && <AppText style={styles.text}>{`${number}. `}</AppText>}
          <AppText style={[styles.text, styles.line]}>{line}</AppText>
        </View>
      ))}
    </View>
  );
}

const LINE_HEIGHT = 20;

const styles = StyleSheet.create({
  body: { gap: theme.space.small, paddingHorizontal: theme.space.large },
  text: { ...Fonts.style.base13Regular, lineHeight: LINE_HEIGHT, color: Colors.black500 },
  term: { flexDirection: 'row', minHeight: LINE_HEIGHT },
  line: { flex: 1 },
});
