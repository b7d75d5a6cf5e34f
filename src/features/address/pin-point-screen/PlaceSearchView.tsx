/*
 * Lays an address search field over its parent, with a panel of matching places beneath it. The
 * text and the results belong to the caller; what is kept here is whether the panel is open.
 * Focusing the field opens it, and picking a place or calling the handle closes it. A drag on the
 * panel closes the keyboard alone.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { useKeyboardHeight } from '@/components/hooks/useKeyboardHeight';
import { SearchField } from '@/components/inputs/SearchField';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { AppText } from '@/components/text/AppText';
import { Touchable } from '@/components/touchables/Touchable';
import { translate } from '@/i18n/translator';
import { keyboard } from '@/platform/keyboard';
import { useScrollDrag } from '@/platform/scrollDrag';
import { Colors } from '@/theme/Colors';
import { Metrics, useBarMetrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import type { PlaceResult } from './placeSearch';

export interface PlaceSearchHandle {
  /** Takes the focus from the field and hides the results. */
  blurFocuse(): void;
}

interface Props {
  ref?: Ref<PlaceSearchHandle>;
  searchValue: string;
  searchResults: PlaceResult[];
  onSearchValueChange: (text: string) => void;
  onSelectAddress: (place: PlaceResult) => void;
  onFocuseSearch?: () => void;
}

/**
 * Worked out once, when the module loads. The status bar and the keyboard are taken off at render,
 * where their heights are known: if this comes to 600, a status bar of 24 and a keyboard of 300
 * leave the panel 276.
 */
const LIST_ROOM = Metrics.screenHeight - Metrics.navBarHeight - 150;

export function PlaceSearchView({ ref, searchValue, searchResults, ...handlers }: Props) {
  const { statusBarHeight } = useBarMetrics();
  const field = useRef<TextInput>(null);
  // Outlasts the field's own focus, so that the list can be scrolled with the keyboard closed.
  const [isOpen, setIsOpen] = useState(false);
  const keyboardHeight = useKeyboardHeight();

  // The parent is not told of this. Whatever it did in `onFocuseSearch` it has to undo itself, in
  // `onSelectAddress` or where it calls the handle.
  function blurFocuse() {
    field.current?.blur();
    setIsOpen(false);
  }
  useImperativeHandle(ref, () => ({ blurFocuse }));

  return (
    <View style={styles.box}>
      <SearchField
        ref={field}
        placeholder={translate('address.address')}
        value={searchValue}
        onChangeText={handlers.onSearchValueChange}
        onFocus={() => {
          handlers.onFocuseSearch?.();
          setIsOpen(true);
        }}
      />
      {isOpen && searchResults.length > 0 && (
        <Results
          places={searchResults}
          maxHeight={LIST_ROOM - statusBarHeight - keyboardHeight}
          onDrag={() => {
            // The panel stays open here, unlike in `blurFocuse`, because the customer is still
            // reading it; the room that the keyboard gives up goes to `maxHeight`.
            field.current?.blur();
            keyboard.dismiss();
          }}
          onSelect={(place) => {
            // Closes the panel before the parent acts on the choice.
            blurFocuse();
            handlers.onSelectAddress(place);
          }}
        />
      )}
    </View>
  );
}

interface ResultsProps {
  /**
   * Each `placeID` must occur once, since it is the key of its row.
   */
  places: PlaceResult[];
  maxHeight: number;
  onDrag: () => void;
  onSelect: (place: PlaceResult) => void;
}

function Results({ places, maxHeight, onDrag, onSelect }: ResultsProps) {
  return (
    <ScrollArea {...useScrollDrag({ onBegin: onDrag })} style={[styles.panel, { maxHeight }]}>
      {places.map((place, index) => (
        <Touchable
          key={place.placeID}
          role="button"
          onPress={() => onSelect(place)}
          style={[styles.row, index > 0 && styles.laterRow]}
        >
          <AppText font="base13SemiBold">{place.primaryText}</AppText>
          <AppText font="base12Regular" color={Colors.black400}>
            {place.secondaryText}
          </AppText>
        </Touchable>
      ))}
    </ScrollArea>
  );
}

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    top: theme.space.large,
    left: theme.space.large,
    right: theme.space.large,
    gap: theme.space.small,
  },
  panel: { borderWidth: 1, borderRadius: 10, borderColor: Colors.black50, backgroundColor: Colors.white },
  row: { marginHorizontal: theme.space.medium, paddingVertical: 10 },
  laterRow: { borderTopWidth: 1, borderTopColor: Colors.black30 },
});
