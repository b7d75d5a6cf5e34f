import { InputText, type InputTextProps } from '@/components/inputs/InputText';
import { Picture } from '@/components/media/Picture';
import { Images } from '@/theme/Images';

/** A text field whose icon gives way to an exclamation mark while it shows an error. */
export function Field({ rightIcon, ...props }: InputTextProps) {
  const errorIcon = <Picture testID="imgError" source={Images.errorExclamation} size={20} />;
  return <InputText {...props} errorTestID="errorText" rightIcon={props.error ? errorIcon : rightIcon} />;
}
