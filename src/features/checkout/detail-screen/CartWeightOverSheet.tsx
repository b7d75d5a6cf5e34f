import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDebounce } from '@/components/hooks/useDebounce';
import { StackView } from '@/components/layout/StackView';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { ContactType, EMAIL_SALES } from '@/config/constants';
import { callContact } from '@/features/links/contact';
import { translate } from '@/i18n/translator';
import { theme } from '@/theme/theme';

export interface CartWeightOverSheetHandle {
  show(): void;
  hide(): void;
}

interface Props {
  ref: Ref<CartWeightOverSheetHandle>;
  onClosePress?: () => void;
}

const CONTACTS = [
  { label: 'Email:', value: EMAIL_SALES, kind: ContactType.EMAIL },
  { label: 'Telfon:', value: translate('detail_invoice.cs_number'), kind: ContactType.TELPHON },
  { label: 'WhatsApp:', value: translate('cs_wa'), kind: ContactType.WHATSAPP },
];

const { font } = theme.colors;

export function CartWeightOverSheet({ ref, onClosePress }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const show = useDebounce(() => setIsOpen(true), theme.time.long);
  const hide = () => {
    show.cancel();
    setIsOpen(false);
  };
  useImperativeHandle(ref, () => ({ show, hide }));
  if (!isOpen) return null;

  const close = () => {
    hide();
    onClosePress?.();
  };
  return (
    <BottomSheet
      testID="btmSheetCartWeightOver"
      title={translate('cart.weight_over_title')}
      disableScroll
      onClose={close}
    >
      <StackView spacing={theme.space.medium} style={styles.body}>
        <AppText testID="txtMessage" font="base12Regular" color={font.tertiary}>
          {translate('cart.weight_over_message')}
        </AppText>
        {CONTACTS.map(({ label, value, kind }) => (
          <StackView key={label} testID={`item${label}`} direction="row" align="center">
            <AppText testID="txtItemName" font="base12SemiBold" color={font.primary} style={styles.label}>
              {label}
            </AppText>
            <TouchableOsResponsive
              role="link"
              hitSlop={theme.space.xs}
              onPress={() => callContact(kind, value)}
            >
              <AppText testID="txtItemValue" font="base12PoppinsMedium" color={font.interactive}>
                {value}
              </AppText>
            </TouchableOsResponsive>
          </StackView>
        ))}
      </StackView>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: theme.space.large, paddingBottom: theme.space.large },
  label: { flex: 1 },
});
