import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SkyButtonLight } from '@/components/buttons/SkyButtonLight';
import { LoadingIndicator } from '@/components/feedback/loaders';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { Touchable } from '@/components/touchables/Touchable';
import type { AppError } from '@/core/errors/AppError';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Fonts } from '@/theme/Fonts';
import { ImageSizes } from '@/theme/ImageSizes';
import { Images } from '@/theme/Images';
import { useBottomPadding } from '@/theme/Metrics';
import { theme } from '@/theme/theme';

interface Props {
  isLoading: boolean;
  isEmpty: boolean;
  /** Shown in place of the empty state: a list that could not be read is not an empty one. */
  error?: AppError;
  onRetry: () => void;
  refreshing?: boolean;
  onRefresh?: () => void;
  footer?: ReactNode;
  children: ReactNode;
}

/** The body of the address book and of the address choice. */
export function AddressPage({ isLoading, isEmpty, error, onRetry, footer, children, ...pull }: Props) {
  const bottomPadding = useBottomPadding(theme.space.xl);
  if (isLoading) return <LoadingIndicator style={styles.page} />;
  const hasFailed = isEmpty && error !== undefined;
  return (
    <ScrollArea
      {...pull}
      showsVerticalScrollIndicator={false}
      style={styles.page}
      contentContainerStyle={bottomPadding}
    >
      {isEmpty ? <NoAddresses error={error} /> : children}
      <View style={[styles.footer, isEmpty && styles.footerOfEmpty]}>
        {hasFailed ? <OutlinedButton label={translate('try_again')} onPress={onRetry} /> : footer}
      </View>
    </ScrollArea>
  );
}

function NoAddresses({ error }: { error?: AppError }) {
  return (
    <View style={styles.empty}>
      <Picture source={Images.emptyAddress} {...ImageSizes.emptyAddress} style={styles.picture} />
      <AppText font="base14PoppinsSemiBold" align="center">
        {error?.message || translate(error ? 'error.undefined' : 'address.empty_address')}
      </AppText>
      {!error && (
        <AppText font="base12Regular" color={Colors.gray150} align="center" lineHeight={18}>
          {translate('address.add_address')}
        </AppText>
      )}
    </View>
  );
}

function OutlinedButton({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <SkyButtonLight onPress={onPress} style={styles.button} styleText={Fonts.style.base14PoppinsMedium}>
      {label}
    </SkyButtonLight>
  );
}

interface FooterProps {
  isDisabled: boolean;
  /** Named under the button. */
  limit?: number;
  onAdd: () => void;
}

export function AddAddressFooter({ isDisabled, limit, onAdd }: FooterProps) {
  const label = translate('navigation.add_address');
  return (
    <>
      {isDisabled ? (
        <Touchable role="button" disabled style={[styles.button, styles.grey]}>
          <AppText font="base14PoppinsMedium" color={Colors.black100} align="center">
            {label}
          </AppText>
        </Touchable>
      ) : (
        <OutlinedButton label={label} onPress={onAdd} />
      )}
      {limit !== undefined && (
        <AppText font="base12Regular" color={Colors.gray150} align="center">
          {translate('address.maks_address', { addressLimit: limit })}
        </AppText>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.gray05 },
  empty: { alignItems: 'center', gap: theme.space.small, marginTop: 80, marginHorizontal: theme.space.xl },
  picture: { marginBottom: theme.space.medium },
  footer: { gap: 15, marginTop: 15, marginHorizontal: theme.space.xl },
  footerOfEmpty: { marginTop: theme.space.xxl },
  button: { height: 38 },
  grey: { justifyContent: 'center', borderRadius: 5, backgroundColor: Colors.gray140 },
});
