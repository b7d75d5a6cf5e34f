/*
 * Centres a pickup code and its copy button on one line. What is shown and what is copied are kept
 * apart, so a caller can space out the code for reading while the button still copies it
 * unchanged.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import type { CopyHandler } from '@/features/orders/Order';
import { translate } from '@/i18n/translator';
import { CopyButton } from './CopyButton';
import { sectionStyles } from './Section';

interface Props {
  code: string;
  /** How the code is written, when not as it is copied. */
  shownAs?: string;
  onCopy?: CopyHandler;
  disableDebounce?: boolean;
}

/**
 * `shownAs` falls back to the code itself. The rest, `onCopy` and `disableDebounce`, passes
 * straight to CopyButton.
 */
export function PickupCodeLine({ code, shownAs = code, ...button }: Props) {
  return (
    <View style={[sectionStyles.inline, styles.line]}>
      <AppText testID="txtCode" font="base18SemiBold" style={styles.code}>
        {shownAs}
      </AppText>
      <CopyButton
        {...button}
        testID="btnCopyCode"
        text={code}
        label={translate('detail_invoice.lekas_code_title')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { justifyContent: 'center' },
  code: { flexShrink: 1, letterSpacing: 1 },
});
