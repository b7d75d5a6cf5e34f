import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ErrorBoundary } from '@/components/feedback/ErrorBoundary';
import { useKeyboardHeight } from '@/components/hooks/useKeyboardHeight';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { Touchable } from '@/components/touchables/Touchable';
import { BadgeScreen } from '@/features/cart/BadgeScreen';
import type { HomeTabHandlers } from '@/navigation/params/home';
import { TAB_NAMES, type TabName } from '@/navigation/routes';
import { crashReporter } from '@/platform/crashReporter';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { useBottomPadding } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import { pressHomeTab, pressTab } from './tabPress';

const ICONS = {
  BERANDA: { inactive: Images.home2, active: Images.homeActive2 },
  KATEGORI: { inactive: Images.category, active: Images.categoryActive },
  KERANJANG: { inactive: Images.keranjang2, active: Images.keranjangActive2 },
  AKUN: { inactive: Images.akun2, active: Images.akunActive2 },
};

interface Props {
  activeTab: TabName | undefined;
  homeParams: HomeTabHandlers | undefined;
}

export const TabBar = memo(function TabBar({ activeTab, homeParams }: Props) {
  const bottomPadding = useBottomPadding();
  const isKeyboardOpen = useKeyboardHeight() > 0;
  if (isKeyboardOpen) return null;

  const press = (name: TabName) =>
    name === 'BERANDA' ? pressHomeTab(name === activeTab, homeParams) : pressTab(name);

  return (
    <View role="tablist" style={[styles.bar, bottomPadding]}>
      {TAB_NAMES.map((name) => (
        <Tab key={name} name={name} isActive={name === activeTab} onPress={() => press(name)} />
      ))}
    </View>
  );
});

function Tab({ name, isActive, onPress }: { name: TabName; isActive: boolean; onPress(): void }) {
  return (
    <Touchable
      testID={`btnTab${name}`}
      role="tab"
      aria-selected={isActive}
      onPress={onPress}
      style={styles.tab}
    >
      <View>
        <Picture source={isActive ? ICONS[name].active : ICONS[name].inactive} size={24} />
        {name === 'KERANJANG' && (
          <View style={styles.badge}>
            <ErrorBoundary onError={crashReporter.captureError} resetKey={isActive}>
              <BadgeScreen />
            </ErrorBoundary>
          </View>
        )}
      </View>
      <AppText font={isActive ? 'base10SemiBold' : 'base10Regular'} color={Colors.blue130} numberOfLines={1}>
        {name}
      </AppText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.black50,
    backgroundColor: Colors.white,
  },
  tab: { flex: 1, height: 60, alignItems: 'center', justifyContent: 'center', gap: theme.space.xs },
  badge: { position: 'absolute', top: -theme.space.xxxs, right: -theme.space.xs },
});
