/*
 * Lays out one titled block of the filter form. FilterSection takes free content, such as the
 * price fields, and ChipSection builds on it by turning a list of choices into chips. Neither
 * keeps state: what is active and what a press does are decided by the caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Chips } from '@/components/selection/Chips';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import type { FilterChoice } from '../context/FilterData';

interface SectionProps {
  title: string;
  /**
   * Its presence alone decides whether the link beside the title is drawn.
   */
  onPressAll?: () => void;
  children: ReactNode;
}

export function FilterSection({ title, onPressAll, children }: SectionProps) {
  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <AppText font="base14PoppinsSemiBold" color={Colors.black900}>
          {title}
        </AppText>
        {onPressAll && (
          <TouchableOsResponsive
            accessibilityLabel={`Lihat Semua ${title}`}
            hitSlop={theme.space.medium}
            onPress={onPressAll}
          >
            <AppText font="base12PoppinsMedium" color={Colors.blue500}>
              Lihat Semua
            </AppText>
          </TouchableOsResponsive>
        )}
      </View>
      <View style={styles.body}>{children}</View>
    </View>
  );
}

/**
 * Takes the title and the link handler from the section, but not children, since the chips are
 * made from the choices.
 */
interface ChipSectionProps extends Omit<SectionProps, 'children'> {
  choices: readonly FilterChoice[];
  /**
   * Left to the caller because the rule differs: stocks and colours test membership, while brands
   * and categories have comparisons of their own.
   */
  isActive: (choice: FilterChoice) => boolean;
  onPress: (choice: FilterChoice) => void;
}

/** Draws nothing without choices. */
export function ChipSection({ choices, isActive, onPress, ...section }: ChipSectionProps) {
  // A choice with a missing or empty name would give a chip without a label, so it is left out.
  const named = choices.filter(({ name }) => name);
  // Counts after that filter, so two choices that both lack a name remove the whole block, title
  // and link included.
  if (named.length === 0) return null;
  return (
    <FilterSection {...section}>
      {named.map((choice) => (
        <Chips
          key={choice.id}
          data={choice}
          value={choice.name}
          state={isActive(choice) ? 'active' : 'default'}
          onPress={onPress}
        />
      ))}
    </FilterSection>
  );
}

const styles = StyleSheet.create({
  section: {
    gap: theme.space.small,
    paddingHorizontal: theme.space.large,
    paddingVertical: theme.space.medium,
    backgroundColor: Colors.white,
  },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  body: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.space.small },
});
