/*
 * Puts a reminder form and a pre-order notice behind two tabs of one bottom sheet.
 * `useReminderForm` is called by the sheet and not by a tab, so ticks and typed text survive a
 * change of tab. Each tab is built by a plain function that returns a body and, where there is
 * something to press, a footer, and the sheet places the two separately. Loading hides both, while
 * the dialog stays mounted so that the form can show a failed request in it.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { MessageDialog } from '@/components/dialogs/MessageDialog';
import { type LoadFailure, RetryView } from '@/components/feedback/RetryView';
import { useBaseView } from '@/components/hooks/useBaseView';
import { TabView } from '@/components/layout/TabView';
import { Picture, type PictureSource } from '@/components/media/Picture';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { AppText } from '@/components/text/AppText';
import { getGeneralUrl } from '@/components/utils/getGeneralUrl';
import { WebUrlHolder } from '@/config/AppSettings';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import { FloatingTextInput } from './FloatingTextInput';
import { ReminderBranches } from './ReminderBranches';
import { type ReminderForm, type ReminderRequest, useReminderForm } from './useReminderForm';

/**
 * The order matters, because the sheet compares the tab with 1 to find the pre-order page. The
 * names are translated once, when the module loads.
 */
const TABS = [
  { key: 'remindMe', name: translate('remindme.title') },
  { key: 'preOrder', name: translate('preorder.title') },
];
const PRE_ORDER_SIZE = { height: 350 };

interface Props extends ReminderRequest {
  /**
   * While this is true a spinner takes the place of the tabs and the footer is withheld, but the
   * form keeps its state.
   */
  isLoadStock?: boolean;
  /** Why there are no stocks. */
  failure?: LoadFailure;
  enablePreorder?: boolean;
  /** The tab shown first: 0 the reminder, 1 the pre-order. */
  currentIndex?: number;
  onPreorderPress?: (url: string) => void;
  /** Called just before `onPreorderPress`. */
  onClose?: () => void;
  /** The customer has closed the sheet. The caller removes it here and in `onClose`. */
  closeRemindMeModal: () => void;
}

/** The sheet that sets a stock reminder or leads to a pre-order. */
export function StockFavouriteView(props: Props) {
  const { skuId, isLoadStock, enablePreorder = false, currentIndex = 0 } = props;
  useBaseView('StockFavouriteView', skuId);
  const form = useReminderForm(props);
  // Undefined until the customer picks a tab. Up to then a changed `currentIndex` still moves the
  // sheet; afterwards the customer's choice wins, even when it is 0, since `??` falls back just on
  // null and undefined.
  const [chosenTab, setChosenTab] = useState<number>();
  const tab = chosenTab ?? currentIndex;

  // The address is built at the moment of the press, from the `webUrl` held then, and not when the
  // sheet opens.
  const preOrder = () => {
    props.onClose?.();
    props.onPreorderPress?.(getGeneralUrl(WebUrlHolder.webUrl).preOrder);
  };
  // These are called as functions and not rendered as components, because the body and the footer
  // go to different places in the sheet.
  const page = tab === 1 ? preOrderPage(enablePreorder, preOrder) : reminderPage(form, props.failure);

  return (
    <BottomSheet
      title={translate('stock.stock_favourite_modal')}
      fitToScreen
      size={tab === 1 ? PRE_ORDER_SIZE : undefined}
      onClose={props.closeRemindMeModal}
      footerComponent={isLoadStock ? undefined : page.footer}
    >
      {isLoadStock ? (
        <ActivityIndicator color={Colors.blue500} style={styles.loading} />
      ) : (
        <>
          <TabView data={TABS} currentIndex={tab} barPadding={theme.space.large} onChangeTab={setChosenTab} />
          {page.body}
        </>
      )}
      <MessageDialog ref={form.dialog} />
    </BottomSheet>
  );
}

// The field and the button stand in the footer, where neither a long list nor the keyboard hides them.
function reminderPage(form: ReminderForm, failure?: LoadFailure) {
  // A failure outranks a result, and a result replaces the form. Neither page has a footer, so the
  // send button disappears once a request is confirmed and the same form cannot be sent again.
  if (failure) return { body: <RetryView {...failure} /> };
  if (form.result) return { body: <Note picture={Images.checkCircleOutline} size={60} text={form.result} /> };
  return {
    body: <ReminderBranches form={form} />,
    footer: (
      <View style={styles.footer}>
        <FloatingTextInput
          label={translate('email')}
          placeholder={translate('your_email')}
          keyboardType="email-address"
          value={form.email}
          editable={form.isEmailEditable}
          errrorMessage={form.emailError}
          onChangeText={form.changeEmail}
        />
        <Button
          testID="btnSendRemindMe"
          text={translate('remindme.button')}
          loading={form.isSending}
          disabled={form.branchIds.length === 0}
          onPress={form.send}
          style={styles.button}
        />
      </View>
    ),
  };
}

/**
 * The tab can be opened even when pre-order is not enabled: the picture and the message change,
 * and the disabled button keeps `onPress` from running.
 */
const preOrderPage = (isEnabled: boolean, onPress: () => void) => ({
  body: (
    <Note
      picture={isEnabled ? Images.timerPreOrder : Images.preorderUnavailable}
      size={72}
      text={translate(isEnabled ? 'preorder.available_message' : 'preorder.unavailable_message')}
    />
  ),
  footer: (
    <View style={styles.footer}>
      <Button
        text={translate('preorder.button')}
        disabled={!isEnabled}
        onPress={onPress}
        style={styles.button}
      />
    </View>
  ),
});

/**
 * Shared by the confirmation of a reminder and by both states of the pre-order page.
 */
function Note({ picture, size, text }: { picture: PictureSource; size: number; text: string }) {
  return (
    <View style={styles.note}>
      <Picture source={picture} size={size} />
      <AppText font="base13Regular" align="center">
        {text}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  loading: { height: 300 },
  note: { alignItems: 'center', gap: theme.space.medium, padding: theme.space.large },
  footer: { gap: theme.space.medium, padding: theme.space.large, paddingBottom: theme.space.small },
  button: { height: 40 },
});
