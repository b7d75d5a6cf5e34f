import { Button } from '@/components/buttons/Button';
import { InputText } from '@/components/inputs/InputText';
import { translate } from '@/i18n/translator';
import { device } from '@/platform/device';
import { Images } from '@/theme/Images';
import type { NumberEntryState } from './useNumberEntry';

export function NumberEntry({ number }: { number: NumberEntryState }) {
  return (
    <>
      <InputText
        isNewInput
        autoFocus
        label={translate('verify_phone.input_number_label')}
        placeholder={translate('verify_phone.input_number_label')}
        hint={translate('register.phone')}
        value={number.value}
        error={number.error}
        editable={!number.isSubmitting}
        rightIconSource={number.error ? Images.errorExclamation : undefined}
        keyboardType={device.os === 'ios' ? 'number-pad' : 'numeric'}
        onChangeText={number.change}
      />
      <Button
        text={translate('continue')}
        disabled={!number.canSubmit}
        loading={number.isSubmitting}
        onPress={number.submit}
      />
    </>
  );
}
