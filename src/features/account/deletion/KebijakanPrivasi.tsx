import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ButtonText } from '@/components/buttons/ButtonText';
import { MessageDialog } from '@/components/dialogs/MessageDialog';
import { useMessageDialog } from '@/components/hooks/useMessageDialog';
import { useWhenInFront } from '@/components/hooks/useWhenInFront';
import { BottomBar } from '@/components/layout/BottomBar';
import { Container } from '@/components/layout/Container';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { useDeleteServerData } from '@/features/account/useDeleteServerData';
import { useDeleteLocalData } from '@/features/member/useDeleteLocalData';
import { translate } from '@/i18n/translator';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import { HapusDataModal } from './HapusDataModal';
import { TermsText } from './TermsText';
import { privacyPolicyTerms } from './terms';

/** Lets a visitor delete the cart and the browsing history. */
export function KebijakanPrivasi() {
  const navigation = useAppNavigation();
  const whenInFront = useWhenInFront();
  const [dialogRef, showError] = useMessageDialog();
  const [isAsking, setIsAsking] = useState(false);
  const deleteLocalData = useDeleteLocalData();
  const [deleteServerData, { isLoadingDeleteServerData }] = useDeleteServerData({
    onSuccess() {
      deleteLocalData();
      setIsAsking(false);
      whenInFront(() => navigation.navigate('BERANDA', { deleteUserSuccess: true }));
    },
    onError: showError,
  });

  function decline() {
    setIsAsking(false);
    navigation.goBack();
  }

  return (
    <Container>
      <CustomHeader title={translate('navigation.privacy_policy')} divider />
      <ScrollArea contentContainerStyle={styles.body}>
        <TermsText sections={privacyPolicyTerms} />
      </ScrollArea>
      <BottomBar>
        <ButtonText text="Hapus" secondaryColor={Colors.red600} onPress={() => setIsAsking(true)} />
      </BottomBar>
      <HapusDataModal
        isVisible={isAsking}
        isDeleting={isLoadingDeleteServerData}
        toggleVisibility={() => setIsAsking(false)}
        onPressYes={deleteServerData}
        onPressNo={decline}
      />
      <MessageDialog ref={dialogRef} />
    </Container>
  );
}

const styles = StyleSheet.create({
  body: { padding: theme.space.large },
});
