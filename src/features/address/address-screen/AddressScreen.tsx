import { StyleSheet } from 'react-native';
import { SkyButton } from '@/components/buttons/SkyButton';
import { AlertMessage } from '@/components/dialogs/AlertMessage';
import { MessageDialog } from '@/components/dialogs/MessageDialog';
import { LoadingModal } from '@/components/feedback/loaders';
import { Container } from '@/components/layout/Container';
import { Content } from '@/components/layout/Content';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { SectionSpacer } from '@/components/layout/separators';
import { CheckBox } from '@/components/selection/CheckBox';
import { translate } from '@/i18n/translator';
import { useRouteParams } from '@/navigation/useAppNavigation';
import { Colors } from '@/theme/Colors';
import { Fonts } from '@/theme/Fonts';
import { Metrics, useBottomPadding } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import { hasPinMismatch } from './addressForm';
import { FormCard, ReceiverFields, SenderFields } from './formCards';
import { PinSection } from './PinSection';
import { useAddressScreen } from './useAddressScreen';

export function AddressScreen() {
  const { type, address } = useRouteParams('AddressScreen');
  // Of two addresses tapped quickly, the second takes over the route of the first.
  return <AddressFormPage key={`${type} ${address?.id}`} />;
}

function AddressFormPage() {
  const bottomPadding = useBottomPadding();
  const { form, mode, ...screen } = useAddressScreen();
  return (
    <Container>
      <CustomHeader backId="back.addressForm" title={screen.title} divider />
      <Content contentContainerStyle={bottomPadding}>
        {mode.isDropship && (
          <>
            <FormCard title={translate('address.shipper')}>
              <SenderFields form={form} />
            </FormCard>
            <SectionSpacer />
          </>
        )}
        <FormCard title={translate(mode.isDropship ? 'address.receiver' : 'address.title_address_detail')}>
          <ReceiverFields
            form={form}
            onPressRegion={screen.openRegionSearch}
            onPressPostalCode={screen.openPostalCodes}
          />
          {mode.isPinPoint && (
            <PinSection
              pin={form.values.pin}
              isMismatched={hasPinMismatch(form.values)}
              onPress={screen.openMap}
            />
          )}
          {!mode.isDropship && (
            <CheckBox
              label="Jadikan sebagai alamat utama pengiriman"
              labelLines={2}
              labelStyle={styles.checkLabel}
              checked={form.values.isPrimary}
              onChange={form.togglePrimary}
            />
          )}
        </FormCard>
        <SkyButton loading={screen.isSaving && !mode.isPinPoint} onPress={screen.save} style={styles.save}>
          {translate('save')}
        </SkyButton>
      </Content>
      <LoadingModal visible={screen.isSaving && mode.isPinPoint} />
      <MessageDialog ref={screen.dialog} />
      <AlertMessage ref={screen.toast} />
    </Container>
  );
}

const styles = StyleSheet.create({
  checkLabel: { ...Fonts.style.base13Regular, color: Colors.black700 },
  save: { height: Metrics.button.height, margin: theme.space.xl },
});
