/*
 * Lets a member report a review in two steps within one bottom sheet: first a single menu row,
 * then a form with reasons. The sheet component owns both the step and the chosen reason, and
 * ReasonForm edits that reason through onChange. ReasonForm checks the input and calls onSend only
 * when it is valid, after which the sheet reports the review's id and closes.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { InputText } from '@/components/inputs/InputText';
import { Dash } from '@/components/layout/separators';
import { CheckBox2 } from '@/components/selection/CheckBox2';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { AppText } from '@/components/text/AppText';
import { Touchable } from '@/components/touchables/Touchable';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import { isValidReportText } from './reviewRules';

/**
 * Named because this reason alone brings a text field and has its text checked.
 */
const OWN_REASON = 3;
const REASONS = [
  { id: 1, title: 'Mengandung unsur SARA' },
  { id: 2, title: 'Konten ini adalah spam' },
  { id: OWN_REASON, title: 'Lainnya' },
];

interface Props {
  reviewId: string;
  /** The review has been reported already. */
  disabledReport?: boolean;
  onPressReport: (reviewId: string) => void;
  onClose: () => void;
}

export function ReportReviewBottomSheet({ reviewId, disabledReport = false, onPressReport, onClose }: Props) {
  // There is no way back to the menu row within the sheet; a newly mounted sheet starts there
  // again.
  const [isFormOpen, setIsFormOpen] = useState(false);
  const [reason, setReason] = useState<Reason>({ text: '' });
  // Runs only after ReasonForm has accepted the input. The report goes out before onClose, which
  // may unmount this sheet.
  function report() {
    onPressReport(reviewId);
    onClose();
  }

  return (
    <BottomSheet title={isFormOpen ? translate('review.report') : 'Ulasan'} onClose={onClose}>
      {isFormOpen ? (
        <ReasonForm reason={reason} onChange={setReason} disabled={disabledReport} onSend={report} />
      ) : (
        <TouchableOsResponsive role="button" onPress={() => setIsFormOpen(true)} style={styles.padded}>
          <AppText>{translate('review.report')}</AppText>
        </TouchableOsResponsive>
      )}
    </BottomSheet>
  );
}

interface Reason {
  /**
   * Undefined until a reason is picked, which keeps the send button disabled.
   */
  reasonId?: number;
  text: string;
}

interface FormProps {
  reason: Reason;
  disabled: boolean;
  onChange: (reason: Reason) => void;
  onSend: () => void;
}

function ReasonForm({ reason: { reasonId, text }, disabled, onChange, onSend }: FormProps) {
  // Holds back the error until the first press on send. It is not reset, so from then on the error
  // follows the text as it is typed.
  const [isAttempted, setIsAttempted] = useState(false);
  // A ready-made reason is valid without text. An undefined reasonId would pass here as well, so
  // the disabled button is what stops an empty report.
  const isValid = reasonId !== OWN_REASON || isValidReportText(text);

  function select(id: number) {
    // Focusing the text field also selects its reason, so without the check for the same id,
    // returning to the field would wipe the text typed there.
    if (disabled || id === reasonId) return;
    // Moving to another reason drops the text: after typing under reason 3, picking 1 gives {
    // reasonId: 1, text: '' }.
    onChange({ reasonId: id, text: '' });
  }
  function send() {
    // Set even when the input is valid, as the error also depends on isValid.
    setIsAttempted(true);
    if (isValid) onSend();
  }

  return (
    <View style={styles.padded}>
      <AppText font="base14SemiBold">{translate('review.report_reason')}</AppText>
      {REASONS.map(({ id, title }) => (
        <View key={id}>
          <Touchable
            role="radio"
            aria-checked={id === reasonId}
            disabled={disabled}
            onPress={() => select(id)}
            style={styles.reason}
          >
            <CheckBox2
              size={18}
              active={id === reasonId}
              color={Colors.black200}
              activeColor={Colors.blue500}
            />
            <AppText color={disabled ? Colors.black300 : undefined}>{title}</AppText>
          </Touchable>
          {id === OWN_REASON && (
            <InputText
              placeholder={translate('review.report_input_placeholder')}
              editable={!disabled}
              value={text}
              error={isAttempted && !isValid && translate('review.report_reason_error')}
              onFocus={() => select(OWN_REASON)}
              onChangeText={(typed) => onChange({ reasonId: OWN_REASON, text: typed })}
            />
          )}
          <Dash />
        </View>
      ))}
      <Button text="Kirim" disabled={disabled || reasonId === undefined} onPress={send} style={styles.send} />
    </View>
  );
}

const styles = StyleSheet.create({
  padded: { padding: theme.space.large },
  reason: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.medium,
    paddingVertical: theme.space.medium,
  },
  send: { marginTop: theme.space.large },
});
