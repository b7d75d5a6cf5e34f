import { useEffect, useRef, useState } from 'react';
import { type LayoutRectangle, ScrollView, StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { Colors } from '@/theme/Colors';
import { Metrics } from '@/theme/Metrics';

export interface Tab {
  key: string;
  name: string;
}

interface Props {
  tabs: readonly Tab[];
  selectedKey?: string;
  scrollable: boolean;
  padding?: number;
  onPressTab: (index: number, key: string) => void;
}

/** The row of tabs of a `TabView`. It keeps the selected tab in its middle. */
export function TabStrip({ tabs, selectedKey, scrollable, padding, onPressTab }: Props) {
  const scroller = useRef<ScrollView>(null);
  const [centres, setCentres] = useState<Record<string, number>>({});
  const selectedCentre = selectedKey ? centres[selectedKey] : undefined;

  useEffect(() => {
    if (selectedCentre === undefined) return;
    scroller.current?.scrollTo({ x: Math.max(0, selectedCentre - Metrics.screenWidth / 2) });
  }, [selectedCentre]);

  const place = (key: string, { x, width }: LayoutRectangle) =>
    setCentres((known) => ({ ...known, [key]: x + width / 2 }));
  const inset = padding ?? (scrollable ? Metrics.padding.small : 0);
  const equalShare = { width: (Metrics.screenWidth - 2 - 2 * inset) / tabs.length };

  return (
    <ScrollView
      ref={scroller}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.strip}
      contentContainerStyle={{ paddingHorizontal: inset }}
    >
      {tabs.map(({ key, name }, index) => {
        const isSelected = key === selectedKey;
        return (
          <TouchableOsResponsive
            key={key}
            role="tab"
            aria-selected={isSelected}
            onPress={() => onPressTab(index, key)}
            onLayout={({ nativeEvent }) => place(key, nativeEvent.layout)}
            style={[styles.tab, scrollable ? styles.fittedTab : equalShare]}
          >
            <AppText
              font="base14PoppinsMedium"
              color={isSelected ? Colors.blue500 : Colors.black700}
              numberOfLines={1}
              style={!isSelected && styles.idleLabel}
            >
              {name}
            </AppText>
            {isSelected && <View style={styles.underline} />}
          </TouchableOsResponsive>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0 },
  tab: { height: 40, alignItems: 'center', justifyContent: 'center' },
  fittedTab: { paddingHorizontal: Metrics.padding.small },
  idleLabel: { opacity: 0.6 },
  underline: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 3,
    borderTopLeftRadius: 3,
    borderTopRightRadius: 3,
    backgroundColor: Colors.blue500,
  },
});
