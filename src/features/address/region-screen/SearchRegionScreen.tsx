/*
 * Lays out the region search: a field in the header, the matches below it and a dialog for errors.
 * All state and actions come from `useRegionSearch`.
 */
import { AlertDialog } from '@/components/dialogs/AlertDialog';
import { SearchField } from '@/components/inputs/SearchField';
import { Container } from '@/components/layout/Container';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { SafeKeyboardView } from '@/components/layout/SafeKeyboardView';
import { translate } from '@/i18n/translator';
import { AutoCompleteRegion } from './AutoCompleteRegion';
import { useRegionSearch } from './useRegionSearch';

export function SearchRegionScreen() {
  const { alert, keyword, regions, changeKeyword, choose } = useRegionSearch();
  // The hook keeps its last regions when the keyword is emptied, so the list is hidden by the
  // check on the keyword and not by a lack of data.
  return (
    <Container>
      <CustomHeader
        divider
        titleComponent={
          <SearchField
            testID="inputSearchRegion"
            autoFocus
            placeholder={translate('address.city')}
            value={keyword}
            onChangeText={changeKeyword}
          />
        }
      />
      <SafeKeyboardView>
        {keyword !== '' && <AutoCompleteRegion data={regions} query={keyword} onPress={choose} />}
      </SafeKeyboardView>
      <AlertDialog ref={alert} />
    </Container>
  );
}
