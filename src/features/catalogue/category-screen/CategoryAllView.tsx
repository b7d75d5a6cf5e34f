/*
 * Lists the subcategories of the selected category as an accordion. An opened entry shows a row
 * for the entry itself, followed by one for each of its children, and all of these rows report
 * through the same `onPress`. The title row also carries a touch area without any visible content,
 * whose press goes to `onChangeEnvironmentPress`.
 */
import { StyleSheet, View } from 'react-native';
import { Line, Spacer } from '@/components/layout/separators';
import { Accordion } from '@/components/lists/Accordion';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { Touchable } from '@/components/touchables/Touchable';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import { categoryStyles } from './categoryStyles';
import { SectionTitle } from './SectionTitle';
import { type CategoryEntry, type CategoryListItem, pathOf } from './useGetCategory';

interface Props {
  data: CategoryListItem['children'] | undefined;
  onPress: (entry: CategoryEntry) => void;
  onChangeEnvironmentPress: () => void;
}

/**
 * `||` also catches an empty path, which `??` would let through as a key. An entry without a path
 * at position 2 gets the key `2`. Keys need to be unique among siblings only.
 */
const keyOf = (entry: CategoryEntry, position: number) => pathOf(entry) || String(position);

export function CategoryAllView({ data, onPress, onChangeEnvironmentPress }: Props) {
  // Covers a category that is not there yet as well as one without children. The title row goes
  // too, so no heading stands over an empty list.
  if (!data?.length) return null;
  // The header only shows whether its entry is open, so the first row of the body is the way to
  // open the entry itself. The children follow as plain rows, one level deep. The body closes with
  // its own line, because `Header` leaves its line out while expanded.
  return (
    <View style={categoryStyles.inset}>
      <View style={styles.titleRow}>
        <SectionTitle title={translate('section_title.all_category')} />
        <Touchable
          testID="btnChangeEnvironment"
          accessible={false}
          activeOpacity={1}
          onPress={onChangeEnvironmentPress}
          style={styles.hiddenSwitch}
        />
      </View>
      <Accordion
        data={data}
        keyExtractor={keyOf}
        renderHeader={({ name }, isExpanded) => <Header name={name} isExpanded={isExpanded} />}
        renderBody={(entry) => (
          <>
            <Row
              label={`${translate('see')} ${entry.name}`}
              color={Colors.blue500}
              onPress={() => onPress(entry)}
            />
            {entry.children.map((child, position) => (
              <Row
                key={keyOf(child, position)}
                label={child.name}
                color={Colors.black500}
                onPress={() => onPress(child)}
              />
            ))}
            <Spacer spacing={theme.space.large} />
            <Line />
          </>
        )}
      />
    </View>
  );
}

/**
 * The line is drawn here only while the entry is closed. Open, it would cut the header off from
 * its rows, and the body draws one below them, so an entry ends in a single line either way.
 */
function Header({ name, isExpanded }: { name: string; isExpanded: boolean }) {
  return (
    <>
      <View style={categoryStyles.row}>
        <AppText font="base12PoppinsMedium" style={styles.name}>
          {name}
        </AppText>
        <View style={isExpanded && styles.turned}>
          <Picture source={Images.arrowDown} width={8} height={5} tint={Colors.blue500} />
        </View>
      </View>
      {!isExpanded && <Line />}
    </>
  );
}

/**
 * The colour sets the two kinds of row apart: blue for the entry itself, black for its children.
 */
function Row({ label, color, onPress }: { label: string; color: string; onPress: () => void }) {
  return (
    <TouchableOsResponsive role="button" onPress={onPress} style={styles.row}>
      <AppText font="base12PoppinsRegular" color={color}>
        {label}
      </AppText>
    </TouchableOsResponsive>
  );
}

/**
 * `hiddenSwitch` needs a size of its own, as it has no content to give it one. `name` takes the
 * free width and so pushes the arrow to the right edge, and `turned` flips the downward arrow to
 * point up.
 */
const styles = StyleSheet.create({
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  hiddenSwitch: { width: 32, height: 16, marginRight: theme.space.small },
  name: { flex: 1 },
  turned: { transform: [{ rotate: '180deg' }] },
  row: { paddingLeft: theme.space.medium, paddingVertical: theme.space.small },
});
