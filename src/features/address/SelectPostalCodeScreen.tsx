import { StyleSheet } from 'react-native';
import { LoadingIndicator } from '@/components/feedback/loaders';
import { Container } from '@/components/layout/Container';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { List } from '@/components/lists/List';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { translate } from '@/i18n/translator';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { Colors } from '@/theme/Colors';
import { useBottomPadding } from '@/theme/Metrics';
import { theme } from '@/theme/theme';

export function SelectPostalCodeScreen() {
  const bottomPadding = useBottomPadding();
  const navigation = useAppNavigation();
  const {
    data = [],
    isLoading,
    activeValue,
    onAddSelectedPostalCode,
  } = useRouteParams('SelectPostalCodeScreen');

  function choose(entry: string) {
    onAddSelectedPostalCode?.(entry);
    navigation.goBack();
  }

  return (
    <Container>
      <CustomHeader title={translate('address.select_postal_code')} divider />
      <List
        data={data}
        ListHeaderComponent={isLoading ? <LoadingIndicator style={styles.loading} /> : null}
        contentContainerStyle={bottomPadding}
        renderItem={({ item }) => (
          <TouchableOsResponsive role="button" onPress={() => choose(item)} style={styles.row}>
            <AppText
              font={item === activeValue ? 'base14PoppinsMedium' : 'base14PoppinsRegular'}
              color={item === activeValue ? Colors.blue500 : Colors.black}
            >
              {item}
            </AppText>
          </TouchableOsResponsive>
        )}
      />
    </Container>
  );
}

const styles = StyleSheet.create({
  loading: { marginVertical: theme.space.large },
  row: {
    height: 50,
    justifyContent: 'center',
    marginHorizontal: theme.space.xl,
    borderBottomWidth: 1,
    borderBottomColor: Colors.black50,
  },
});
