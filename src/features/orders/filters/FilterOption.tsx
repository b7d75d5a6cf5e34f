import type { ReactNode } from 'react';
import { View } from 'react-native';
import { RadioButtonBlue } from '@/components/selection/RadioButton';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { StatusInvoiceFilterModalStyles as styles } from './StatusInvoiceFilterModalStyles';

interface Props {
  label: string;
  isMarked: boolean;
  /** Indented under another option. */
  isChild?: boolean;
  trailing?: ReactNode;
  testID?: string;
  onPress: () => void;
}

/** One radio line of a filter sheet. */
export function FilterOption({ label, isMarked, isChild, trailing, ...touchable }: Props) {
  return (
    <TouchableOsResponsive
      {...touchable}
      role="radio"
      aria-checked={isMarked}
      style={isChild ? styles.containerChild : styles.containerParent}
    >
      <View style={styles.parentContent}>
        <RadioButtonBlue isActived={isMarked} />
        <AppText style={isChild ? styles.childText : styles.parentText}>{label}</AppText>
      </View>
      {trailing}
    </TouchableOsResponsive>
  );
}
