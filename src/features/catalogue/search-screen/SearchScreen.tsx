import { StyleSheet } from 'react-native';
import { AlertDialog } from '@/components/dialogs/AlertDialog';
import { SearchField } from '@/components/inputs/SearchField';
import { Container } from '@/components/layout/Container';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { SafeKeyboardView } from '@/components/layout/SafeKeyboardView';
import { Dash } from '@/components/layout/separators';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { AppText } from '@/components/text/AppText';
import { Touchable } from '@/components/touchables/Touchable';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { useBottomPadding } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import { AutoCompleteView } from './AutoCompleteView';
import { SearchShortcuts } from './SearchShortcuts';
import { quoted } from './searchRules';
import { useSearchScreen } from './useSearchScreen';

const WHOLE_SHOP = 'TorvakStore';

export function SearchScreen() {
  const bottomPadding = useBottomPadding();
  const search = useSearchScreen();
  const { query, scopeLabel } = search;

  const content =
    query === '' ? (
      <SearchShortcuts onSearch={search.searchShop} />
    ) : (
      <>
        {scopeLabel !== '' && (
          <>
            <ScopeRow query={query} scope={scopeLabel} onPress={search.submit} />
            <ScopeRow query={query} scope={WHOLE_SHOP} onPress={() => search.searchShop(query)} />
            <Dash padding={theme.space.xl} />
          </>
        )}
        <AppText font="base16SemiBold" numberOfLines={2} style={styles.row}>
          {`${quoted(query)} di ${WHOLE_SHOP}`}
        </AppText>
        <AutoCompleteView data={search.suggestions} query={query} onPress={search.openSuggestion} />
      </>
    );

  return (
    <Container>
      <CustomHeader
        divider
        titleComponent={
          <SearchField
            testID="txtSearch"
            autoFocus
            placeholder={translate('product_list.placeholder')}
            value={query}
            onChangeText={search.setQuery}
            onSubmitEditing={search.submit}
            style={styles.field}
          />
        }
      />
      <SafeKeyboardView>
        {search.isContentShown && <ScrollArea contentContainerStyle={bottomPadding}>{content}</ScrollArea>}
      </SafeKeyboardView>
      <AlertDialog ref={search.alert} />
    </Container>
  );
}

function ScopeRow({ query, scope, onPress }: { query: string; scope: string; onPress: () => void }) {
  return (
    <Touchable testID="btnSearchScope" role="button" onPress={onPress} style={styles.row}>
      <AppText font="base14SemiBold" numberOfLines={1}>{`Cari ${quoted(query)}`}</AppText>
      <AppText font="base12Regular" color={Colors.black400} numberOfLines={1}>{`di ${scope}`}</AppText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  field: { marginLeft: -theme.space.small, marginRight: theme.space.small },
  row: { paddingHorizontal: theme.space.xl, paddingVertical: theme.space.medium },
});
