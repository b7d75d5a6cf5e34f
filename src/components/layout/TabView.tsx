import { Children, isValidElement, memo, type ReactNode, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useOnChange } from '@/components/hooks/useOnChange';
import { device } from '@/platform/device';
import { Colors } from '@/theme/Colors';
import { Metrics } from '@/theme/Metrics';
import { Line } from './separators';
import type { TabItemViewProps } from './TabItemView';
import { type Tab, TabStrip } from './TabStrip';

interface Props {
  /** `TabItemView` pages. Without any, the view is a bare bar of the tabs in `data`. */
  children?: ReactNode;
  data?: readonly Tab[];
  currentKey?: string;
  currentIndex?: number;
  onChangeTab?: (index: number, key: string) => void;
  enableScrollTab?: boolean;
  barPadding?: number;
  style?: StyleProp<ViewStyle>;
}

export const TabView = memo(function TabView({
  children,
  data = [],
  currentKey,
  currentIndex = 0,
  onChangeTab,
  enableScrollTab = false,
  barPadding,
  style,
}: Props) {
  const pages = Children.toArray(children).filter(isValidElement<TabItemViewProps>);
  const tabs = pages.length > 0 ? pages.map(({ props }) => ({ key: props.title, name: props.title })) : data;

  const wantedKey = currentKey || tabs[currentIndex]?.key;
  const [selectedKey, setSelectedKey] = useState(wantedKey);
  useOnChange(wantedKey, (key) => key && setSelectedKey(key));

  const selectedIndex = tabs.findIndex((tab) => tab.key === selectedKey);
  const offset = -Math.max(0, selectedIndex) * Metrics.screenWidth;
  const [translateX] = useState(() => new Animated.Value(offset));
  useOnChange(offset, (toValue) => {
    if (pages.length === 0) return;
    Animated.spring(translateX, {
      toValue,
      overshootClamping: true,
      useNativeDriver: device.supportsNativeAnimation,
    }).start();
  });

  const pressTab = (index: number, key: string) => {
    setSelectedKey(key);
    onChangeTab?.(index, key);
  };

  return (
    <View style={[styles.container, style]}>
      <TabStrip
        tabs={tabs}
        selectedKey={selectedKey}
        scrollable={enableScrollTab}
        padding={barPadding}
        onPressTab={pressTab}
      />
      <Line padding={barPadding} />
      {pages.length > 0 && (
        <Animated.View
          style={[styles.pages, { width: Metrics.screenWidth * pages.length, transform: [{ translateX }] }]}
        >
          {pages.map((page, index) => (
            <View key={page.key} aria-hidden={index !== selectedIndex}>
              {page}
            </View>
          ))}
        </Animated.View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  container: { backgroundColor: Colors.white, overflow: 'hidden' },
  pages: { flexDirection: 'row', flexGrow: 1 },
});
