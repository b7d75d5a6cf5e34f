/*
 * Draws one line of a fee table, with the weight on one side, the fee on the other and a dashed
 * line below. Both arrive as finished text, so the callers decide on units and currency.
 */
import { StyleSheet, View } from 'react-native';
import { Dash } from '@/components/layout/separators';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import { sectionStyles } from '../CheckoutSection';

interface Props {
  weight: string;
  fee: string;
  isHighlighted?: boolean;
}

export function FeeBandRow({ weight, fee, isHighlighted }: Props) {
  // Weight and fee share the colour, and a row without the flag looks like any other.
  const color = isHighlighted ? Colors.orange500 : Colors.black700;
  return (
    <>
      <View style={[sectionStyles.spread, styles.row]}>
        <AppText color={color}>{weight}</AppText>
        <AppText font="base14SemiBold" color={color}>
          {fee}
        </AppText>
      </View>
      <Dash padding={theme.space.large} />
    </>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: theme.space.large, paddingVertical: theme.space.medium },
});
