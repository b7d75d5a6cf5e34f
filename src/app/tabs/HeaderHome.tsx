import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { Touchable } from '@/components/touchables/Touchable';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { AnalyticsEvents } from '@/core/reporting/AnalyticsEvents';
import { translate } from '@/i18n/translator';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { Metrics, useBarMetrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';

export function HeaderHome({ onPressSearch }: { onPressSearch?: () => void }) {
  const { navBarPaddingTop } = useBarMetrics();
  const navigation = useAppNavigation();
  const openCustomerService = () => {
    AnalyticsEvents.liveChat('navigate');
    navigation.navigate('CustomerServiceScreen');
  };

  return (
    <View
      style={[
        styles.header,
        { height: Metrics.navBarHeight + navBarPaddingTop, paddingTop: navBarPaddingTop },
      ]}
    >
      <Touchable testID="btnHomeSearch" role="button" onPress={onPressSearch} style={styles.searchBar}>
        <Picture source={Images.searchIcon} size={12} tint={Colors.black400} />
        <AppText font="base12Regular" color={Colors.black400}>
          {translate('product_list.placeholder')}
        </AppText>
      </Touchable>
      <TouchableOsResponsive
        testID="btnCustomerService"
        accessibilityLabel="Layanan pelanggan"
        onPress={openCustomerService}
        style={styles.serviceButton}
      >
        <Picture source={Images.supportAgent} width={32} height={29} />
      </TouchableOsResponsive>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.medium,
    paddingHorizontal: theme.space.large,
    backgroundColor: Colors.white,
  },
  searchBar: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.medium,
    height: 36,
    paddingHorizontal: 15,
    borderWidth: 1,
    borderColor: Colors.black100,
    borderRadius: 5,
  },
  serviceButton: { width: 38, height: 38, alignItems: 'center', justifyContent: 'center' },
});
