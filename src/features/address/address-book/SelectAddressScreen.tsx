import { AlertMessage } from '@/components/dialogs/AlertMessage';
import { useOnMount } from '@/components/hooks/useOnMount';
import { Container } from '@/components/layout/Container';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { useAddressLimit } from '@/features/address/addressLimit';
import { useUserAddressViewModel } from '@/features/address/addressViewModels';
import { ItemSettingAddress } from '@/features/address/cards/ItemSettingAddress';
import { useErrorToast } from '@/features/address/useErrorToast';
import { CurrentAuthenticatedMemberAddressDocument } from '@/graphql/generated/operations';
import { translate } from '@/i18n/translator';
import type { LegacyMemberAddress } from '@/navigation/params/address';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { AddAddressFooter, AddressPage } from './AddressPage';
import { useWhenCurrent } from './useWhenCurrent';

const DEFAULT_LIMIT = 3;

export function SelectAddressScreen() {
  const navigation = useAppNavigation();
  const { addressId, onChooseAddress } = useRouteParams('SelectAddressScreen');
  const limit = useAddressLimit(DEFAULT_LIMIT);
  const { toast, showError } = useErrorToast();
  const [request, list] = useUserAddressViewModel({
    // Without cards, the page itself shows the message.
    onError: (error): void => void (list.data?.length && showError(error)),
  });
  const { data: addresses = [], loading, error } = list;
  const [whenCurrent, isWaiting] = useWhenCurrent(CurrentAuthenticatedMemberAddressDocument, list, request);
  useOnMount(request);

  const add = () => navigation.navigate('AddressScreen', { type: 'add' });
  const edit = (address: LegacyMemberAddress) =>
    whenCurrent(() => navigation.navigate('AddressScreen', { type: 'edit', address }));
  const choose = (address: LegacyMemberAddress) => {
    onChooseAddress?.(address);
    navigation.goBack();
  };

  return (
    <Container>
      <CustomHeader title={translate('navigation.choose_address')} divider />
      <AddressPage
        isLoading={loading !== false && addresses.length === 0}
        isEmpty={addresses.length === 0}
        error={error}
        onRetry={request}
        footer={
          <AddAddressFooter
            isDisabled={isWaiting || (limit !== undefined && addresses.length >= limit)}
            limit={limit}
            onAdd={add}
          />
        }
      >
        {addresses.map((address) => (
          <ItemSettingAddress
            key={address.encodedId}
            data={address}
            showBorder
            showMainbagde
            showEditButton
            isWaiting={isWaiting}
            showRadioButton
            radioButtonActive={address.encodedId === addressId}
            onPressEdit={edit}
            onPressContainer={choose}
          />
        ))}
      </AddressPage>
      <AlertMessage ref={toast} />
    </Container>
  );
}
