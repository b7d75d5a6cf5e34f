import { useState } from 'react';
import { RemoveModals } from '@/components/dialogs/RemoveModals';
import { SectionSpacer } from '@/components/layout/separators';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { translate } from '@/i18n/translator';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { LastSearchActions } from '@/state/catalogue/lastSearch';
import { LastSeenActions, LastSeenSelectors } from '@/state/product/lastSeen';
import { newestSearches } from './searchRules';
import { LastSearchView, LastSeenView, SearchPopularView } from './sections';

const BAND_HEIGHT = 10;

/** What the search screen offers while its field is empty. */
export function SearchShortcuts({ onSearch }: { onSearch: (keyword: string) => void }) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const lastSeen = useAppSelector(LastSeenSelectors.getLastSeen);
  const popular = useAppSelector((state) => state.populerSearch.payload?.data);
  const lastSearches = useAppSelector((state) => state.lastSearch.payload);
  const [isConfirming, setIsConfirming] = useState(false);

  function clearLastSeen() {
    dispatch(LastSeenActions.lastSeenDelete());
    setIsConfirming(false);
  }

  return (
    <>
      {lastSeen.length > 0 && (
        <>
          <LastSeenView
            data={[...lastSeen].reverse()}
            onPress={({ idSku, id }) =>
              navigation.push('ProductDetailScreen', idSku ? { idSku } : { idItem: id })
            }
            onDeletePress={() => setIsConfirming(true)}
          />
          <SectionSpacer height={BAND_HEIGHT} />
        </>
      )}
      <SearchPopularView data={popular ?? []} onPress={onSearch} />
      {lastSearches.length > 0 && (
        <>
          <SectionSpacer height={BAND_HEIGHT} />
          <LastSearchView
            data={newestSearches(lastSearches)}
            onPress={onSearch}
            onDeletePress={(text) => dispatch(LastSearchActions.lastSearchDelete(text))}
          />
        </>
      )}
      <RemoveModals
        visible={isConfirming}
        text={translate('search.delete_last_seen')}
        onPress={() => setIsConfirming(false)}
        onPressAction={clearLastSeen}
      />
    </>
  );
}
