import { useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { ButtonText } from '@/components/buttons/ButtonText';
import { AlertMessage, type AlertMessageHandle } from '@/components/dialogs/AlertMessage';
import { MessageDialog } from '@/components/dialogs/MessageDialog';
import { useMessageDialog } from '@/components/hooks/useMessageDialog';
import { Container } from '@/components/layout/Container';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { CheckBox } from '@/components/selection/CheckBox';
import { Span } from '@/components/text/Span';
import { hideEmail } from '@/features/account/masking';
import { useMemberEmail } from '@/features/account/useMemberEmail';
import { translate } from '@/i18n/translator';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { Colors } from '@/theme/Colors';
import { Fonts } from '@/theme/Fonts';
import { useBottomPadding } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import { useDeleteAccountRequest } from './deletionHooks';
import { TermsText } from './TermsText';
import { terms } from './terms';

const CONSENT = (
  <Span>
    Saya <Span face="OpenSansBold">setuju</Span> untuk <Span face="OpenSansBold">menghapus akun</Span>{' '}
    torvakstore
  </Span>
);

export function DeleteAccountScreen() {
  const bottomPadding = useBottomPadding(theme.space.large);
  const navigation = useAppNavigation();
  const memberEmail = useMemberEmail();
  const [dialogRef] = useMessageDialog();
  const toastRef = useRef<AlertMessageHandle>(null);
  const [hasAgreed, setHasAgreed] = useState(false);

  const [requestLink, { isLoadingDeleteAccountRequest }] = useDeleteAccountRequest({
    onSuccess: (email) =>
      dialogRef.current?.showAlert({
        title: translate('my_account.delete_account_email'),
        leftMessage: translate('my_account.delete_account_request_success_first'),
        boldMessage: hideEmail(email || memberEmail),
        rightMessage: translate('my_account.delete_account_request_success_next'),
        positiveButton: { name: translate('ok'), onClick: navigation.goBack },
      }),
    onError: (_code, message) => toastRef.current?.showAlert({ message, imageType: 'Info' }),
  });

  return (
    <Container>
      <CustomHeader title={translate('my_account.delete_account')} />
      <ScrollArea contentContainerStyle={[styles.body, bottomPadding]}>
        <TermsText sections={terms} />
        <CheckBox
          checked={hasAgreed}
          label={CONSENT}
          labelLines={2}
          labelStyle={styles.consent}
          checkboxStyle={styles.box}
          onChange={() => setHasAgreed(!hasAgreed)}
        />
        {isLoadingDeleteAccountRequest ? (
          <ActivityIndicator color={Colors.red600} style={styles.confirm} />
        ) : (
          <ButtonText
            text="Konfirmasi"
            secondaryColor={Colors.red600}
            disabled={!hasAgreed}
            style={styles.confirm}
            onPress={requestLink}
          />
        )}
      </ScrollArea>
      <MessageDialog ref={dialogRef} />
      <AlertMessage ref={toastRef} />
    </Container>
  );
}

const styles = StyleSheet.create({
  body: { padding: theme.space.large },
  box: { width: 20, height: 20 },
  consent: { ...Fonts.style.base13Regular, color: Colors.black700 },
  confirm: { alignSelf: 'center', height: 45, marginTop: theme.space.large },
});
